/*
 * Shows a step's number, or a short text in its place, in a bordered badge. The badge has no size
 * of its own: `flex: 1` fills what the parent gives, so the parent decides it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppTheme } from '@/constants/app-theme';

const { colors, tempConstant, typography } = AppTheme;

export function TutorialStepNumber({ currentStepNumber }: { currentStepNumber: number | string }) {
  return (
    <View style={styles.badge}>
      <Text style={styles.number}>{currentStepNumber}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: tempConstant.kBtnYellowColor,
  },
  number: { color: colors.black, fontSize: typography.xs },
});
