/*
 * Lists appointments under a section title, each as a row that can be pressed.
 * `UpcomingAppointments` decides whether there is a section at all and hands each record to
 * `AppointmentRow`. The row parses its record once, and the same parsed object feeds the picture,
 * the time, the address and the screen that a press opens.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { PressArea } from '@/components/buttons/press-area';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { formatAppointmentTime } from '@/helpers/dates';
import { upcomingAppointmentDataParsing } from '@/helpers/market/buyer-records';
import { NavigationService } from '@/navigation/navigation-service';
import type { Appointment } from '@/network/operations/buyer-actions';
import { SectionTitle } from './section-title';

type Props = {
  /** A translation key. */
  title: string;
  /**
   * Shown in the order given, without sorting. `inspection_id` serves as the row key, so it has to
   * be unique within the list.
   */
  data: readonly Appointment[];
};

export function UpcomingAppointments({ title, data }: Props) {
  // With no appointments the title goes too, and so does the section's bottom margin, so no gap is
  // left.
  if (data.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle>{title}</SectionTitle>
      <View style={styles.rows}>
        {data.map((appointment) => (
          <AppointmentRow key={appointment.inspection_id} appointment={appointment} />
        ))}
      </View>
    </View>
  );
}

function AppointmentRow({ appointment }: { appointment: Appointment }) {
  // Runs on each render of the row, outside any memo, so it should stay cheap.
  const data = upcomingAppointmentDataParsing(appointment);

  function open() {
    AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.APPOINTMENT_CLICKED_HOME);
    // The target screen receives the parsed object and not the raw `Appointment`, so a change to
    // what the parser returns reaches that screen as well.
    NavigationService.navigate(appScreens.appointment_view_screen, { data });
  }

  return (
    <PressArea style={styles.row} onPress={open}>
      <CustomImage avoidTransform source={data.imagePath} style={styles.photo} />
      <View style={styles.words}>
        <Text style={[styles.time, faces.bold]}>{formatAppointmentTime(data.dateTime).brief}</Text>
        <Text numberOfLines={1} style={styles.address}>
          {data.address}
        </Text>
      </View>
      <Icon source={AppIcons.CHEVRON_RIGHT} size={18} />
    </PressArea>
  );
}

const { colors, styleConstants, typography } = AppTheme;

/**
 * `words` takes the width left between photo and chevron, which is what makes a long address end
 * in an ellipsis instead of pushing the chevron out.
 */
const styles = StyleSheet.create({
  section: { marginBottom: 24 },
  rows: { gap: 15, marginHorizontal: styleConstants.universal_margin },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  photo: { width: 56, height: 39, borderRadius: 8, backgroundColor: colors.gray_100 },
  words: { flex: 1, gap: 3 },
  time: { fontSize: typography.md, lineHeight: 20 },
  address: { color: colors.gray_700, lineHeight: 18 },
});
