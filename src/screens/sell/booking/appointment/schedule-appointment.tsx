/*
 * Lets the seller pick a day and then a time for the inspection. `useAppointment` holds the choice
 * and the loading state, and the screen turns them into a spinner, a retry view or the times. Taps
 * on a day or a slot go back to the hook's toggles, which decide what is chosen on the next
 * render.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Choice } from '@/components/buttons/choice';
import { QZButton } from '@/components/buttons/qz-button';
import { LoadFailure } from '@/components/layout/load-failure';
import { Spinner } from '@/components/progress/spinners';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import type { InspectionSlot, InspectionSlotDay } from '@/network/operations/sell';
import { chosenText } from '../../parts/chosen-text';
import { MARGIN, SellScreen } from '../../parts/sell-screen';
import { isTaken } from '../rules';
import { BookingStyles, SectionTitle } from '../section';
import { useAppointment } from './use-appointment';

type ChoiceProps = { isChosen: boolean; onPress: () => void };

const { colors, typography } = AppTheme;

export function ScheduleAppointmentScreen({ route }: ScreenProps<'schedule_appointment'>) {
  const appointment = useAppointment(!!route.params?.originScreen);
  const { isLoading, hasFailed, reload, chosenSlot, nextStepHandler } = appointment;

  // Loading is tested first because it also covers a reload: after a tap on retry the spinner
  // takes the place of the failure.
  function content() {
    if (isLoading) return <Spinner />;
    return hasFailed ? <LoadFailure onRetry={reload} /> : <Times {...appointment} />;
  }

  // A slot can be chosen only within a chosen day, so an enabled button means that both are set.
  return (
    <SellScreen
      step="Schedule appointment"
      footer={<QZButton title="Continue" disabled={!chosenSlot} onPress={nextStepHandler} />}
    >
      {content()}
    </SellScreen>
  );
}

/**
 * With no day chosen, or a day without slots, the lower group is empty. Days are matched by `date`
 * and slots by `id`, which are their keys too, so both must be unique in their lists.
 */
function Times({ days, chosenDay, chosenSlot, toggleDay, toggleSlot }: ReturnType<typeof useAppointment>) {
  return (
    <ScrollView contentContainerStyle={BookingStyles.column}>
      <SectionTitle>When should we inspect the car?</SectionTitle>
      <ScrollView
        horizontal
        role="radiogroup"
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.days}
      >
        {days.map((day) => (
          <DayBox
            key={day.date}
            day={day}
            isChosen={day.date === chosenDay?.date}
            onPress={() => toggleDay(day)}
          />
        ))}
      </ScrollView>
      <View role="radiogroup" style={styles.slots}>
        {chosenDay?.slots?.map((slot) => (
          <SlotPill
            key={slot.id}
            slot={slot}
            isChosen={slot.id === chosenSlot?.id}
            onPress={() => toggleSlot(slot)}
          />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Monday is cut to Mon, and a date written as year-month-day gives its third part, with any
 * leading zero kept.
 */
function DayBox({ day: { day, date }, ...choice }: ChoiceProps & { day: InspectionSlotDay }) {
  return (
    <Choice {...choice} style={styles.day}>
      <Text style={[styles.text, chosenText(choice.isChosen)]}>{day.slice(0, 3)}</Text>
      <Text style={[styles.dayOfMonth, faces.bold, chosenText(choice.isChosen)]}>{date.split('-')[2]}</Text>
    </Choice>
  );
}

/**
 * A taken slot stays in view, faded and with a note, but cannot be pressed.
 */
function SlotPill({ slot, ...choice }: ChoiceProps & { slot: InspectionSlot }) {
  const isUnavailable = isTaken(slot);

  return (
    <Choice {...choice} disabled={isUnavailable} style={[BookingStyles.pill, isUnavailable && styles.faded]}>
      <Text style={[styles.text, faces.bold, chosenText(choice.isChosen)]}>{slot.time}</Text>
      {isUnavailable && <Text style={styles.note}>(Unavailable)</Text>}
    </Choice>
  );
}

/**
 * The strip's negative margin cancels the column's padding, so the days scroll to the column's
 * outer edges, while `days` puts the same margin back before the first box and after the last.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -MARGIN },
  days: { gap: 12, paddingHorizontal: MARGIN },
  day: { width: 67, height: 80, justifyContent: 'center', gap: 2 },
  dayOfMonth: { fontSize: typography.xlg20, lineHeight: 26 },
  slots: { gap: 14, marginTop: 8 },
  text: { fontSize: typography.md, lineHeight: 18 },
  faded: { opacity: 0.5 },
  note: { color: colors.black, fontSize: typography.xs, lineHeight: 12 },
});
