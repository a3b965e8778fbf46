/*
 * Shows the arrangements for a test drive in one of two forms. DateCard repeats the chosen slot
 * and offers a button back to the choice; ArrangementLines tells where the car can be driven and
 * that the time is settled by phone. Both only display: the slot and the addresses come in as
 * props, while the buyer's number and sign-in state are read from the store and the authentication
 * manager.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { GlobalStyles } from '@/components/layout/global-styles';
import type { ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { formatAppointmentTime } from '@/helpers/dates';
import { withOwnCommas } from '@/helpers/text';
import { settings } from '@/platform/settings';
import { useAppSelector } from '@/store/hooks';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import type { BookingData } from '../params';
import type { Address } from '../slots/rules';

const { colors, styleConstants, typography } = AppTheme;

/** The slot that was chosen, with the way back to the choice. */
export function DateCard({ bookingData, onEdit }: { bookingData: BookingData; onEdit: () => void }) {
  const translate = useTranslate();
  const { booking_date, booking_time } = bookingData;
  // Left-to-right languages get weekday and date, so a Wednesday, 5 March, reads 'Wed (Mar 05)';
  // right-to-left ones take the day's text from formatAppointmentTime.
  const day = isRTL() ? formatAppointmentTime(booking_date).day : dayjs(booking_date).format('ddd (MMM DD)');

  // hitSlop adds 6 points on each side, so the 36-point edit button answers to touches in an area
  // of 48 by 48.
  return (
    <View style={styles.card}>
      <View style={styles.facts}>
        <Fact label={translate('area_label')} value={withOwnCommas(bookingData.area)} />
        <Fact label={translate('availibility_label')} value={`${day} - ${booking_time}`} />
      </View>
      <PressArea aria-label={translate('edit_ad')} hitSlop={6} onPress={onEdit} style={styles.edit}>
        <Icon avoidTransform source={AppIcons.EDIT_AD_ICON} size={18} />
      </PressArea>
    </View>
  );
}

/**
 * The value is cut to one line, so a long area name does not make the card taller.
 */
function Fact({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.fact}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={1} style={[styles.text, faces.medium]}>
        {value}
      </Text>
    </View>
  );
}

/** Where the drive takes place and how its time is agreed, when there is no slot to choose. */
export function ArrangementLines({ addresses }: { addresses: Address[] | undefined }) {
  const translate = useTranslate();
  const { phone } = useAppSelector((state) => state.authReducer).authUserObject;
  // At most two addresses are named. Without any, first is undefined and the location line is left
  // out, while the contact line still shows. A second address in the same area as the first is
  // dropped, even if its city differs, and the sentence then ends with a full stop.
  const [first, second] = addresses ?? [];
  // The prefix loses its plus here so that the plus can be set on either side below: '+971' and
  // '5012' give '9715012'. In right-to-left text a plus written last is drawn to the left of the
  // digits, so there it goes at the end.
  const digits = settings.phoneNumberPrefix.replace('+', '') + phone;

  return (
    <View style={styles.lines}>
      {first && (
        <Line icon={AppIcons.LOCATION_ICON}>
          {translate('simplified_test_drive_availability_area_content_1')}
          <Bold>{withOwnCommas(`${first.area}, ${first.city}`)}</Bold>
          {second && second.area !== first.area ? (
            <>
              {` ${translate('or')} `}
              <Bold>{withOwnCommas(`${second.area}, ${second.city}`)}</Bold>
              {translate('simplified_test_drive_availability_area_content_2')}
            </>
          ) : (
            '.'
          )}
        </Line>
      )}
      <Line icon={AppIcons.PD_CALL_ICON}>
        {AuthenticationManager.sharedInstance.isUserLoggedIn() ? (
          <>
            {translate('simplified_test_drive_contact_content_1')}
            <Bold>{isRTL() ? `${digits}+` : `+${digits}`}</Bold>
            {translate('simplified_test_drive_contact_content_2')}
          </>
        ) : (
          translate('call_for_exact_timing')
        )}
      </Line>
    </View>
  );
}

function Line({ icon, children }: { icon: ImageSource; children: ReactNode }) {
  return (
    <View style={styles.line}>
      <Icon avoidTransform source={icon} size={20} tintColor={colors.primary_500} />
      <Text style={[styles.text, styles.sentence]}>{children}</Text>
    </View>
  );
}

/**
 * Nested in the Text of Line, this flows inline, so the bold words wrap along with the sentence
 * around them.
 */
function Bold({ children }: { children: string }) {
  return <Text style={[styles.text, faces.bold]}>{children}</Text>;
}

const styles = StyleSheet.create({
  card: { ...GlobalStyles.outlinedRow, padding: styleConstants.universal_padding },
  facts: { flex: 1, gap: 12 },
  fact: { alignItems: 'flex-start', gap: 2 },
  label: { color: colors.gray_700, lineHeight: 16 },
  text: { fontSize: typography.md, lineHeight: 21 },
  edit: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: colors.primary_100,
  },
  lines: {
    gap: 12,
    padding: styleConstants.universal_padding,
    borderRadius: 12,
    backgroundColor: colors.primary_100,
  },
  line: { flexDirection: 'row', gap: 10 },
  sentence: { flex: 1 },
});
