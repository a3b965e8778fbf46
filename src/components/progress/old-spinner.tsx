/*
 * Shows the platform's own activity indicator with a translated label for screen readers. The box
 * around it grows into the room its parent has left and centres the indicator there; `style` comes
 * last, so a caller can override either.
 */
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { useTranslation } from '../texts/use-translation';

type OldSpinnerProps = Pick<ActivityIndicatorProps, 'color' | 'size'> & { style?: StyleProp<ViewStyle> };

export function OldSpinner({ size = 'small', color = AppTheme.colors.primary_400, style }: OldSpinnerProps) {
  const label = useTranslation('loading');
  return (
    <View style={[styles.centre, style]}>
      <ActivityIndicator aria-label={label} size={size} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
