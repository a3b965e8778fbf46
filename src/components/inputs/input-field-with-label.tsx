/*
 * Builds a field from an optional label row, a bordered box with an icon slot at either end, and
 * an error line below. The box's look comes from single props with defaults, and the remaining
 * props go on to `TextField`. The value and its checking stay with the owner, which passes in
 * `errorMessage` and may move the focus through the ref.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { faces, fontPadding } from '../texts/faces';
import { Text } from '../texts/text';
import { FieldError } from './field-error';
import { InputFieldStyles } from './input-field-styles';
import { TextField } from './text-field';

type Slot = ReactNode | (() => ReactNode);

/**
 * What a ref to the field gives: the focus can be set, but the input itself stays out of reach.
 */
export type InputFieldHandle = { setFocus(): void };

export type InputFieldWithLabelProps = Omit<TextInputProps, 'style'> & {
  ref?: Ref<InputFieldHandle>;
  /** Shown as given, with `rightComponent` at the end of its row. */
  fieldLabel?: string;
  rightComponent?: ReactNode;
  /**
   * Counts only together with `multiline`; a single-line field ignores it.
   */
  lines?: number;
  leftIcon?: Slot;
  rightIcon?: Slot;
  errorMessage?: string;
  height?: number;
  borderRadius?: number;
  inputBorderWidth?: number;
  inputContainerBorderColor?: string;
  inputBackgroundColor?: string;
  leftIconContainerStyle?: StyleProp<ViewStyle>;
  errorStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

const { colors, font_weights, tempConstant, typography } = AppTheme;
const ERROR_HEIGHT = 20;

/**
 * Calls a slot given as a function directly, so it gets no component of its own and must not use
 * hooks.
 */
const draw = (slot: Slot) => (typeof slot === 'function' ? slot() : slot);

export function InputFieldWithLabel({
  ref,
  fieldLabel,
  rightComponent,
  lines,
  leftIcon,
  rightIcon,
  errorMessage,
  height,
  borderRadius,
  inputBorderWidth,
  inputContainerBorderColor,
  inputBackgroundColor = colors.transparent,
  leftIconContainerStyle,
  errorStyle,
  inputStyle,
  inputContainerStyle,
  containerStyle,
  ...rest
}: InputFieldWithLabelProps) {
  const field = useRef<TextInputInstance>(null);
  // The handle is made once and looks up `field.current` at the call, so it needs no dependencies
  // and does nothing while no input is mounted.
  useImperativeHandle(ref, () => ({ setFocus: () => field.current?.focus() }), []);

  // Drawn before the layout because the results also decide the padding: an icon brings its own,
  // and an empty slot leaves 18 to the input.
  const [start, end] = [draw(leftIcon), draw(rightIcon)];
  // The defaults are taken with `||`, so 0 counts as not given: a height of 0 becomes 50 and a
  // border width of 0 becomes 1. A field that is not editable turns grey whatever
  // `inputBackgroundColor` says, though `inputContainerStyle` is applied later and can still cover
  // that.
  const box = {
    height: height || 50,
    borderRadius: borderRadius || 30,
    borderWidth: inputBorderWidth || 1,
    borderColor: inputContainerBorderColor || colors.gray_500,
    backgroundColor: rest.editable === false ? tempConstant.newGreyBG : inputBackgroundColor,
  };

  // The place of `rest` matters. What stands before it, such as the spoken name and
  // `aria-invalid`, can be replaced by the caller; font scaling, completion and the return key
  // stand after it and cannot.
  return (
    <View>
      {!!fieldLabel && (
        <View style={styles.labelRow}>
          <Text style={styles.label}>{fieldLabel}</Text>
          {rightComponent}
        </View>
      )}
      <View style={[styles.control, containerStyle]}>
        <View style={[styles.box, box, inputContainerStyle]}>
          {!!start && (
            <View style={[InputFieldStyles.inputLeftIconContainerStyle, leftIconContainerStyle]}>
              {start}
            </View>
          )}
          <TextField
            ref={field}
            aria-label={fieldLabel || rest.placeholder}
            aria-invalid={!!errorMessage}
            numberOfLines={rest.multiline ? lines : undefined}
            style={[
              styles.field,
              { paddingStart: start ? 0 : 18, paddingEnd: end ? 0 : 18 },
              { marginBottom: fontPadding() },
              rest.multiline && styles.manyLines,
              inputStyle,
            ]}
            {...rest}
            allowFontScaling={false}
            autoComplete="off"
            returnKeyType="done"
          />
          {!!end && <View style={styles.endIcon}>{end}</View>}
        </View>
        <FieldError style={[styles.error, errorStyle, faces.regular, { fontSize: typography.sm }]}>
          {errorMessage}
        </FieldError>
      </View>
    </View>
  );
}

/**
 * `manyLines` starts the text at the top, where a tall field is read from, instead of in the
 * middle.
 */
const styles = StyleSheet.create({
  labelRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 15 },
  label: { flexShrink: 1, fontSize: typography.lg, fontWeight: font_weights.fw_600 },
  control: { marginBottom: 10 },
  box: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1, alignSelf: 'stretch' },
  manyLines: { paddingVertical: 12, textAlignVertical: 'top' },
  endIcon: { paddingStart: 10, paddingEnd: 15 },
  error: { paddingHorizontal: 18, color: tempConstant.red, lineHeight: ERROR_HEIGHT },
});
