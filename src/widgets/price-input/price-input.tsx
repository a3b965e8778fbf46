/*
 * Offers a controlled field for typing a price, and the error text that goes with it. Typed text
 * passes through `typedAmount`, and only an accepted result reaches `onChange` as a string. The
 * field shows `value` alone, so the owner has to store what it receives or the typing does not
 * last. Checking the price against limits is left to the owner, who passes any message to
 * `PriceError`.
 */
import { StyleSheet, View } from 'react-native';
import { FieldError } from '@/components/inputs/field-error';
import { FloatingLabel } from '@/components/inputs/floating-label';
import { InputFieldWithLabel } from '@/components/inputs/input-field-with-label';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import type { TranslationKey } from '@/config/texts/translation-key';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { typedAmount } from '@/helpers/numbers';
import { getCurrency } from '@/helpers/units';
import type { Numeric } from '@/network/wire';

type PriceInputProps = {
  value: Numeric;
  onChange: (digits: string) => void;
  onBlur?: () => void;
  /** For another price than the advertising price. It is the placeholder too. */
  labelKey?: TranslationKey;
};

const { colors, tempConstant, typography } = AppTheme;
/**
 * Shared by the input and its floating label, which is told the field's height and has to get the
 * same one.
 */
const HEIGHT = 50;
/**
 * Counts the characters of the text in the field, not the size of the price.
 */
const MAX_LENGTH = 10;

/** The advertising price, typed. Anything but digits leaves the field as it is. */
export function PriceInput({ value, onChange, onBlur, labelKey }: PriceInputProps) {
  const translate = useTranslate();
  // Both the floating label and the spoken one. Without a `labelKey` the placeholder has a wording
  // of its own.
  const label = translate(labelKey ?? 'enter_ad_price');

  function onChangeText(text: string) {
    // Tested against `undefined` and not for truthiness, so that an empty string would still be
    // passed on and the field could be cleared.
    const digits = typedAmount(text);
    if (digits !== undefined) onChange(digits);
  }

  return (
    <View style={styles.field}>
      <InputFieldWithLabel
        aria-label={label}
        placeholder={translate(labelKey ?? 'enter_advertising_price')}
        keyboardType="number-pad"
        maxLength={MAX_LENGTH}
        height={HEIGHT}
        value={String(value)}
        leftIcon={<Icon source={AppIcons.SELL_TAB_ICON} size={20} />}
        rightIcon={<Text style={styles.hint}>{translate(getCurrency())}</Text>}
        containerStyle={styles.control}
        onChangeText={onChangeText}
        onBlur={onBlur}
      />
      <FloatingLabel isRaised text={label} fieldHeight={HEIGHT} style={styles.hint} />
    </View>
  );
}

/** Why a price will not do. Shown as given; nothing without a text. */
export function PriceError({ children }: { children?: string | false }) {
  return <FieldError style={styles.error}>{children}</FieldError>;
}

const styles = StyleSheet.create({
  field: { marginTop: 22 },
  control: { marginBottom: 0 },
  hint: { color: colors.gray_700 },
  error: { marginTop: 10, color: tempConstant.red, fontSize: typography.sm, lineHeight: 18 },
});
