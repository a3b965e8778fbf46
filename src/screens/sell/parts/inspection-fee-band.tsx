/*
 * Shows the inspection fee of the booking in the store as the amount to be charged. The fee is
 * read through a selector, run through `getAmountDue` and then formatted, so the band follows the
 * store.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { formatPrice } from '@/helpers/amounts';
import { getAmountDue } from '@/helpers/market/fees';
import { useAppSelector } from '@/store/hooks';

const { colors, typography } = AppTheme;
const HEADER_COLORS = [colors.primary, '#1B2170'] as const;

/** What is about to be paid, in a band that continues the header. */
export function InspectionFeeBand({ height }: { height: number }) {
  // This is the fee before VAT. With VAT on at 5 percent a fee of 1000 is shown as 1050, and a
  // missing fee counts as 0.
  const adminFee = useAppSelector((state) => state.prePublishing.scheduleInspection.adminFee);

  return (
    <LinearGradient colors={HEADER_COLORS} start={[0, 0]} end={[1, 0]} style={[styles.band, { height }]}>
      <Text style={[styles.label, faces.bold]}>Inspection fee</Text>
      <Text style={[styles.amount, faces.bold]}>{formatPrice(getAmountDue(adminFee), 'en')}</Text>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', justifyContent: 'center' },
  label: { color: colors.white, fontSize: typography.lg, lineHeight: 22 },
  amount: { color: colors.white, fontSize: 36, lineHeight: 48 },
});
