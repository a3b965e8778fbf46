import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ButtonWithImage } from '@/components/buttons/button-with-image';
import { PressArea } from '@/components/buttons/press-area';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { SearchInput, type SearchInputProps } from '@/components/inputs/search-input';
import { VerticalDivider } from '@/components/layout/dividers';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { ImageBackground } from '@/components/pictures/image-background';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { isSubmittable, type SuggestionRow } from './rules';

type SuggestionScreenProps = Pick<SearchInputProps, 'ref' | 'autoFocus'> & {
  searchValue: string;
  rows: readonly SuggestionRow[];
  indentsModels?: boolean;
  hasClearButton?: boolean;
  onChangeText: (text: string) => void;
  onItemSelection: (row: SuggestionRow) => void;
  onSearchBarSubmitted: () => void;
  onSearchBarCanceled: () => void;
};

/** A search field over its suggestions: the layout of the search screen and of the filter form's picker. */
export function SuggestionScreen({
  ref,
  autoFocus = true,
  searchValue,
  rows,
  indentsModels = false,
  hasClearButton = false,
  onChangeText,
  onItemSelection,
  onSearchBarSubmitted,
  onSearchBarCanceled,
}: SuggestionScreenProps) {
  const translate = useTranslate();
  const insets = useInsets();
  const list = useRef<FlashListRef<SuggestionRow>>(null);
  useEffect(() => Keyboard.dismiss, []);

  function changeText(text: string) {
    list.current?.scrollToTop();
    onChangeText(text);
  }

  const backArrow = (
    <PressArea aria-label={translate('go_back')} hitSlop={15} onPress={onSearchBarCanceled}>
      <Icon source={AppIcons.WHITE_ARROW_LEFT_ICON} size={24} />
    </PressArea>
  );
  const cross = hasClearButton && searchValue !== '' && (
    <ButtonWithImage
      source={AppIcons.IC_WHITE_CROSS}
      accessibilityLabel={translate('clear_search_text')}
      hitSlop={15}
      resizeMode="contain"
      imageStyle={styles.cross}
      onPress={() => changeText('')}
    />
  );

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <ImageBackground
        source={AppImages.HEADER_BG}
        resizeMode="stretch"
        style={[styles.header, { paddingTop: Math.max(insets.top, 48) }]}
      >
        <SearchInput
          ref={ref}
          autoFocus={autoFocus}
          value={searchValue}
          placeholder={translate('make_model_search_place_label')}
          leftIcon={backArrow}
          rightIcon={cross}
          onChangeText={changeText}
          onSubmitEditing={isSubmittable(searchValue) ? onSearchBarSubmitted : undefined}
        />
      </ImageBackground>
      <FlashList
        ref={list}
        data={rows}
        keyExtractor={(row) => row.objectID}
        renderItem={({ item }) => (
          <Suggestion row={item} isIndented={indentsModels && item.isSpaced} onPress={onItemSelection} />
        )}
        ItemSeparatorComponent={VerticalDivider}
        keyboardShouldPersistTaps="handled"
        onScrollBeginDrag={Keyboard.dismiss}
        maintainVisibleContentPosition={{ disabled: true }}
        contentContainerStyle={{ paddingBottom: insets.bottom }}
      />
    </View>
  );
}

type SuggestionProps = { row: SuggestionRow; isIndented: boolean; onPress: (row: SuggestionRow) => void };

function Suggestion({ row, isIndented, onPress }: SuggestionProps) {
  return (
    <PressArea onPress={() => onPress(row)} style={styles.row}>
      <Icon avoidTransform source={AppIcons.SEARCH_ICON} size={16} />
      <Text
        numberOfLines={1}
        style={[styles.text, !row.isSpaced && faces.bold, isIndented && styles.indented]}
      >
        {row.text}
      </Text>
    </PressArea>
  );
}

const { colors, styleConstants, typography } = AppTheme;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  header: {
    paddingHorizontal: styleConstants.universal_padding,
    paddingBottom: 16,
    backgroundColor: colors.primary,
  },
  cross: { width: 18, height: 18 },
  row: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 20 },
  text: { flex: 1, fontSize: typography.md },
  indented: { marginStart: 8 },
});
