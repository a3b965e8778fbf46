/*
 * Shows the car's highlights as a row of pills, or three grey placeholders of the same kind while
 * they load. When loading ends without data the row stays empty.
 */
import { StyleSheet } from 'react-native';
import { Loader } from '@/components/progress/loader';
import { useTranslate } from '@/config/translate';
import type { CarFeatureHighlights } from '@/network/operations/car-extras';
import { Pill, PillRow } from '../info/pill-row';

/**
 * Each width is also the placeholder's key, so no two may be equal.
 */
const PLACEHOLDER_WIDTHS = [140, 95, 110];
const PILL_HEIGHT = 32;

/** Short facts about the car. Their place is kept while they load, since the car's name stands below. */
export function TagsList({ loading, data }: { loading: boolean; data?: CarFeatureHighlights }) {
  const translate = useTranslate();

  // A tag with a value reads as "name: value", both translated; one without is just its name.
  return (
    <PillRow>
      {loading
        ? PLACEHOLDER_WIDTHS.map((width) => (
            <Loader key={width} height={PILL_HEIGHT} style={[styles.placeholder, { width }]} />
          ))
        : data?.tags?.map(({ t_key, value }, place) => (
            <Pill key={place} label={value ? `${translate(t_key)}: ${translate(value)}` : translate(t_key)} />
          ))}
    </PillRow>
  );
}

const styles = StyleSheet.create({ placeholder: { borderRadius: PILL_HEIGHT / 2 } });
