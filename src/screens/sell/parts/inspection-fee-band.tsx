import { StyleSheet, View } from 'react-native';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { getAmountDue } from '@/helpers/market/fees';
import { useAppSelector } from '@/store/hooks';

const { colors, typography } = AppTheme;

/** What is about to be paid, in a band that continues the header. */
export function InspectionFeeBand({ height }: { height: number }) {
  const adminFee = useAppSelector((state) => state.prePublishing.scheduleInspection.adminFee);

  return (
    <View style={[styles.band, { height }]}>
      <Text style={[styles.label, faces.bold]}>Inspection fee</Text>
      <Text style={[styles.amount, faces.bold]}>{`AED ${getAmountDue(adminFee)}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.primary },
  label: { color: colors.white, fontSize: typography.lg, lineHeight: 22 },
  amount: { color: colors.white, fontSize: 36, lineHeight: 48 },
});
