/*
 * Draws one language as a radio button whose label is written in that language, whatever the app's
 * current one is. Selection and press belong to the parent, which has to supply the surrounding
 * radio group.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/buttons/pressable';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import type { Language } from '@/config/language';
import { translate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { LANGUAGES } from './rules';

type Props = { language: Language; isSelected: boolean; onPress: () => void };

const { colors, fonts, fontsArabic, typography } = AppTheme;

/**
 * The face follows the option's language, not the app's, so that the Arabic label has an Arabic
 * face even while the app runs in English. A new `Language` needs an entry here and in
 * `LANGUAGES`.
 */
const FACES = { ar: fontsArabic.font_family_medium, en: fonts.font_family };

export function LanguageOption({ language, isSelected, onPress }: Props) {
  return (
    <Pressable role="radio" aria-checked={isSelected} onPress={onPress} style={styles.option}>
      <View style={[styles.mark, isSelected && styles.selectedMark]}>
        {isSelected && <Icon avoidTransform source={AppIcons.WHITE_TICK_ICON} size={8} />}
      </View>
      <Text style={[styles.label, { fontFamily: FACES[language] }, isSelected && styles.selectedLabel]}>
        {translate(LANGUAGES[language].label, null, language)}
      </Text>
    </Pressable>
  );
}

/**
 * The mark is 16 by 16 with or without its tick, so selecting an option does not shift the label.
 * Radius 8 makes it a circle.
 */
const styles = StyleSheet.create({
  option: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  mark: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.gray_500,
  },
  selectedMark: { borderColor: colors.primary_500, backgroundColor: colors.primary_500 },
  label: { fontSize: typography.lg },
  selectedLabel: { color: colors.primary_500 },
});
