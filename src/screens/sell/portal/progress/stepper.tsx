/*
 * Draws one step of the progress list as a card beside its icon, with a coloured track leading
 * down to the next. The step's state picks colours, icon and carets from LOOKS, and the rules
 * decide between a booking and a plain description. A row keeps its own open state, except that
 * the folded row of completed steps leaves unfolding to its parent. TrackRow holds the shared
 * frame and is also used on its own for the closing message.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { QZButton } from '@/components/buttons/qz-button';
import { animateNextLayout } from '@/components/motion';
import type { ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { lookup } from '@/constants/lookup';
import { UIConstants } from '@/constants/ui-constants';
import { replaceWebTags } from '@/helpers/text';
import type { Numeric } from '@/network/wire';
import { actionLabelOf, bookingOf, type ShownStep, type StepAction } from './rules';

type Props = {
  step: ShownStep;
  adminFee?: Numeric;
  performAction: (action: StepAction) => void;
  expandSucceededSteps: () => void;
};

/** A row without carets is not opened or shut by a tap. */
type Look = {
  icon: ImageSource;
  track: string;
  title: string;
  /**
   * Being optional, they double as the switch for tapping: Stepper passes a press handler and
   * aria-expanded only when they are present.
   */
  carets?: { shut: ImageSource; open: ImageSource };
};

const { colors, styleConstants, typography } = AppTheme;
const { darkGreen, kLightGreen, kNewGreen, kOrangeColor, kSilverColor } = UIConstants;

const LINE_HEIGHT = 50;
const ICON_SIZE = 28;
/**
 * (50 - 28) / 2 = 11, which centres the icon on a title line of the minimum height.
 */
const ICON_TOP = (LINE_HEIGHT - ICON_SIZE) / 2;
const POINTER_SIZE = 10;

const COMPLETED: Look = {
  icon: AppIcons.STEPS_TICK_ICON,
  track: kNewGreen,
  title: darkGreen,
  carets: { shut: AppIcons.INVERTED_GREEN_CARET, open: AppIcons.GREEN_CARET },
};
const AHEAD: Look = {
  icon: AppIcons.STEPS_GREY_TICK,
  track: kSilverColor,
  title: colors.black,
  carets: { shut: AppIcons.INVERTED_GREY_CARET, open: AppIcons.GREY_CARET },
};
/**
 * States without an entry, such as 'default', fall back to AHEAD in Stepper. The warning look has
 * no carets, so such a row stays open or shut as the backend sent it.
 */
const LOOKS = lookup<Look>({
  success: COMPLETED,
  'multi-success': COMPLETED,
  warning: { icon: AppIcons.STEPS_WARNING_ICON, track: kOrangeColor, title: colors.black },
});

export function Stepper({ step, adminFee, performAction, expandSucceededSteps }: Props) {
  // The backend sends text, and 'false' would be truthy, hence the comparison. This is only the
  // starting value: a later change in step.expanded takes effect when the parent's key mounts the
  // row anew.
  const [isExpanded, setExpanded] = useState(step.expanded === 'true');
  const { icon, track, title, carets } = LOOKS[step.state] ?? AHEAD;
  const booking = bookingOf(step, adminFee);
  const description = replaceWebTags(step.desc);

  function toggle() {
    // The folded row has nothing of its own to open. The parent replaces it with the real steps
    // and asks for the animation itself, so this returns before both lines below.
    if (step.state === 'multi-success') return expandSucceededSteps();
    animateNextLayout();
    setExpanded(!isExpanded);
  }

  // A booking takes the place of the description, while the action button can follow either. The
  // double negations turn an empty text into false, because React Native fails on a bare string
  // directly inside a View. Trimming drops the blank that is left when a step has no duration.
  return (
    <TrackRow icon={icon} trackColor={track}>
      <PressArea aria-expanded={carets && isExpanded} onPress={carets && toggle} style={styles.titleLine}>
        <Text style={[styles.title, faces.medium, { color: title }]}>
          {`${step.title} ${step.duration ?? ''}`.trim()}
        </Text>
        {carets && (
          <Icon avoidTransform source={isExpanded ? carets.open : carets.shut} size={13} height={10} />
        )}
      </PressArea>
      {isExpanded && (
        <View style={styles.content}>
          {booking ? (
            <Booking {...booking} />
          ) : (
            !!description && <Text style={styles.description}>{description}</Text>
          )}
          {!!step.actionButton && (
            <QZButton
              title={actionLabelOf(step)}
              btnType={step.state === 'warning' ? 'solid' : 'outline'}
              onPress={() => performAction(step.actionButton)}
              btnContainerStyles={{ flex: 0 }}
              buttonStyles={styles.button}
            />
          )}
        </View>
      )}
    </TrackRow>
  );
}

