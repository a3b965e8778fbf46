/*
 * Leads the buyer from the questions to the finance result on one screen. `maxEMI` is the switch:
 * while it is undefined the questions are shown, and once `QuestionRun` reports a sum the result
 * takes their place. The result first plays a loader for a fixed time. Leaving goes through
 * `useExits`, for the header and the questions alike.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppAnimations } from '@/constants/app-animations';
import { AppTheme } from '@/constants/app-theme';
import { useTimeout } from '@/helpers/use-timeout';
import type { ScreenProps } from '@/navigation/route-params';
import { AnimationPlayer } from '@/platform/views/animation-player';
import { FinanceSuccess, type FinanceSuccessProps } from './finance-success';
import { QuestionRun } from './question-run';
import { useExits } from './use-exits';
import { startOver } from './use-questionnaire';

const { colors, typography } = AppTheme;
/**
 * The sum is already known when the loader starts, so this is a set wait of 5.5 seconds and not
 * tied to any request.
 */
const LOADER_MS = 5500;

export function EligibilityCriteria(props: ScreenProps<'eligibility_criteria'>) {
  const { from = '', source = '' } = props.route.params ?? {};
  const { navigateBack, onApplySearch } = useExits(props);
  const [attempt, setAttempt] = useState(0);
  // Compared with `undefined` below, so that a sum of 0 would still count as a result.
  const [maxEMI, setMaxEMI] = useState<number>();

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader whiteback title={useTranslation('finance_eligibility_1')} onBackPress={navigateBack} />
      {maxEMI === undefined ? (
        <QuestionRun
          key={attempt}
          source={source}
          onEligible={setMaxEMI}
          onStartOver={() => {
            // `startOver` is called before the key changes, so the new run mounts after it. The
            // key, going from 0 to 1, makes React drop the old `QuestionRun` with its local state;
            // without it the same run would stay.
            startOver();
            setAttempt(attempt + 1);
          }}
          onLeave={navigateBack}
        />
      ) : (
        <Result maxEMI={maxEMI} fromScreen={from} onApplySearch={onApplySearch} />
      )}
    </View>
  );
}

/**
 * Mounts only when there is a sum, so the wait starts then and not when the screen opens.
 */
function Result(props: FinanceSuccessProps) {
  const [isDue, setDue] = useState(false);
  useTimeout(() => setDue(true), LOADER_MS);

  if (isDue) return <FinanceSuccess {...props} />;
  return (
    <View style={styles.loader}>
      <AnimationPlayer source={AppAnimations.PRE_APPROVAL_LOADING} style={styles.animation} />
      <Text isDynamic aria-live="polite" style={[faces.medium, styles.loaderText]}>
        finance_eligibility_5
      </Text>
    </View>
  );
}

/**
 * The loader's larger bottom padding, 96 against 24, lifts its centre by 36.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  loader: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    padding: 24,
    paddingBottom: 96,
  },
  animation: { width: 180, height: 180 },
  loaderText: { fontSize: typography.lg, textAlign: 'center' },
});
