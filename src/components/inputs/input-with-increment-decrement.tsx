/*
 * Wraps `InputFieldWithLabel` into a field for digits, with two step buttons in its right slot.
 * Typed text passes through `digitsOf` before it reaches the owner. A step changes nothing here:
 * it calls the owner's handler, which is expected to send a new `value`. The error line is drawn
 * here instead of by the inner field, so that it can have its own spacing and face.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { digitsOf } from '@/helpers/numbers';
import { PressArea } from '../buttons/press-area';
import type { ImageSource } from '../pictures/custom-image';
import { Icon } from '../pictures/icon';
import { faces } from '../texts/faces';
import { useTranslation } from '../texts/use-translation';
import { FieldError } from './field-error';
import { InputFieldWithLabel, type InputFieldWithLabelProps } from './input-field-with-label';

export type InputWIthIncrementDecrementProps = InputFieldWithLabelProps & {
  incrementPressed: () => void;
  decrementPressed: () => void;
  /** Turns off the steps as well, which go on without `editable`. */
  disabled?: boolean;
};

const { colors, tempConstant, typography } = AppTheme;

/** A field for digits with a minus and a plus. The value, its steps and its bounds are the owner's. */
export const InputWIthIncrementDecrement = memo(function InputWIthIncrementDecrement({
  incrementPressed,
  decrementPressed,
  onChangeText,
  inputBackgroundColor = colors.transparent,
  errorMessage,
  errorStyle,
  disabled = false,
  ...field
}: InputWIthIncrementDecrementProps) {
  // `errorMessage` is kept from the inner field, or the text would appear twice; `aria-invalid`
  // therefore has to be passed by hand. The background goes in through `inputContainerStyle`,
  // which beats the inner grey of a locked field. `field` comes last, so with `editable={false}`
  // and no `disabled` typing is off while the steps still work.
  return (
    <View>
      <InputFieldWithLabel
        keyboardType="number-pad"
        height={48}
        aria-invalid={!!errorMessage}
        containerStyle={styles.control}
        inputContainerStyle={{ backgroundColor: inputBackgroundColor }}
        leftIconContainerStyle={styles.leftIcon}
        inputStyle={faces.medium}
        rightIcon={
          <View style={styles.steps}>
            <Step
              label="decrease_label"
              icon={AppIcons.IC_DECREMENT}
              disabled={disabled}
              onPress={decrementPressed}
            />
            <Step
              label="increase_label"
              icon={AppIcons.IC_INCREMENT}
              disabled={disabled}
              onPress={incrementPressed}
            />
          </View>
        }
        editable={!disabled}
        onChangeText={(text) => onChangeText?.(digitsOf(text))}
        {...field}
      />
      <FieldError style={[styles.error, errorStyle, faces.medium, { fontSize: typography.sm }]}>
        {errorMessage}
      </FieldError>
    </View>
  );
});

type StepProps = { label: string; icon: ImageSource; disabled: boolean; onPress: () => void };

/**
 * `press` carries `disabled` and `onPress` on to the press area. The icon has no text, so the
 * translated label is what a screen reader says.
 */
function Step({ label, icon, ...press }: StepProps) {
  return (
    <PressArea {...press} aria-label={useTranslation(label)} style={styles.step}>
      <Icon avoidTransform source={icon} size={24} tintColor={colors.primary} />
    </PressArea>
  );
}

/**
 * A step is 46 high, which fills the field's 48 less a border of 1 on each side. The negative
 * margin on `steps` takes back the outer 10 of padding of the two buttons, so their touch areas
 * grow without moving the icons inwards.
 */
const styles = StyleSheet.create({
  control: { marginBottom: 0 },
  leftIcon: { paddingEnd: 8 },
  steps: { flexDirection: 'row', marginHorizontal: -10 },
  step: { height: 46, justifyContent: 'center', paddingHorizontal: 10 },
  error: { marginTop: 6, paddingHorizontal: 18, color: tempConstant.red, lineHeight: 18 },
});
