/*
 * Draws a pill-shaped button with a choice of looks, a loading state and its own guard against
 * repeated taps. A press passes first through Pressable, which refuses the second half of a double
 * tap on changed content, then through `handlePress`, and only then reaches the caller's
 * `onPress`. Styles are layered from the look over the caller's to the disabled ones, and the
 * later win.
 */
import { type ReactNode, useRef } from 'react';
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { isKSA } from '@/constants/edition';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';
import { useTranslation } from '../texts/use-translation';
import { Pressable, type PressableProps } from './pressable';

type ButtonType = 'solid' | 'outline' | 'clear';

export type QZButtonProps = Omit<PressableProps, 'children' | 'style'> & {
  title?: string;
  isDynamic?: boolean;
  loading?: boolean;
  loadingProps?: Pick<ActivityIndicatorProps, 'color' | 'size'>;
  btnType?: ButtonType | 'outlined';
  /** Wins over `btnType`. */
  type?: ButtonType;
  icon?: ReactNode;
  titleStyles?: StyleProp<TextStyle>;
  buttonStyles?: StyleProp<ViewStyle>;
  btnContainerStyles?: StyleProp<ViewStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
  disabledTitleStyle?: StyleProp<TextStyle>;
  /** These three replace the defaults whole; their plural namesakes are merged over them. */
  titleStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

const { colors, styleConstants, typography } = AppTheme;
const DEBOUNCE_MS = 300;

const outline = (borderColor: string) => ({ borderColor, borderWidth: styleConstants.border_width });

/**
 * `outlined` and `outline` are different looks: the first has a white border, the second a
 * coloured one. Only `btnType` can ask for `outlined`.
 */
const LOOKS = {
  solid: { surface: { backgroundColor: colors.primary_500 }, color: colors.white },
  outlined: { surface: outline(colors.white), color: colors.primary },
  outline: { surface: outline(colors.primary_500), color: colors.primary_500 },
  clear: { surface: {}, color: colors.primary_500 },
};

export function QZButton({
  title,
  isDynamic = false,
  onPress,
  loading = false,
  loadingProps,
  btnType = 'solid',
  type,
  icon,
  disabled,
  titleStyles,
  buttonStyles,
  btnContainerStyles,
  disabledStyle,
  disabledTitleStyle,
  titleStyle,
  buttonStyle,
  containerStyle,
  ...rest
}: QZButtonProps) {
  const label = useTranslation(title, isDynamic);
  // Minus infinity makes the gap before the first press infinite, so that press is never taken for
  // a repeat. A ref is enough, since nothing drawn depends on it.
  const lastPressAt = useRef(Number.NEGATIVE_INFINITY);
  const lookName = type ?? btnType;
  const look = LOOKS[lookName];

  // Every press restarts the window, so a run of quick taps counts once.
  function handlePress() {
    // Stands before the time is stored, so presses during loading do not extend the window.
    if (loading) return;
    const now = performance.now();
    // With presses at 0, 200 and 400 ms only the first counts, as each later one is 200 ms after
    // its neighbour. One at 700 counts again, because 300 is not below 300.
    const isRepeat = now - lastPressAt.current < DEBOUNCE_MS;
    lastPressAt.current = now;
    if (!isRepeat) onPress?.();
  }

  // Flattened to one object because the spinner needs the final text colour, including a caller's
  // or the disabled one.
  const labelStyle = StyleSheet.flatten<StyleProp<TextStyle>>([
    { color: look.color, textAlign: 'center' },
    titleStyle ?? [styles.title, faces.bold, titleStyles],
    disabled && [styles.disabledTitle, disabledTitleStyle],
  ]);

  return (
    <View style={containerStyle ?? sized(btnContainerStyles)}>
      <Pressable
        role="button"
        aria-label={label || undefined}
        aria-busy={loading}
        disabled={disabled}
        onPress={handlePress}
        style={[
          styles.content,
          btnType === 'outlined' && isKSA() && styles.iconLast,
          look.surface,
          buttonStyle ?? [styles.pill, buttonStyles],
          disabled && [lookName === 'solid' && styles.disabledFill, styles.disabledBorder, disabledStyle],
        ]}
        {...rest}
      >
        {loading ? (
          <ActivityIndicator color={labelStyle?.color} {...loadingProps} />
        ) : (
          <>
            {icon}
            <Text addFontPadding numberOfLines={2} style={labelStyle}>
              {label}
            </Text>
          </>
        )}
      </Pressable>
    </View>
  );
}

// The browser reads `flex: 0` as "no size at all", phones as "the size of the content".
function sized(style: StyleProp<ViewStyle>): ViewStyle {
  // No style gives `{ flex: 1 }`, and `{ width: 90 }` gives `{ flex: 1, width: 90 }`. `{ flex: 0,
  // width: 90 }` gives just `{ width: 90 }`, which sizes to the content on both platforms.
  const { flex = 1, ...rest }: ViewStyle = StyleSheet.flatten(style) ?? {};
  return flex === 0 ? rest : { flex, ...rest };
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 10 },
  iconLast: { flexDirection: 'row-reverse' },
  pill: { width: '100%', height: styleConstants.button_height, borderRadius: 80 },
  title: { flexShrink: 1, fontSize: typography.md, lineHeight: 19 },
  disabledFill: { backgroundColor: colors.gray_300 },
  disabledBorder: { borderColor: colors.gray_300 },
  disabledTitle: { color: colors.gray_600 },
});