function Booking({ day, time, fee, isPaid }: NonNullable<ReturnType<typeof bookingOf>>) {
  // A plain function and not a component, so its lines become part of Booking's own output. When
  // the fee is unpaid, pill is false and nothing is drawn for it.
  const line = (label: string, value: string, pill?: ReactNode) => (
    <View style={styles.bookingLine}>
      <Text style={styles.bookingLabel}>{label}</Text>
      <Text style={[styles.bookingValue, faces.medium]}>{value}</Text>
      {pill}
    </View>
  );

  return (
    <View style={styles.booking}>
      {line('Day', day)}
      {line('Time', time)}
      {line('Fee', fee, isPaid && <Text style={[styles.paid, faces.bold]}>Paid</Text>)}
    </View>
  );
}

type TrackRowProps = { icon: ImageSource; trackColor?: string; children: ReactNode };

/** A card that points at its icon. With a colour, the track runs on from there to the next row's icon. */
export function TrackRow({ icon, trackColor, children }: TrackRowProps) {
  // The side column stretches to the height of the row, gap under the card included, so the track
  // has no break between cards. The first pointer lies under the card and the second over it,
  // which makes the order of these three views matter.
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <Icon avoidTransform source={icon} size={ICON_SIZE} />
        {!!trackColor && <View style={[styles.track, { backgroundColor: trackColor }]} />}
      </View>
      <View style={styles.place}>
        <View style={[styles.pointer, styles.raised]} />
        <View style={[styles.card, styles.raised]}>{children}</View>
        <View style={styles.pointer} />
      </View>
    </View>
  );
}

/**
 * The column is 50 wide around an icon of 28, so the row moves out by 11 to line the icon up with
 * the page's edge. The track reaches 11 past its row, across the next row's top padding, to touch
 * the next icon. The pointer starts at (50 - 10) / 2 = 20, so its middle lies at 25, level with
 * the icon's middle at 11 + 14, and half of it sticks out of the card.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginStart: -(LINE_HEIGHT - ICON_SIZE) / 2 },
  side: { width: LINE_HEIGHT, alignItems: 'center', paddingTop: ICON_TOP },
  track: { flex: 1, width: styleConstants.selected_border_width, marginBottom: -ICON_TOP },
  place: { flex: 1, marginBottom: 12 },
  card: { borderRadius: 10, backgroundColor: colors.white },
  raised: { boxShadow: '0 1px 4px rgba(0, 0, 0, 0.16)' },
  // Drawn twice: under the card for its shadow, and over it to hide the card's.
  pointer: {
    position: 'absolute',
    top: (LINE_HEIGHT - POINTER_SIZE) / 2,
    start: -POINTER_SIZE / 2,
    width: POINTER_SIZE,
    height: POINTER_SIZE,
    backgroundColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
  titleLine: {
    minHeight: LINE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 6,
  },
  title: { flex: 1, fontSize: typography.md },
  content: { gap: 12, paddingHorizontal: 14, paddingBottom: 14 },
  description: { color: colors.gray_700, lineHeight: 18 },
  button: { height: 42 },
  booking: { gap: 6 },
  bookingLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bookingLabel: { width: 36, color: colors.gray_700 },
  bookingValue: { flexShrink: 1 },
  paid: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 9,
    overflow: 'hidden',
    color: darkGreen,
    fontSize: typography.xs,
    backgroundColor: kLightGreen,
  },
});
