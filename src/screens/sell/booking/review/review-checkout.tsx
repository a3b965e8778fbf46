/*
 * Shows the booking for a last look before payment. `useCheckout` supplies the stored booking and
 * the action behind the footer button. Two cards show the time and the address, each with a button
 * that opens the screen where it is changed; the new values reach the cards through the store.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { QZButton } from '@/components/buttons/qz-button';
import { GlobalStyles } from '@/components/layout/global-styles';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { formatDate } from '@/helpers/dates';
import { NavigationService } from '@/navigation/navigation-service';
import { ContactInfoCard } from '@/widgets/contact-info-card/contact-info-card';
import { InspectionFeeBand } from '../../parts/inspection-fee-band';
import { MARGIN, SellScreen } from '../../parts/sell-screen';
import { BookingStyles } from '../section';
import { changeTime } from '../use-submit-booking';
import { useCheckout } from './use-checkout';

type CardProps = { facts: [label: string, value?: string][]; editLabel: string; onEdit: () => void };

const { colors, typography } = AppTheme;

/**
 * Naming the origin marks the visit as a change and not as a step of a first booking, as
 * `changeTime` does for the time.
 */
const changeAddress = () =>
  NavigationService.navigate(appScreens.address_selection, { originScreen: appScreens.review_and_checkout });

export function ReviewCheckoutScreen() {
  const { booking, isLoading, checkOut } = useCheckout();
  // The city falls back to an empty string because it goes into a label, which would otherwise
  // read "Area in undefined".
  const { date, selected_slot, city = '', address, parking_type } = booking;

  return (
    <SellScreen
      step="Review & checkout"
      action={null}
      footer={<QZButton title="Continue to payment" loading={isLoading} onPress={checkOut} />}
    >
      <ScrollView>
        <InspectionFeeBand height={120} />
        <View style={BookingStyles.column}>
          <EditableCard
            facts={[
              ['Day', date && formatDate(date)],
              ['Time', selected_slot?.time],
            ]}
            editLabel="Change the time"
            onEdit={changeTime}
          />
          <EditableCard
            facts={[
              [`Area in ${city}`, address],
              ['Type of Parking', parking_type],
            ]}
            editLabel="Change the address"
            onEdit={changeAddress}
          />
          <ContactInfoCard />
        </View>
      </ScrollView>
    </SellScreen>
  );
}

/**
 * A missing or empty value is shown as dashes, so the seller can see the gap before paying. Labels
 * are the keys, so they must differ within a card.
 */
function EditableCard({ facts, editLabel, onEdit }: CardProps) {
  return (
    <View style={styles.card}>
      <View style={styles.facts}>
        {facts.map(([label, value]) => (
          <View key={label}>
            <Text style={styles.label}>{label}</Text>
            <Text style={[styles.value, faces.bold]}>{value || ' --- '}</Text>
          </View>
        ))}
      </View>
      <PressArea aria-label={editLabel} hitSlop={10} onPress={onEdit} style={styles.edit}>
        <Icon avoidTransform source={AppIcons.EDIT_AD_ICON} size={16} />
      </PressArea>
    </View>
  );
}

/**
 * `outlinedCard` is spread first so that the direction and padding given here win over it. The
 * edit button is 40 by 30, and its slop of 10 on each side makes an area of 60 by 50 to press.
 */
const styles = StyleSheet.create({
  card: { ...GlobalStyles.outlinedCard, flexDirection: 'row', padding: MARGIN },
  facts: { flex: 1, gap: 12 },
  label: { color: colors.gray_700, fontSize: typography.md, lineHeight: 20 },
  value: { fontSize: typography.md, lineHeight: 22 },
  edit: {
    width: 40,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.primary_100,
  },
});
