/*
 * Lets the user pick Arabic or English and confirm. `useLanguageSwitcher` holds the choice and
 * does the change; the screen only shows its state and passes presses on. The prompt appears in
 * both languages at once, since the reader may know just one. The confirm button speaks the chosen
 * language, while the header keeps the current one.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { CustomImage } from '@/components/pictures/custom-image';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { isKSA } from '@/constants/edition';
import type { ScreenProps } from '@/navigation/route-params';
import { LanguageOption } from './language-option';
import { useLanguageSwitcher } from './use-language-switcher';

const { colors, fonts, fontsArabic, typography } = AppTheme;

/** A route like any other, and, without its props, what the splash shows at the first start. */
export function LanguageSwitcher({ navigation, route }: Partial<ScreenProps<'language_switcher_screen'>>) {
  // The parameter is the string 'true', not a boolean. Anything else, a missing route included,
  // counts as not from the menu and hides the header's back button.
  const isFromMore = route?.params?.isFromMore === 'true';
  // `goBack` does more than go back: when it is undefined, as on the splash, the hook treats this
  // as the first start and preselects nothing.
  const { selected, setLanguageStates, isBusy, confirm } = useLanguageSwitcher({
    goBack: navigation?.goBack,
    isFromMore,
  });
  const translate = useTranslate();
  // Before a choice is made, the button falls back to Arabic in the KSA edition and to English
  // elsewhere. An English app opened through its route has 'ar' preselected, so the button starts
  // in Arabic.
  const buttonLanguage = selected ?? (isKSA() ? 'ar' : 'en');

  // The two titles pass their language to `translate`, and the styles give each a face for its
  // script. The button's face is picked from `buttonLanguage` for the same reason, so text and
  // face have to change together. It stays disabled until something is selected and shows loading
  // while the change is stored.
  return (
    <ScreenWrapper edges={['bottom']} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader
        whiteback
        title={translate('select_language_title')}
        hideBackButton={!isFromMore}
        onBackPress={navigation?.goBack}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <CustomImage
          avoidTransform
          source={AppIcons.LANGUAGE_SWITCHER_INTERACTION_IMG}
          resizeMode="contain"
          style={[styles.picture, { height: ScreenDimensions.getScreenHeight() * 0.34 }]}
        />
        <Text style={styles.englishTitle}>{translate('select_preferred_lang', null, 'en')}</Text>
        <Text style={styles.arabicTitle}>{translate('select_preferred_lang', null, 'ar')}</Text>
        <View role="radiogroup" style={styles.options}>
          <LanguageOption
            language="ar"
            isSelected={selected === 'ar'}
            onPress={() => setLanguageStates('ar')}
          />
          <View style={styles.separator} />
          <LanguageOption
            language="en"
            isSelected={selected === 'en'}
            onPress={() => setLanguageStates('en')}
          />
        </View>
      </ScrollView>
      <QZButton
        title={translate('language_switcher_cta', null, buttonLanguage)}
        disabled={!selected}
        loading={isBusy}
        onPress={confirm}
        containerStyle={styles.footer}
        buttonStyles={styles.button}
        titleStyles={{ fontFamily: (buttonLanguage === 'ar' ? fontsArabic : fonts).font_family_bold }}
      />
    </ScreenWrapper>
  );
}

/**
 * `flexShrink` works on the picture because the content has a fixed height of 100%; with a height
 * that grew with its content, nothing would have to shrink.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  // On a short screen the picture gives way, so that both languages show.
  content: { height: '100%', padding: 20, paddingBottom: 0 },
  picture: { flexShrink: 1, width: '100%', marginBottom: 28 },
  englishTitle: { fontFamily: fonts.font_family_bold, fontSize: typography.xlg },
  arabicTitle: { marginTop: 2, fontFamily: fontsArabic.font_family_semi_bold, fontSize: typography.xlg },
  options: { marginTop: 12 },
  separator: { height: 1, backgroundColor: colors.gray_300 },
  footer: { padding: 20 },
  button: { height: 50 },
});
