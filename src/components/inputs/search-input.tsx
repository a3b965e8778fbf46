import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { system } from '@/platform/device/system';
import { PressArea } from '../buttons/press-area';
import { GlobalStyles } from '../layout/global-styles';
import { Icon } from '../pictures/icon';
import { TextField } from './text-field';

export type SearchInputHandle = { requestFocus(): void };

export type SearchInputProps = TextInputProps & {
  ref?: Ref<SearchInputHandle>;
  /** Takes the place of the magnifier. */
  leftIcon?: ReactNode;
  /** Empties the field. It shows while there is a text. */
  clearIcon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  /** True takes the padding at the text's end away. */
  paddingEnd?: boolean;
};

const { colors } = AppTheme;

/** White on a dark header. With `editable` false it only shows the text, and presses go to what holds it. */
export function SearchInput({
  ref,
  leftIcon,
  clearIcon,
  containerStyle,
  innerContainerStyle,
  paddingEnd,
  pointerEvents,
  style,
  ...rest
}: SearchInputProps) {
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => ({ requestFocus: () => field.current?.focus() }), []);
  const translate = useTranslate();
  const isReadOnly = rest.editable === false;

  function clear() {
    rest.onChangeText?.('');
    // In the browser the cross has taken the focus.
    if (system.isBrowser) field.current?.focus();
  }

  return (
    <View style={[styles.container, containerStyle]}>
      <View style={[GlobalStyles.searchBarContainer, styles.row, innerContainerStyle]}>
        {leftIcon ?? (
          <Icon avoidTransform source={AppIcons.SEARCH_TAB_ICON} size={20} tintColor={colors.white} />
        )}
        <TextField
          ref={field}
          role="searchbox"
          aria-label={rest.placeholder}
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          autoFocus={!isReadOnly}
          placeholderTextColor={colors.white_70}
          returnKeyType="search"
          tabIndex={isReadOnly ? -1 : undefined}
          style={[
            styles.field,
            {
              paddingEnd: paddingEnd ? 0 : 10,
              pointerEvents: pointerEvents ?? (isReadOnly ? 'none' : 'auto'),
            },
            style,
          ]}
          {...rest}
        />
        {clearIcon && !!rest.value && (
          <PressArea aria-label={translate('clear_search_text')} hitSlop={15} onPress={clear}>
            {clearIcon}
          </PressArea>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%', justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    borderRadius: 24,
    backgroundColor: colors.white_200,
  },
  field: { flex: 1, alignSelf: 'stretch', paddingStart: 10, color: colors.white },
});
