/*
 * Draws an amount and its currency as two texts nested in one, so they flow as a single text. The
 * region in the store picks the currency's translation key, and `inReadingOrder` then decides
 * which part comes first.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { inReadingOrder, NO_BREAK_SPACE } from '@/helpers/amounts';
import { currencyBasedOnCountry } from '@/helpers/units';
import { useAppSelector } from '@/store/hooks';
import { Text } from './text';
import { useTranslation } from './use-translation';

export type CurrencyTextProps = {
  /** Already formatted. */
  amountToShow: string | number;
  style?: StyleProp<TextStyle>;
  amountTextStyles?: StyleProp<TextStyle>;
  currencyTagTextStyles?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<TextStyle>;
};

export function CurrencyText({
  amountToShow,
  style,
  amountTextStyles,
  currencyTagTextStyles,
  containerStyle,
}: CurrencyTextProps) {
  const region = useAppSelector((state) => state.buyerProps.region);
  const amount = { text: amountToShow, style: [style, amountTextStyles] };
  const currency = {
    text: useTranslation(currencyBasedOnCountry(region)),
    style: [style, currencyTagTextStyles],
  };
  // Each part carries its own styles through the swap. The no-break space follows whichever comes
  // first and keeps a line break from parting them.
  const [first, second] = inReadingOrder(amount, currency);

  return (
    <Text style={containerStyle}>
      <Text style={first.style}>{`${first.text}${NO_BREAK_SPACE}`}</Text>
      <Text style={second.style}>{second.text}</Text>
    </Text>
  );
}
