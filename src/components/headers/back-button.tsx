/*
 * Draws an arrow as a pressable 40 points high, with its icon chosen by `whiteback` and its spoken
 * name taken from the translations. Nothing here navigates: the press goes to the caller's
 * `onPress`, and without one it does nothing.
 */
import { StyleSheet } from 'react-native';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { Pressable } from '../buttons/pressable';
import { Icon } from '../pictures/icon';
import { useTranslation } from '../texts/use-translation';

type BackButtonProps = { whiteback?: boolean; onPress?: () => void };

const { colors, styleConstants } = AppTheme;

/** For a dark header. It brings the screen's margin along, so that it reaches to the edge for the thumb. */
export function BackButton({ whiteback, onPress }: BackButtonProps) {
  // The function around `onPress` drops the press event, so the caller's handler runs without
  // arguments.
  return (
    <Pressable
      role="button"
      aria-label={useTranslation('go_back')}
      hitSlop={8}
      onPress={() => onPress?.()}
      style={styles.back}
    >
      <Icon
        source={whiteback ? AppIcons.WHITE_ARROW_LEFT_ICON : AppIcons.BACK_ICON}
        size={whiteback ? 24 : 20}
        tintColor={colors.white}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  back: {
    height: 40,
    justifyContent: 'center',
    paddingStart: styleConstants.universal_margin,
    paddingEnd: 12,
  },
});
