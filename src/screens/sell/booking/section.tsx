/*
 * Gives the booking screens a common section heading and their column and pill styles.
 */
import { StyleSheet } from 'react-native';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { MARGIN } from '../parts/sell-screen';

export function SectionTitle({ children }: { children: string }) {
  return (
    <Text role="heading" style={[BookingStyles.title, faces.bold]}>
      {children}
    </Text>
  );
}

/**
 * The pill's radius of 25 is half its height of 50, which makes the ends round; change the two
 * together.
 */
export const BookingStyles = StyleSheet.create({
  column: { gap: 16, padding: MARGIN, paddingVertical: 20 },
  title: { fontSize: AppTheme.typography.lg },
  pill: { height: 50, justifyContent: 'center', borderRadius: 25 },
});
