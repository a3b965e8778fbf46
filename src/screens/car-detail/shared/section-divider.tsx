import { VerticalDivider } from '@/components/layout/dividers';
import { CarDetailInfoStyles } from '../info/styles';

/** The line between two sections of the page, `below` the one before it. */
export function SectionDivider({ below }: { below: number }) {
  return <VerticalDivider containerStyle={[CarDetailInfoStyles.separator, { marginTop: below }]} />;
}
