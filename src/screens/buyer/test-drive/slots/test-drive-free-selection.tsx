/*
 * Lets the buyer pick a place, a day and a time for a test drive, in that order, on one screen.
 * The state lives in `useSlotChoice`; the components here draw it and report taps back. Each step
 * appears once the one before it is settled, and the footer button opens the form when a time is
 * chosen.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Choice, choiceColor } from '@/components/buttons/choice';
import { QZButton } from '@/components/buttons/qz-button';
import { ActionScreen, fullWidth, MARGIN } from '@/components/layout/action-screen';
import { LoadFailure } from '@/components/layout/load-failure';
import { Icon } from '@/components/pictures/icon';
import { Spinner } from '@/components/progress/spinners';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { isRTL } from '@/config/language';
import type { TranslationKey } from '@/config/texts/translation-key';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import type { BookingDay } from '@/network/operations/buyer-actions';
import { useNewerCar } from '../use-newer-car';
import { type Address, periodIcon, type Slot, shortWeekday } from './rules';
import { type SlotChoice, useSlotChoice } from './use-slot-choice';

/**
 * What an address, day and slot row have in common. The rows take `value` out and spread the rest
 * into `Choice`.
 */
type Option<Value> = { value: Value; isChosen: boolean; onPress: () => void };

const { colors, typography } = AppTheme;

export function TestDriveFreeSelection({ route }: ScreenProps<'test_drive_free_screen'>) {
  // The route's parameters pass through `useNewerCar` first, so a newer record of the car can
  // change the addresses and reload the days.
  const choice = useSlotChoice(useNewerCar(route.params));
  // A slot exists only with a day, and a day only with an address. That is why the footer needs to
  // check nothing but `slot`.
  const { addresses, address, day, slot } = choice;

  return (
    <ActionScreen
      title="bj_free_test_drive"
      footer={<QZButton isDynamic title="sell_flow_46" disabled={!slot} onPress={choice.openForm} />}
    >
      <Section title="location_label">
        {addresses.map((each, index) => (
          <AddressRow
            key={index}
            value={each}
            isChosen={each === address}
            onPress={() => choice.chooseAddress(each)}
          />
        ))}
      </Section>
      {address && (
        <Section title="bj_when_are_you_available" note="bj_we_will_confirm_slot">
          <DayChoice choice={choice} />
        </Section>
      )}
      {day && (
        <View role="radiogroup" style={styles.section}>
          {day.slots?.map((each) => (
            <SlotRow
              key={each.t_time}
              value={each}
              isChosen={each === slot}
              onPress={() => choice.chooseSlot(each)}
            />
          ))}
        </View>
      )}
    </ActionScreen>
  );
}

/**
 * The translated title serves twice, as the visible heading and as the name of the radio group for
 * screen readers.
 */
function Section(props: { title: TranslationKey; note?: TranslationKey; children: ReactNode }) {
  const title = useTranslation(props.title);

  return (
    <View role="radiogroup" aria-label={title} style={styles.section}>
      <View style={styles.heading}>
        <Text role="heading" style={[styles.title, faces.bold]}>
          {title}
        </Text>
        {props.note && (
          <Text isDynamic style={styles.note}>
            {props.note}
          </Text>
        )}
      </View>
      {props.children}
    </View>
  );
}

function AddressRow({ value: { area, city }, ...option }: Option<Address>) {
  // Read from `option` instead of being taken out of it, so that `Choice` still receives it with
  // the rest.
  const { isChosen } = option;

  // The white icon goes with the filled badge, so both switch on the same flag.
  return (
    <Choice {...option} style={styles.row}>
      <View style={[styles.badge, isChosen && styles.filledBadge]}>
        <Icon source={isChosen ? AppIcons.IC_LOCATION_WHITE : AppIcons.IC_LOCATION_NEW} size={18} />
      </View>
      <Text style={[styles.label, faces.medium, choiceColor(isChosen)]}>
        {[area, city].join(isRTL() ? '، ' : ', ')}
      </Text>
    </Choice>
  );
}

function DayChoice({ choice: { days, day, hasFailed, reload, toggleDay } }: { choice: SlotChoice }) {
  // Checked before the missing days: after a failed first load `days` is still undefined, and the
  // spinner would otherwise turn for ever. Retrying clears the failure, which brings the spinner
  // back until the answer comes.
  if (hasFailed) return <LoadFailure onRetry={reload} />;
  if (!days) return <Spinner style={styles.spinner} />;
  // The backend has answered but offers no days, which is neither loading nor failure.
  if (days.length === 0) {
    return (
      <Text isDynamic style={styles.note}>
        no_data_available
      </Text>
    );
  }
  // The days scroll sideways, and the margin is padding on the content, so the cells can slide
  // through it to the edge of the scroll view.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={fullWidth}
      contentContainerStyle={styles.days}
    >
      {days.map((each) => (
        <DayCell key={each.date} value={each} isChosen={each === day} onPress={() => toggleDay(each)} />
      ))}
    </ScrollView>
  );
}

/**
 * The cell shows the last part of the date as it stands: "2025-03-07" gives "07", with its leading
 * zero.
 */
function DayCell({ value: { day, date }, ...option }: Option<BookingDay>) {
  // Worked out once so that the weekday and the number always change colour together.
  const color = choiceColor(option.isChosen);

  return (
    <Choice {...option} style={styles.day}>
      <Text style={[styles.weekday, color]}>{shortWeekday(day)}</Text>
      <Text style={[styles.date, faces.bold, color]}>{date?.split('-')[2]}</Text>
    </Choice>
  );
}

/**
 * The time text is shown exactly as the backend sends it; the same text picks the icon and
 * identifies the slot.
 */
function SlotRow({ value, ...option }: Option<Slot>) {
  return (
    <Choice {...option} style={styles.row}>
      <Icon avoidTransform source={periodIcon(value)} size={24} style={styles.period} />
      <Text style={[styles.label, faces.medium, choiceColor(option.isChosen)]}>{value.t_time}</Text>
    </Choice>
  );
}

/**
 * Some sizes depend on each other. The period icon is 24 wide with 5 on either side, which equals
 * the badge's 34, so the labels of address and slot rows line up. The spinner is 68 high like a
 * day cell, so the content below does not jump when the days arrive. The badge is a circle because
 * its radius of 17 is half its width.
 */
const styles = StyleSheet.create({
  section: { gap: 10 },
  heading: { gap: 4, marginBottom: 2 },
  title: { fontSize: typography.lg, lineHeight: 22 },
  note: { color: colors.gray_700, lineHeight: 18 },
  row: { minHeight: 54, flexDirection: 'row', gap: 12 },
  badge: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: colors.gray_100,
  },
  filledBadge: { backgroundColor: colors.primary_400 },
  period: { marginHorizontal: 5 },
  label: { flexShrink: 1, fontSize: typography.md, lineHeight: 20 },
  spinner: { height: 68 },
  days: { gap: 10, paddingHorizontal: MARGIN },
  day: { minWidth: 58, height: 68, justifyContent: 'center', gap: 2 },
  weekday: { lineHeight: 18 },
  date: { fontSize: typography.xlg, lineHeight: 24 },
});
