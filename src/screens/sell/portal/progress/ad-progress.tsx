/*
 * Shows how far the ad has come, as a ring with a percentage and as a column of steps that closes
 * with a fixed message. The count of successful steps drives both: percentOf turns it into the
 * ring's share and shownSteps decides which rows appear. Tapping the folded row calls back up to
 * this component, which then shows the whole workflow. Action buttons in the rows are passed on to
 * the caller's performAction.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { animateNextLayout } from '@/components/motion';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { UIConstants } from '@/constants/ui-constants';
import type { WorkflowStep } from '@/network/operations/pre-publishing-data';
import type { Numeric } from '@/network/wire';
import { percentOf, type StepAction, shownSteps } from './rules';
import { Stepper, TrackRow } from './stepper';

type Props = {
  workflow: WorkflowStep[];
  successSteps?: number;
  workflowLastText?: string;
  adminFee?: Numeric;
  performAction: (action: StepAction) => void;
};

const { colors, typography } = AppTheme;
const TITLE = 'Your ad progress';
const RADIUS = 22;
const RING_WIDTH = 4;

export function PrePublishingAdProgress({
  workflow,
  successSteps = 0,
  workflowLastText,
  ...rowProps
}: Props) {
  // Only ever goes from false to true, so the completed steps stay unfolded until the component is
  // mounted again.
  const [successStatesExpanded, setSuccessStatesExpanded] = useState(false);

  function expandSucceededSteps() {
    animateNextLayout();
    setSuccessStatesExpanded(true);
  }

  // The key joins title, state and expanded because a row reads expanded just once, when it
  // mounts; a new key makes it read again. No two rows may share all three. The closing row gets
  // no trackColor, which ends the track there.
  return (
    <View>
      <View style={styles.heading}>
        <Text role="heading" style={[styles.title, faces.bold]}>
          {TITLE}
        </Text>
        <ProgressRing percent={percentOf(successSteps)} />
      </View>
      {shownSteps(workflow, successSteps, successStatesExpanded).map((step) => (
        // A step that has moved on starts anew, open or shut as the backend says.
        <Stepper
          key={`${step.title} ${step.state} ${step.expanded}`}
          step={step}
          expandSucceededSteps={expandSucceededSteps}
          {...rowProps}
        />
      ))}
      <TrackRow icon={AppIcons.ROVENDIX_ICON}>
        <View style={styles.closing}>
          <Text style={[styles.closingTitle, faces.medium]}>
            Rovendix will take it from here while you relax
          </Text>
          <View style={styles.relaxing}>
            <Icon source={AppIcons.RELAXING_IMAGE} size={85} height={65} />
            <Text style={styles.lastText}>{workflowLastText}</Text>
          </View>
        </View>
      </TrackRow>
    </View>
  );
}

function ProgressRing({ percent }: { percent: number }) {
  // A stroke is centred on its path, so the radius gives up half the width: 22 - 2 = 20. The outer
  // edge then lies at 22, exactly the border of the 44 wide drawing, and nothing is clipped.
  const ring = { cx: RADIUS, cy: RADIUS, r: RADIUS - RING_WIDTH / 2, strokeWidth: RING_WIDTH, fill: 'none' };
  // About 125.7 for the radius of 20. At 60 percent the dash is about 75.4 long, and the gap after
  // it is as long as the whole circle, so no second dash can begin.
  const length = 2 * Math.PI * ring.r;

  return (
    <View style={styles.ring}>
      <View style={styles.fromTop}>
        <Svg width={2 * RADIUS} height={2 * RADIUS}>
          <Circle {...ring} stroke={UIConstants.kLightGreen} />
          <Circle
            {...ring}
            stroke={UIConstants.kNewGreen}
            strokeDasharray={[(length * percent) / 100, length]}
          />
        </Svg>
      </View>
      <Text style={[styles.percent, faces.bold]}>{`${percent}%`}</Text>
    </View>
  );
}

/**
 * A circle's stroke starts at three o'clock, so the drawing is turned back by 90 degrees to fill
 * from the top. It lies in a layer of its own, which keeps the percentage upright and centred over
 * it.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 13 },
  title: { fontSize: typography.xlg },
  ring: { width: 2 * RADIUS, height: 2 * RADIUS, alignItems: 'center', justifyContent: 'center' },
  fromTop: { ...StyleSheet.absoluteFill, transform: [{ rotate: '-90deg' }] },
  percent: { color: UIConstants.darkGreen, fontSize: 11 },
  closing: { gap: 10, padding: 14 },
  closingTitle: { fontSize: typography.md, lineHeight: 21 },
  relaxing: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lastText: { flex: 1, color: colors.gray_700, lineHeight: 18 },
});
