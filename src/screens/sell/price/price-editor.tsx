/*
 * Joins a price slider and a text field that edit one and the same price, and shows one error line
 * beneath them. All the price state comes from the edited prop, so the slider and the field cannot
 * drift apart: each change goes through its slide or type function and returns as a new price. The
 * field appears when that state says so, and saving locks both inputs.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { InputFieldWithLabel } from '@/components/inputs/input-field-with-label';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import { multipleOfCloses } from '@/helpers/numbers';
import { PriceError } from '@/widgets/price-input/price-input';
import { PriceSlider } from '@/widgets/price-slider/price-slider';
import { PRICE_STEP } from '@/widgets/price-slider/rules';
import { successFeeText } from '@/widgets/success-fee/success-fee-view';
import { tooLowLine } from './rules';
import type { EditedPrice } from './use-edited-price';

type Props = {
  /**
   * The parent creates this with useEditedPrice and keeps it, so it can also submit the price or
   * set an error from outside.
   */
  edited: EditedPrice;
  title?: string;
  /**
   * Title, width, end labels and tooltip flag are not read here; they reach the slider through the
   * rest props.
   */
  width: number;
  endLabels: readonly [string, string];
  hasTooltip?: boolean;
  /**
   * The placeholder and the icon belong to the typed field, so they have no effect until that
   * field is shown.
   */
  placeholder: string;
  fieldIcon: ReactNode;
  /** The price is above the saved one, and may not be. */
  isRefusedRise: boolean;
  /** It stays as it is while it is sent. */
  isSaving: boolean;
};

const { colors, tempConstant, typography } = AppTheme;

/** The field stays this far above the keyboard, so that its error and its button show. */
export const FIELD_CLEARANCE = 140;

/** The slider, the field for a price beyond its ends, and what is wrong with the price. */
export function PriceEditor({ edited, placeholder, fieldIcon, isRefusedRise, isSaving, ...slider }: Props) {
  const { price, scale, minimumPrice, isFieldShown, isTooLow, error } = edited;
  // Comes last among the messages: a price at or below the minimum is reported first, then an
  // error held by the form, and this one when neither applies.
  const rise = isRefusedRise ? AppConstants.PRICE_INCREASE_ERROR : undefined;

  return (
    <View style={styles.editor}>
      <PriceSlider
        {...slider}
        scale={scale}
        price={price}
        disabled={isSaving}
        plainMin={multipleOfCloses(minimumPrice, PRICE_STEP)}
        onChange={edited.slide}
      />
      {isFieldShown && (
        <View style={styles.box}>
          <Text style={[styles.boxTitle, faces.medium]}>Enter ad price</Text>
          <InputFieldWithLabel
            value={price}
            editable={!isSaving}
            placeholder={placeholder}
            leftIcon={fieldIcon}
            keyboardType="number-pad"
            maxLength={10}
            inputBackgroundColor={colors.white}
            containerStyle={styles.field}
            onChangeText={edited.type}
            onFocus={edited.clearError}
          />
        </View>
      )}
      <PriceError>{isTooLow ? tooLowLine(minimumPrice) : (error ?? rise)}</PriceError>
    </View>
  );
}

/**
 * Takes the result of a fee calculation as it is: with no line, or an empty one, nothing is
 * rendered and no margin is left behind.
 */
export function FeeLine({ line }: { line?: string }) {
  return line ? <Text style={[successFeeText, styles.feeLine]}>{line}</Text> : null;
}

const styles = StyleSheet.create({
  editor: { marginBottom: 20 },
  box: {
    gap: 10,
    marginTop: 16,
    padding: 14,
    borderRadius: 12,
    backgroundColor: tempConstant.NEW_LIGHT_GRAY_BG_COLOR,
  },
  boxTitle: { fontSize: typography.md },
  field: { marginBottom: 0 },
  feeLine: { marginTop: 12 },
});
