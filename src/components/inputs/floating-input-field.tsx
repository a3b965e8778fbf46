/*
 * Draws a rounded text field whose label rests inside it and moves up to the border once there is
 * something to make room for. The value belongs to the owner: typed text is first converted by
 * `readTyped`, then handed to `onChange`, and shows when it comes back as `value`. Two kinds of
 * focus work side by side, the owner's `focused` and the field's own `hasCaret`. An error swaps
 * the label's text and the border.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { isRTL } from '@/config/language';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { hasOwnCode, nationalDigitsOf } from '@/helpers/phone';
import { system } from '@/platform/device/system';
import { settings } from '@/platform/settings';
import { animateNextLayout } from '../motion';
import { Icon } from '../pictures/icon';
import { Text } from '../texts/text';
import { useTranslation } from '../texts/use-translation';
import { FloatingLabel } from './floating-label';
import { applyMask } from './input-mask';
import { TextField } from './text-field';

export type FloatingInputFieldProps = Omit<
  TextInputProps,
  'onChange' | 'onChangeText' | 'onEndEditing' | 'style'
> & {
  label?: string;
  /** Takes the label's place while `error` holds. */
  errorText?: string;
  isDynamic?: boolean;
  error?: boolean;
  /** Shows the invalid mark while `error` holds. */
  rightComponent?: boolean;
  leftComponent?: ReactNode;
  /** Shows the edition's calling code before the digits, unless they have their own. */
  phoneNumberInput?: boolean;
  /** The owner's say: it gives the focused look, and the keyboard when it turns true. */
  focused?: boolean;
  /** Only digits are taken, laid out like the mask's. */
  mask?: string;
  /** What the field makes of a typed or pasted text, where its kind does not say it. */
  read?: (text: string) => string;
  /**
   * Receives the text after `readTyped`, not what was typed.
   */
  onChange?: (text: string) => void;
  onEndEditing?: (event: { nativeEvent: { text: string } }) => void;
  parentContainerStyles?: StyleProp<ViewStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  labelStyles?: StyleProp<TextStyle>;
  inputStyles?: StyleProp<TextStyle>;
};

const { colors, fonts, styleConstants, tempConstant, typography } = AppTheme;
/**
 * Also handed to `FloatingLabel`, which works out its resting place from it, so the box and the
 * label have to share this number.
 */
const HEIGHT = 48;

export function FloatingInputField({
  label = '',
  errorText,
  isDynamic = false,
  value = '',
  placeholder,
  error = false,
  rightComponent,
  leftComponent,
  phoneNumberInput: isPhone = false,
  focused = false,
  mask,
  read,
  onChange,
  onFocus,
  onBlur,
  onEndEditing,
  parentContainerStyles,
  containerStyles,
  labelStyles,
  inputStyles,
  ...rest
}: FloatingInputFieldProps) {
  const field = useRef<TextInputInstance>(null);
  // Follows the real focus events, while `focused` is what the owner says. The user can tap into
  // the field without the owner setting `focused`, and the label must rise then too.
  const [hasCaret, setHasCaret] = useState(false);
  // The error text takes the label's place here, before the name is given to the input, so a
  // screen reader hears it as the field's name as well.
  const labelText = useTranslation(error ? errorText : label, isDynamic);

  // Works in one direction: when `focused` turns false, the look changes but the field keeps the
  // keyboard.
  useEffect(() => {
    if (focused) field.current?.focus();
  }, [focused]);

  // The first rule that applies wins: `read`, then the phone number, then the mask. With the mask
  // "99/99", "12" stays "12" and "123" becomes "12/3", because the mask's separator is added only
  // when another digit follows it.
  function readTyped(text: string) {
    if (read) return read(text);
    if (isPhone) return nationalDigitsOf(text);
    return mask ? applyMask(text, mask) : text;
  }

  // Decided anew from each value, so the edition's code disappears as soon as the number brings
  // its own.
  const showsCode = isPhone && !hasOwnCode(value);
  // A phone field is raised from the start, since the calling code would otherwise lie under the
  // resting label.
  const isRaised = isPhone || focused || hasCaret || value !== '';
  // A resting label takes up the place of the placeholder, so the hint waits until the label has
  // risen, or shows at once when there is no label. A phone field drops it while `focused` holds.
  const showsHint = (isRaised || !labelText) && !(isPhone && focused);
  const labelColor = hasCaret || (focused && !error) ? colors.primary_500 : colors.gray_700;
  const ownLeft = isRTL() ? null : leftComponent;

  // While `error` holds, the red border replaces both the focused border and `containerStyles`.
  // `rest` is spread last on the input, so a caller can override defaults such as
  // `autoCapitalize`, but not the handlers, which were taken out of it above.
  return (
    <View style={[styles.wrapper, parentContainerStyles]}>
      <View
        style={[
          styles.box,
          // A phone number reads left to right, so in Arabic the row undoes the layout's mirroring.
          { flexDirection: isRTL() ? 'row-reverse' : 'row' },
          error ? styles.invalid : [focused && styles.focused, containerStyles],
        ]}
      >
        {showsCode ? <CallingCode isFocused={focused} /> : ownLeft}
        <TextField
          ref={field}
          aria-label={labelText}
          aria-invalid={error}
          autoCapitalize="words"
          value={value}
          placeholder={showsHint ? placeholder : ''}
          style={[
            styles.field,
            showsCode ? styles.afterCode : styles.words,
            isPhone && styles.number,
            inputStyles,
          ]}
          onChangeText={(text) => onChange?.(readTyped(text))}
          onFocus={(event) => {
            animateNextLayout();
            setHasCaret(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            // The text reported in the browser is the `value` of the last render, so it is what
            // the owner accepted rather than the raw input. `onEndEditing` runs before `onBlur`
            // there.
            setHasCaret(false);
            // The browser reports no end of editing of its own.
            if (system.isBrowser) onEndEditing?.({ nativeEvent: { text: value } });
            onBlur?.(event);
          }}
          onEndEditing={onEndEditing}
          {...rest}
        />
        {error && rightComponent && (
          <Icon avoidTransform source={AppIcons.IC_CHECK_INVALID} size={20} style={styles.invalidMark} />
        )}
      </View>
      {!!labelText && (
        <FloatingLabel
          text={labelText}
          isRaised={isRaised}
          fieldHeight={HEIGHT}
          style={[{ color: labelColor }, labelStyles]}
        />
      )}
    </View>
  );
}

/**
 * Takes its colour from the owner's `focused`, not from the caret.
 */
function CallingCode({ isFocused }: { isFocused: boolean }) {
  return (
    <Text style={[styles.code, isFocused && { color: colors.primary_500 }]}>
      {settings.phoneNumberPrefix}
    </Text>
  );
}

/**
 * `field` stretches to the height of the box, so a tap above or below the text still lands in the
 * input. `number` fixes the text to the left, in keeping with the row that is turned back for
 * Arabic.
 */
const styles = StyleSheet.create({
  wrapper: { marginBottom: 24 },
  box: {
    height: HEIGHT,
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: 25,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_500,
  },
  focused: { borderColor: colors.primary_500 },
  invalid: { borderColor: tempConstant.red },
  code: { marginHorizontal: 10, fontFamily: fonts.font_family, fontSize: typography.md },
  field: { flex: 1, alignSelf: 'stretch' },
  afterCode: { paddingHorizontal: 2 },
  words: { paddingHorizontal: 10 },
  number: { fontFamily: fonts.font_family, textAlign: 'left' },
  invalidMark: { marginHorizontal: 3 },
});
