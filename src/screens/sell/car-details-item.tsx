/*
 * Shows one fact about a car, its label above its value; both strings come from the caller and no
 * state is kept.
 */
import { StyleSheet, View } from 'react-native';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import type { AdDetail } from '@/network/operations/pre-publishing-data';

const { colors, typography } = AppTheme;

/** One of the car's details under its label. */
export function CarDetailsItem({ title, text }: AdDetail) {
  return (
    <View style={detailStyles.item}>
      <Text style={detailStyles.title}>{title}</Text>
      <Text style={[detailStyles.text, faces.medium]}>{text}</Text>
    </View>
  );
}

/**
 * Exported because the car details of the portal style a pressable entry with it, so a change here
 * shows there too.
 */
export const detailStyles = StyleSheet.create({
  item: { gap: 2 },
  title: { color: colors.gray_700 },
  text: { fontSize: typography.md, lineHeight: 20 },
});
