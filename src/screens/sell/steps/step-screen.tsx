/*
 * Lays out the frame around a sell step: title, status bar, scrolling content, a way to submit and
 * a spinner while the step is updating. The step's isEdit chooses between two forms. Without it a
 * progress bar stands on top and a step bar with the next step's label at the bottom; with it both
 * are gone and a Submit button ends the content. Either way canSubmit and onSubmit come from the
 * screen that uses the frame.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { QZButton } from '@/components/buttons/qz-button';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { useInsets } from '@/components/layout/use-insets';
import { BottomStepIndicator, STEP_BAR_HEIGHT } from '@/components/progress/bottom-step-indicator';
import { ProgressBar } from '@/components/progress/progress-bar';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { AppTheme } from '@/constants/app-theme';
import { getPrePublishingProgress } from '@/helpers/market/seller';
import { useHeaderTitle } from '@/navigation/use-header-title';
import type { Step } from './use-step';

type StepScreenProps = {
  title: string;
  step: Step;
  /** Its place among the six steps. */
  number: number;
  /**
   * Left out it counts as true, so such a step makes its checks in onSubmit.
   */
  canSubmit?: boolean;
  onSubmit(): void;
  children: ReactNode;
};

const { colors, styleConstants } = AppTheme;
const MARGIN = styleConstants.universal_margin;
/**
 * Serves both as padding under the content and as the distance kept from the keyboard, so the last
 * field does not end up behind the step bar.
 */
const STEP_BAR_ROOM = STEP_BAR_HEIGHT + 40;

export function StepScreen({ title, step, number, canSubmit = true, onSubmit, children }: StepScreenProps) {
  const { isEdit, isUpdating, details, nextLabel } = step;
  const { bottom } = useInsets();
  useHeaderTitle(title);

  // The verified flags go in with the number because verified steps are passed over, and the
  // number alone would not tell how much is left.
  const progress = getPrePublishingProgress(
    number,
    details.serviceHistoryVerified,
    details.serviceContractVerified,
    details.warrantyVerified,
  );

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      {!isEdit && <ProgressBar currentProgress={progress} />}
      <KeyboardAwareScrollView
        bottomOffset={STEP_BAR_ROOM}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: STEP_BAR_ROOM + bottom }}
      >
        {children}
        {isEdit && (
          <QZButton
            title="Submit"
            disabled={!canSubmit || isUpdating}
            onPress={onSubmit}
            containerStyle={styles.submit}
          />
        )}
      </KeyboardAwareScrollView>
      {!isEdit && <BottomStepIndicator label={nextLabel} isChanged={canSubmit} handleSubmit={onSubmit} />}
      <AbsoluteSpinner isVisible={isUpdating} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  submit: { marginTop: 40, marginHorizontal: MARGIN },
});
