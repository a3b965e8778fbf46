import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { isRTL } from '@/config/language';
import { AppTheme } from '@/constants/app-theme';
import { setFontFamilyStyles } from '@/helpers/fonts';
import { userActs } from '@/platform/device/user-acts';
import { notePress } from '../buttons/double-tap';
import { GlobalStyles } from '../layout/global-styles';

export type TextFieldProps = TextInputProps & { ref?: Ref<TextInputInstance> };

const { colors } = AppTheme;

/** The bare input in the app's face. Unlike a `Text`, its "left" and "right" are never mirrored. */
export function TextField({ style, onSubmitEditing, ...rest }: TextFieldProps) {
  const textAlign = isRTL() ? 'right' : 'left';
  return (
    <TextInput
      allowFontScaling={false}
      placeholderTextColor={colors.gray_600}
      underlineColorAndroid={colors.transparent}
      onTouchEnd={notePress}
      onSubmitEditing={(event) => {
        userActs.note();
        onSubmitEditing?.(event);
      }}
      style={[
        styles.field,
        GlobalStyles.inputStyle,
        { textAlign },
        setFontFamilyStyles(StyleSheet.flatten(style) ?? {}),
      ]}
      {...rest}
    />
  );
}

// The caret shows the focus; the browser's ring would cut a square into a rounded field.
const styles = StyleSheet.create({
  field: { minWidth: 0, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
