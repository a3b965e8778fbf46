/*
 * Hosts the wizard's closing form, choosing between phone number and price by the screen param;
 * anything but "sellLead1" gives the price form. The car from the params is shared with the chosen
 * form, which changes it in place.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import type { ScreenProps } from '@/navigation/route-params';
import { MARGIN } from '../parts/sell-screen';
import { PhoneForm } from './lead/phone-form';
import { PriceForm } from './price/price-form';
import { WizardScreen } from './wizard-screen';

/** Room for the field's error and the button under it. */
const FIELD_CLEARANCE = 130;

/** The wizard's last step, from which the lead is sent. */
export function SellFlowPhase2({ route }: ScreenProps<'sell_flow2'>) {
  // State keeps one object for the life of the screen. Without it, a missing car would become a
  // new empty object at each render and make the price form request its estimate again.
  const [car] = useState(route.params?.sellCarObj ?? {});
  const asksPhone = route.params?.screen === 'sellLead1';

  return (
    <WizardScreen
      step={asksPhone ? 'Enter phone number' : 'Enter price & mileage'}
      progress={asksPhone ? 100 : 87.5}
      carTitle={car.make ? `${car.make} ${car.model} ${car.year} in ${car.city}` : ''}
    >
      <KeyboardAwareScrollView
        bottomOffset={FIELD_CLEARANCE}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.column}
      >
        {asksPhone ? <PhoneForm car={car} /> : <PriceForm car={car} />}
      </KeyboardAwareScrollView>
    </WizardScreen>
  );
}

/**
 * Growing to the full height is what lets the form's button sit at the bottom of a tall screen.
 */
const styles = StyleSheet.create({ column: { flexGrow: 1, padding: MARGIN, paddingTop: 28 } });
