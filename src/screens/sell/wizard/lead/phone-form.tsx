/*
 * Asks for a phone number, starting from the one kept on the device. The criteria are compared
 * with the car at each render, and a car outside them changes the button's title and adds the
 * criteria's own message below it. The number lives in this component's state and is not written
 * to the car.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { InputFieldWithLabel } from '@/components/inputs/input-field-with-label';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { StaticTexts } from '@/constants/static-texts';
import { nationalDigitsOf } from '@/helpers/phone';
import type { SellCarObject } from '@/network/operations/sell';
import { readStored } from '@/network/request-values';
import { settings } from '@/platform/settings';
import { isOutsideCriteria, sellCriteria } from './rules';

const { colors, typography } = AppTheme;

/** Nothing leads here since the sign-in gate asks for the number, and its button sends nothing. */
export function PhoneForm({ car }: { car: SellCarObject }) {
  // Typed text passes through nationalDigitsOf before it is kept, whereas the stored number is put
  // in as it was read.
  const [phone, setPhone] = useState('');
  // The read is asynchronous, so the field is blank on the first render and fills when the stored
  // number arrives. The empty dependency list keeps later renders from putting it back over what
  // the seller types.
  useEffect(() => {
    void readStored(AppConstants.kUserDefaultsPhoneNumberKey).then(setPhone);
  }, []);

  const criteria = sellCriteria();
  const isOutside = isOutsideCriteria(car, criteria);
  // The left-to-right mark in front of the prefix keeps its sign and digits in order when the
  // surrounding text runs from right to left.
  const prefix = (
    <View style={styles.prefix}>
      <Icon avoidTransform source={AppIcons.IC_PHONE_RECIEVER} size={18} />
      <Text style={styles.prefixText}>{`\u200e${settings.phoneNumberPrefix}`}</Text>
    </View>
  );

  return (
    <>
      <InputFieldWithLabel
        fieldLabel="Phone"
        placeholder="Phone Number - e.g. 50 1234567"
        keyboardType="number-pad"
        value={phone}
        leftIcon={prefix}
        onChangeText={(text) => setPhone(nationalDigitsOf(text))}
      />
      <Text style={styles.note}>{StaticTexts.PHONE_INFO_TEXT}</Text>
      <QZButton title={isOutside ? 'Submit request' : 'Continue'} containerStyle={styles.button} />
      {isOutside && <Text style={styles.note}>{criteria.msg}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  prefix: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  prefixText: { fontSize: typography.md },
  note: { marginTop: 4, color: colors.gray_700, lineHeight: 18, textAlign: 'center' },
  button: { marginTop: 24, marginBottom: 10 },
});
