/*
 * Prepares the user for the system's tracking prompt and then triggers it. Mounting the screen
 * records that it was seen; pressing the button starts the request, and the button shows its
 * loading state until the manager reports back. The screen does not look at the answer: granted or
 * refused, it calls onPermissionComplete and leaves the next move to the parent.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { IntroScreenBackgroundContainer } from '@/components/layout/intro-screen-background-container';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { AppTrackingTransparencyManager } from './app-tracking-transparency-manager';

const { colors, typography } = AppTheme;

/** Says why iOS is about to ask for the tracking permission. */
export function IntroScreenATTPrompt({ onPermissionComplete }: { onPermissionComplete: () => void }) {
  const [loading, setLoading] = useState(false);
  const translate = useTranslate();

  // The empty dependency list makes this run on mounting and not on the re-renders that the
  // loading state causes.
  useEffect(() => {
    AppTrackingTransparencyManager.sharedInstance.logPreEvent();
  }, []);

  function ask() {
    setLoading(true);
    // The manager calls back once the prompt is answered, or right after its check if the
    // permission can no longer be requested. Loading is switched off before the parent is told,
    // since the parent may take this screen away.
    AppTrackingTransparencyManager.sharedInstance.handleTrackingPermission(() => {
      setLoading(false);
      onPermissionComplete();
    });
  }

  // The description is one sentence in three translated pieces, with the middle one nested as a
  // bold Text so that it flows and wraps with the rest. The pieces must keep this order to read as
  // a sentence.
  return (
    <IntroScreenBackgroundContainer>
      <View style={styles.column}>
        <Icon source={AppImages.INTRO_ATT_PROMPT} size={200} height={300} style={styles.picture} />
        <Text isDynamic role="heading" style={[styles.heading, faces.bold]}>
          see_fewer_ads
        </Text>
        <Text style={[styles.paragraph, faces.medium]}>
          {translate('att_prompt_description_1')}
          <Text style={[styles.paragraph, faces.bold]}>{translate('allow_label')}</Text>
          {translate('att_prompt_description_2')}
        </Text>
        <QZButton
          isDynamic
          title="language_switcher_cta"
          loading={loading}
          onPress={ask}
          containerStyle={styles.buttonArea}
          buttonStyles={styles.button}
          titleStyles={styles.buttonTitle}
        />
      </View>
    </IntroScreenBackgroundContainer>
  );
}

/**
 * The texts and the button's background are white because they sit on the intro background; the
 * button's title takes the primary colour to remain readable on it.
 */
const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'center', paddingHorizontal: 28 },
  picture: { alignSelf: 'center', marginBottom: 32 },
  heading: { marginBottom: 12, color: colors.white, fontSize: typography.xlg24 },
  paragraph: { color: colors.white, fontSize: typography.lg, lineHeight: 20 },
  buttonArea: { marginTop: 40 },
  button: { backgroundColor: colors.white },
  buttonTitle: { color: colors.primary_500 },
});
