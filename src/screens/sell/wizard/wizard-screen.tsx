/*
 * Frames one step of the sell form: a progress bar, the car's title when there is one, and below
 * them whatever content the step passes in, all inside `SellScreen`. The helpline button is handed
 * to that screen as its action, so a step does not have to bring its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { PressArea } from '@/components/buttons/press-area';
import { ProgressBar } from '@/components/progress/progress-bar';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { onCallBtnTappedPrePublishing } from '@/helpers/device-actions';
import { MARGIN, SellScreen } from '../parts/sell-screen';
import { logSellEvent } from './events';

type Props = { step: string; progress: number; carTitle: string; children: ReactNode };

const { colors, typography } = AppTheme;
const COMPLETE_COLOR = '#6CC644';

/**
 * The result of the call is not looked at: the event records a tap, not a completed call.
 */
function callHelpline() {
  onCallBtnTappedPrePublishing();
  logSellEvent(AnalyticsEventNames.SELL_CAR_SELL_FORM_PHONE_TAPPED_EVENT);
}

export function WizardScreen({ step, progress, carTitle, children }: Props) {
  const helpline = (
    <PressArea onPress={callHelpline} style={styles.helpline}>
      <Text style={[styles.helplineText, faces.bold]}>Call helpline</Text>
    </PressArea>
  );

  // The bar changes colour at exactly 100, so 99 still has the accent. An empty title must leave
  // out the whole heading, or its padding would show as an empty coloured band.
  return (
    <SellScreen step={step} action={helpline}>
      <ProgressBar currentProgress={progress} color={progress === 100 ? COMPLETE_COLOR : colors.accent} />
      {!!carTitle && <SellHeader label={carTitle} />}
      {children}
    </SellScreen>
  );
}

function SellHeader({ label }: { label: string }) {
  return <Text style={[styles.carTitle, faces.bold]}>{label}</Text>;
}

const styles = StyleSheet.create({
  helpline: { height: 48, justifyContent: 'center', paddingEnd: MARGIN },
  helplineText: { color: colors.white, fontSize: typography.sm },
  carTitle: {
    paddingHorizontal: MARGIN,
    paddingVertical: 14,
    color: colors.primary,
    backgroundColor: colors.primary_100,
    fontSize: typography.xlg,
    textAlign: 'center',
  },
});
