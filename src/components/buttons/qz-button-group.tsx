/*
 * Shows a row of outlined buttons that behave as one radio group, under an optional heading. It
 * keeps no selection of its own: a press reports the index, and the highlight moves only when the
 * parent passes that index back.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';
import { useTranslation } from '../texts/use-translation';
import { QZButton } from './qz-button';

export type QZButtonGroupProps = {
  /**
   * Each title is also the React key of its button, so two equal titles in one group would clash.
   */
  buttons: readonly string[];
  /** -1 for none. */
  selectedIndex: number;
  onPress: (index: number) => void;
  label?: string;
  /** The label and the titles are translation keys. */
  isDynamic?: boolean;
  titleStyle?: StyleProp<TextStyle>;
};

export function QZButtonGroup({
  buttons,
  selectedIndex,
  onPress,
  label,
  isDynamic = false,
  titleStyle,
}: QZButtonGroupProps) {
  // Translated here because the text is needed twice, as the group's accessible name and as the
  // visible heading. When it is empty both are left out, and the row's top margin grows from 17 to
  // 30.
  const heading = useTranslation(label, isDynamic);

  return (
    <View role="radiogroup" aria-label={heading || undefined} style={styles.group}>
      {!!heading && <Text style={[styles.label, faces.medium]}>{heading}</Text>}
      <View style={[styles.row, !heading && styles.rowAlone]}>
        {buttons.map((title, index) => {
          const isSelected = index === selectedIndex;
          return (
            <QZButton
              key={title}
              role="radio"
              aria-checked={isSelected}
              type="outline"
              title={title}
              isDynamic={isDynamic}
              onPress={() => onPress(index)}
              buttonStyles={isSelected ? styles.selected : styles.unselected}
              titleStyles={[faces.medium, { color: isSelected ? colors.black : colors.gray_700 }, titleStyle]}
            />
          );
        })}
      </View>
    </View>
  );
}

const { colors, styleConstants, typography } = AppTheme;

/**
 * `unselected` sets only a colour, as its border width comes from the button's outline look.
 */
const styles = StyleSheet.create({
  group: { paddingHorizontal: styleConstants.universal_padding },
  label: { marginTop: 25, fontSize: typography.md },
  row: { flexDirection: 'row', gap: 18, marginTop: 17 },
  rowAlone: { marginTop: 30 },
  selected: { borderWidth: styleConstants.selected_border_width, borderColor: colors.primary_400 },
  unselected: { borderColor: colors.gray_500 },
});
