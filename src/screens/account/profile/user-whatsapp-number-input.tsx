/*
 * Shows a checkbox for using the same number on WhatsApp, then the fields passed as children, and
 * a field for another number while the box is not ticked. Both the tick and the number belong to
 * the parent, so hiding the field does not by itself clear what was entered.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { FloatingInputField, type FloatingInputFieldProps } from '@/components/inputs/floating-input-field';
import { animateNextLayout } from '@/components/motion';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { messagingDigitsOf } from '@/helpers/phone';
import { MOBILE_NUMBER_FIELD } from '../mobile-number-field';

/**
 * The picked props are gathered by the rest parameter and spread onto the number field as they
 * are, so a prop added here reaches it without further wiring.
 */
type UserWhatsappNumberInputProps = Pick<
  FloatingInputFieldProps,
  'value' | 'error' | 'onChange' | 'onEndEditing' | 'returnKeyType' | 'onSubmitEditing'
> & {
  toggleWhatsappOption: boolean;
  setWhatsAppToggle(isTicked: boolean): void;
  /** The fields between the option and the number. */
  children: ReactNode;
};

export function UserWhatsappNumberInput({
  toggleWhatsappOption: isTicked,
  setWhatsAppToggle,
  children,
  ...field
}: UserWhatsappNumberInputProps) {
  function toggle() {
    // Has to come before the state change, because it is the layout after that change, with the
    // number field added or removed, that is to be animated.
    animateNextLayout();
    setWhatsAppToggle(!isTicked);
  }

  return (
    <>
      <PressArea role="checkbox" aria-checked={isTicked} onPress={toggle} style={styles.option}>
        <Icon avoidTransform source={isTicked ? AppIcons.IC_CHECKED : AppIcons.IC_UNCHECKED} size={22} />
        <Text isDynamic style={styles.label}>
          use_whatsapp_on_same_number
        </Text>
      </PressArea>
      {children}
      {!isTicked && (
        <FloatingInputField
          {...MOBILE_NUMBER_FIELD}
          {...field}
          isDynamic
          label="alternative_label_1"
          read={messagingDigitsOf}
          errorText="invalid_phone"
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  option: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 20 },
  label: { flex: 1, fontSize: AppTheme.typography.md },
});
