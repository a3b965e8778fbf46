/*
 * Draws a bubble of text with a caret above it, in one of two looks. It holds no state: presses on
 * the words and on the cross go to the parent, which decides whether the bubble stays.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

type TooltipProps = {
  text: string;
  /** A hint points at the end of the row above, speech at the speaker at its start. */
  look?: keyof typeof LOOKS;
  onPress?: () => void;
  /** With it the bubble has a cross. */
  onCrossPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const { colors, tempConstant } = AppTheme;

/**
 * The keys are the permitted values of `look`, so a new entry here extends the prop by itself. `as
 * const` keeps values such as 'flex-end' literal, as the style types require. Start and end
 * margins follow the reading direction, so the caret changes sides in a right-to-left layout. The
 * fill stands apart because caret and bubble must share it.
 */
const LOOKS = {
  hint: {
    fill: colors.primary_500,
    caret: { alignSelf: 'flex-end', marginEnd: 25 },
    bubble: { borderRadius: 5, boxShadow: `0 2px 6px ${tempConstant.blackShade}` },
    text: { color: colors.white },
  },
  speech: {
    fill: colors.primary_100,
    caret: { alignSelf: 'flex-start', marginStart: 8 },
    bubble: { borderRadius: 12 },
    text: { paddingVertical: 2, paddingHorizontal: 4, lineHeight: 18 },
  },
} as const;

export function Tooltip({
  text,
  look: lookName = 'hint',
  onPress,
  onCrossPress,
  containerStyle,
}: TooltipProps) {
  const look = LOOKS[lookName];
  const closeLabel = useTranslation('close_label');

  return (
    <View style={containerStyle}>
      <Icon
        avoidTransform
        source={AppIcons.POLYGON}
        size={18}
        tintColor={look.fill}
        style={[styles.caret, look.caret]}
      />
      <View style={[styles.bubble, look.bubble, { backgroundColor: look.fill }]}>
        <PressArea onPress={onPress} style={styles.words}>
          <Text style={look.text}>{text}</Text>
        </PressArea>
        {onCrossPress && (
          <PressArea aria-label={closeLabel} onPress={onCrossPress} style={styles.cross}>
            <Icon source={AppIcons.IC_WHITE_CROSS} size={10} />
          </PressArea>
        )}
      </View>
    </View>
  );
}

/**
 * The negative margin draws the bubble up over 7 of the caret's 18 points, leaving 11 above it and
 * no gap between the two.
 */
const styles = StyleSheet.create({
  caret: { marginBottom: -7, transform: [{ rotate: '180deg' }] },
  bubble: { flexDirection: 'row' },
  words: { flex: 1, padding: 10 },
  cross: { justifyContent: 'center', paddingHorizontal: 12 },
});
