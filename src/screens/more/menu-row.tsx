/*
 * Draws one pressable row of the More menu: icon, label, and at the end either an arrow or, for
 * languageSwitch, the name of the other language. The item comes from MENU in rules.ts, while the
 * press handler is picked by More, so the row knows nothing of what a tap does.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { MoreMenuItem } from './rules';

const { colors, fonts, fontsArabic, typography } = AppTheme;

export function MenuRow({
  item,
  isFirst,
  onPress,
}: {
  item: MoreMenuItem;
  isFirst: boolean;
  onPress(): void;
}) {
  return (
    <>
      {!isFirst && <View style={styles.line} />}
      <PressArea onPress={onPress} style={styles.row}>
        <Icon avoidTransform source={item.icon} size={24} tintColor={colors.black} />
        <Text isDynamic style={[styles.label, faces.medium]}>
          {item.label}
        </Text>
        {item.id === 'languageSwitch' ? (
          <OtherLanguage />
        ) : (
          <Icon source={AppIcons.AAQ_RIGHT_ARROW_ICON} size={18} tintColor={colors.gray_500} />
        )}
      </PressArea>
    </>
  );
}

/** In its own words and its own face. */
function OtherLanguage() {
  const translate = useTranslate();
  // The face follows the word shown, not the current layout: in a right-to-left language the word
  // is English and takes fonts, otherwise it is Arabic and takes fontsArabic.
  const fontFamily = (isRTL() ? fonts : fontsArabic).font_family_medium;
  return (
    <Text customFontFamily style={[styles.language, { fontFamily }]}>
      {isRTL()
        ? translate('language_switcher_english', null, 'en')
        : translate('language_switcher_arabic_2', null, 'ar')}
    </Text>
  );
}

/**
 * The line starts at 37, the icon's 24 plus the gap of 13, so it lines up with the label; change
 * one and the others must follow.
 */
const styles = StyleSheet.create({
  line: { height: 1, marginStart: 37, backgroundColor: colors.gray_200 },
  row: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 13 },
  label: { flex: 1, fontSize: typography.md },
  language: { color: colors.primary_500, fontSize: typography.md },
});
