import { useTranslate } from '@/config/translate';
import type { CarFeatureHighlights } from '@/network/operations/car-extras';
import { Pill, PillRow } from '../info/pill-row';

/** Short facts about the car. */
export function TagsList({ tags = [] }: { tags: CarFeatureHighlights['tags'] }) {
  const translate = useTranslate();
  if (tags.length === 0) return null;

  return (
    <PillRow>
      {tags.map(({ t_key, value }, place) => (
        <Pill key={place} label={value ? `${translate(t_key)}: ${translate(value)}` : translate(t_key)} />
      ))}
    </PillRow>
  );
}
