import { StyleSheet } from 'react-native';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { MARGIN } from '../parts/sell-screen';

const { colors, typography } = AppTheme;

export function SectionTitle({ children }: { children: string }) {
  return (
    <Text role="heading" style={[BookingStyles.title, faces.bold]}>
      {children}
    </Text>
  );
}

/** For the text in a `Choice`. */
export const chosenText = (isChosen: boolean) => isChosen && [faces.bold, BookingStyles.chosen];

export const BookingStyles = StyleSheet.create({
  column: { gap: 16, padding: MARGIN, paddingVertical: 20 },
  title: { fontSize: typography.lg },
  pill: { height: 50, justifyContent: 'center', borderRadius: 25 },
  chosen: { color: colors.primary_400 },
});
