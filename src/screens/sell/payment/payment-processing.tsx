/*
 * Renders the progress and the result of one inspection payment. `usePayment` does the work and
 * owns the state; the phase it returns decides whether waiting texts, a confirmation or a failure
 * is drawn. The sheet for the bank's check lies over all of this and gets its props straight from
 * the hook. Tips for the inspection stand below the waiting texts and the confirmation, but not
 * below a failure.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { VerticalDivider } from '@/components/layout/dividers';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppAnimations } from '@/constants/app-animations';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { StaticTexts } from '@/constants/static-texts';
import type { ScreenProps } from '@/navigation/route-params';
import { AnimationPlayer } from '@/platform/views/animation-player';
import { MARGIN } from '../parts/sell-screen';
import { Verdict } from '../parts/verdict';
import { confirmationOf, PAYMENT_FAILED } from './rules';
import { ThreeDSecureOtpModal } from './three-d-secure-otp-modal';
import { usePayment } from './use-payment';

const { colors, typography } = AppTheme;

/**
 * Each entry is a heading and a subtitle, in the order in which `Waiting` unpacks them.
 */
const WAITING_TEXTS = {
  charging: ['Processing payment...', 'Hang tight while we confirm your\nappointment'],
  redirecting: ['You’re being redirected...', 'Please authenticate the payment\nrequest in the next step'],
};

export function PaymentProcessing(props: ScreenProps<'payment_processing_screen'>) {
  // `isLeaving` is set by `leave` and stays true until the screen closes, which keeps the button
  // in its loading state.
  const { phase, booking, isLeaving, sheet, leave } = usePayment(props);

  // Besides 'charging', the waiting texts are reached by 'redirecting' and 'verifying'. Both use
  // the redirecting pair, so the text does not change behind the sheet as it opens. 'Try again'
  // goes back to the card form because the token of this attempt cannot pay twice. The sheet stays
  // mounted in every phase, so its memory of a judged page survives the changes.
  return (
    <ScreenWrapper style={styles.screen}>
      <FocusAwareStatusBar barStyle="dark-content" />
      {phase === 'failed' ? (
        <Verdict icon={AppIcons.IC_CROSS_RED} heading="Payment Failed" text={PAYMENT_FAILED} />
      ) : (
        <ScrollView contentContainerStyle={styles.column}>
          {phase === 'confirmed' ? (
            <Confirmation text={confirmationOf(booking)} />
          ) : (
            <Waiting texts={WAITING_TEXTS[phase === 'charging' ? phase : 'redirecting']} />
          )}
          <VerticalDivider />
          <Preparation />
        </ScrollView>
      )}
      {phase === 'failed' && (
        <QZButton title="Try again" containerStyle={styles.button} onPress={props.navigation.goBack} />
      )}
      {phase === 'confirmed' && (
        <QZButton
          title="Go back to my portal"
          loading={isLeaving}
          containerStyle={styles.button}
          onPress={leave}
        />
      )}
      <ThreeDSecureOtpModal {...sheet} />
    </ScreenWrapper>
  );
}

/**
 * Only the texts differ between 'charging' and 'redirecting', so the same element stays mounted
 * and `aria-live` can have the change announced without moving the focus.
 */
function Waiting({ texts: [title, subtitle] }: { texts: string[] }) {
  return (
    <View aria-live="polite" style={styles.state}>
      <AnimationPlayer loop source={AppAnimations.PAYMENT_PROCESSING_LOADING} style={styles.animation} />
      <Text role="heading" style={[styles.title, faces.bold]}>
        {title}
      </Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
    </View>
  );
}

function Confirmation({ text }: { text: string }) {
  return (
    <View aria-live="polite" style={styles.state}>
      <Icon avoidTransform source={AppIcons.IC_GREEN_TICK} size={96} style={styles.tick} />
      <Text role="heading" style={[styles.title, faces.bold]}>
        {text}
      </Text>
    </View>
  );
}

function Preparation() {
  return (
    <>
      <Text role="heading" style={[styles.heading, faces.bold]}>
        {'How to prepare your car for\ninspection?'}
      </Text>
      {StaticTexts.inspectionInstructions.map(({ id, icon, title, description }) => (
        <View key={id} style={styles.tip}>
          <Icon source={icon} size={36} />
          <View style={styles.tipTexts}>
            <Text style={[styles.tipTitle, faces.bold]}>{title}</Text>
            <Text style={styles.tipText}>{description}</Text>
          </View>
        </View>
      ))}
    </>
  );
}

/**
 * Both states are at least 250 high. Waiting needs about 130 + 8 + 26 + 8 + 42 = 214, which fits,
 * so the tips below keep their place when the confirmation takes over.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  column: { gap: 20, padding: 20 },
  state: { minHeight: 250, alignItems: 'center', justifyContent: 'center', gap: 8 },
  animation: { width: 130, height: 130 },
  tick: { marginBottom: 12 },
  title: { maxWidth: 270, fontSize: typography.xlg, lineHeight: 26, textAlign: 'center' },
  subtitle: { color: colors.gray_700, fontSize: typography.md, lineHeight: 21, textAlign: 'center' },
  heading: { fontSize: typography.lg, lineHeight: 23 },
  tip: { flexDirection: 'row', gap: 14 },
  tipTexts: { flex: 1, gap: 2 },
  tipTitle: { fontSize: typography.md, lineHeight: 20 },
  tipText: { color: colors.gray_700, fontSize: 13, lineHeight: 19 },
  button: { padding: MARGIN },
});
