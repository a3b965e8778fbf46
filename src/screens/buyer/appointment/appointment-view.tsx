import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { QZButton } from '@/components/buttons/qz-button';
import { ActionScreen } from '@/components/layout/action-screen';
import { GlobalStyles } from '@/components/layout/global-styles';
import { DotSeprator } from '@/components/layout/separators';
import { CustomImage, type ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { CurrencyText } from '@/components/texts/currency-text';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import type { TranslationKey } from '@/config/texts/translation-key';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { lookup } from '@/constants/lookup';
import { formatDistance } from '@/helpers/amounts';
import { formatAppointmentTime } from '@/helpers/dates';
import { logData } from '@/helpers/debug-helpers';
import { openCallDialog } from '@/helpers/device-actions';
import { formatNumber } from '@/helpers/numbers';
import type { ScreenProps } from '@/navigation/route-params';
import { openWhatsApp } from '@/platform/device/other-apps/whatsapp';
import { openCar } from './open-car';
import type { ShownAppointment } from './params';

const { colors, styleConstants, typography } = AppTheme;

const TITLES = lookup<TranslationKey>({ 1: 'inspection_appointment', 3: 'test_drive_appointment' });

const writeTo = (phone: string) =>
  openWhatsApp(phone).catch((error) => logData('WhatsApp did not open', error));

export function AppointmentView({ route }: ScreenProps<'appointment_view_screen'>) {
  const { data } = route.params;
  const translate = useTranslate();
  const { day, time } = formatAppointmentTime(data.dateTime);
  const { name, phone } = data.sales_agent ?? {};

  return (
    <ActionScreen
      title={TITLES[data.booking_id ?? '']}
      footer={
        <QZButton isDynamic type="outline" title="reschedule_cancel" onPress={() => openCallDialog()} />
      }
    >
      <CarCard car={data} onPress={() => openCar(data.car_id)} />
      <View>
        <Row icon={AppIcons.IC_CALENDER_OUTLINE} text={day} />
        <Row icon={AppIcons.CARBON_TIME_ICON} text={time} />
        <Row icon={AppIcons.IC_LOCATION_NEW} text={data.address} />
        <Row icon={AppIcons.PD_USER_ICON} text={name} caption={translate('rovendian')}>
          {!!phone && (
            <View style={styles.contacts}>
              <PressArea
                aria-label={translate('call_label')}
                hitSlop={10}
                onPress={() => openCallDialog(phone)}
              >
                <Icon avoidTransform source={AppIcons.PHONE_CIRCLE_ICON} size={36} />
              </PressArea>
              <PressArea
                aria-label={translate('dealer_whatsapp')}
                hitSlop={10}
                onPress={() => writeTo(phone)}
              >
                <Icon avoidTransform source={AppIcons.WHATSAPP_CIRCLE_ICON} size={36} />
              </PressArea>
            </View>
          )}
        </Row>
      </View>
    </ActionScreen>
  );
}

function CarCard({ car, onPress }: { car: ShownAppointment; onPress: () => void }) {
  const name = [car.make, car.model].join(' ');

  return (
    <View style={styles.card}>
      <PressArea aria-label={name} onPress={onPress}>
        <CustomImage avoidTransform source={car.imagePath} style={styles.photo} />
      </PressArea>
      <View style={styles.words}>
        <Text numberOfLines={2} style={[styles.text, faces.bold]}>
          {name}
        </Text>
        <CurrencyText amountToShow={formatNumber(car.listingPrice)} style={[styles.price, faces.bold]} />
        <View style={styles.facts}>
          <Text style={styles.caption}>{car.year}</Text>
          <DotSeprator containerStyle={styles.dot} />
          <Text style={styles.caption}>{formatDistance(car.mileage, car.mileage_unit)}</Text>
        </View>
      </View>
    </View>
  );
}

type RowProps = { icon: ImageSource; text: string | undefined; caption?: string; children?: ReactNode };

function Row({ icon, text, caption, children }: RowProps) {
  if (!text) return null;

  return (
    <View style={styles.row}>
      <Icon avoidTransform source={icon} size={22} tintColor={colors.primary_500} />
      <View style={styles.words}>
        <Text style={[styles.text, faces.medium]}>{text}</Text>
        {!!caption && <Text style={styles.caption}>{caption}</Text>}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...GlobalStyles.outlinedRow, padding: 10 },
  photo: { width: 116, height: 82, borderRadius: 8, backgroundColor: colors.gray_100 },
  words: { flex: 1, alignItems: 'flex-start', gap: 2 },
  text: { fontSize: typography.md, lineHeight: 20 },
  price: { color: colors.primary_500, fontSize: typography.lg, lineHeight: 24 },
  facts: { flexDirection: 'row', alignItems: 'center' },
  dot: { marginTop: 0, backgroundColor: colors.gray_500 },
  caption: { color: colors.gray_700, lineHeight: 18 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingVertical: 12,
    borderBottomWidth: styleConstants.border_width,
    borderBottomColor: colors.gray_200,
  },
  contacts: { flexDirection: 'row', gap: 20 },
});
