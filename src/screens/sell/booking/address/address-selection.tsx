/*
 * Lets the seller pick the area and the type of parking for a booking, and save them. The hook
 * owns the place and its changes; the screen only draws it and passes presses on. Choosing an area
 * or a parking type alters the place that comes back from the hook, and with it the texts, the
 * marked choice and the warning.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Choice } from '@/components/buttons/choice';
import { PressArea } from '@/components/buttons/press-area';
import { QZButton } from '@/components/buttons/qz-button';
import { GlobalStyles } from '@/components/layout/global-styles';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { chosenText } from '../../parts/chosen-text';
import { MARGIN, SellScreen } from '../../parts/sell-screen';
import { PARKING_TYPES } from '../rules';
import { BookingStyles, SectionTitle } from '../section';
import { useAddress } from './use-address';

const { colors, typography } = AppTheme;

export function AddressSelection({ route }: ScreenProps<'address_selection'>) {
  // Reduces the route's originScreen to a yes or no; a route without params counts as no.
  const { city, place, isLoading, chooseArea, chooseParking, save } = useAddress(
    !!route.params?.originScreen,
  );
  // An empty address stands for none chosen: it shows the placeholder in its own colour and keeps
  // the save button disabled.
  const { address, parking_type } = place;

  // The address alone enables saving; a parking type is not asked for here. The warning depends on
  // the exact text of the type, so renaming 'Indoors' in the list of types without changing it
  // here would make the warning vanish.
  return (
    <SellScreen
      step="Confirm Address"
      footer={<QZButton title="Save" disabled={!address} loading={isLoading} onPress={save} />}
    >
      <ScrollView contentContainerStyle={BookingStyles.column}>
        <SectionTitle>{`Select area in ${city}`}</SectionTitle>
        <PressArea onPress={chooseArea} style={styles.area}>
          <Icon avoidTransform source={AppIcons.IC_LOCATION_NEW} size={20} />
          <Text numberOfLines={1} style={[styles.text, !address && styles.placeholder]}>
            {address || 'Select area'}
          </Text>
        </PressArea>

        <SectionTitle>Type of parking</SectionTitle>
        <View role="radiogroup" style={styles.row}>
          {PARKING_TYPES.map((type) => (
            <Choice
              key={type}
              isChosen={type === parking_type}
              onPress={() => chooseParking(type)}
              style={[BookingStyles.pill, GlobalStyles.flex1]}
            >
              <Text style={[styles.text, chosenText(type === parking_type)]}>{type}</Text>
            </Choice>
          ))}
        </View>
        {parking_type === 'Indoors' && (
          <View style={styles.row}>
            <Icon avoidTransform source={AppIcons.IC_WARNING_FILLED} size={28} />
            <Text role="alert" style={styles.warning}>
              Make sure you park the car outside before the inspection time
            </Text>
          </View>
        )}
      </ScrollView>
    </SellScreen>
  );
}

/**
 * The shared outline is spread first, so the keys after it win. A radius of 25 is half the height
 * of 50 and rounds the ends fully. Both text styles can shrink, so that a long address is cut to
 * its one line and the warning wraps beside its icon, where they would otherwise run out of the
 * row.
 */
const styles = StyleSheet.create({
  area: {
    ...GlobalStyles.outlinedRow,
    height: 50,
    marginBottom: 12,
    paddingHorizontal: MARGIN,
    borderRadius: 25,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flexShrink: 1, fontSize: typography.md },
  placeholder: { color: colors.gray_700 },
  warning: { flexShrink: 1, fontSize: 13, lineHeight: 19 },
});
