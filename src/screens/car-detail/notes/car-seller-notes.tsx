/*
 * Shows the seller's notes in full: the tags, if there are some, above the whole text. Both come
 * ready-made in the route's params, so nothing is joined or cut here.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { TileGrid } from '../shared/tile-grid';

const { colors, styleConstants, typography } = AppTheme;

export function CarSellerNotes({ navigation, route }: ScreenProps<'car_seller_notes'>) {
  // Without params both values are undefined, and the header with its way back is still drawn over
  // an empty page.
  const { tags, finalContent } = route.params ?? {};
  const title = useTranslation('seller_notes');

  // The tag count is turned into a boolean before it guards the grid, because React would render a
  // bare 0 and React Native fails on a number outside a text.
  return (
    <ScreenWrapper edges={['bottom']} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader whiteback title={title} onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {!!tags?.length && <TileGrid tiles={tags} />}
        <Text style={styles.text}>{finalContent}</Text>
      </ScrollView>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, paddingHorizontal: styleConstants.universal_margin, paddingVertical: 24 },
  text: { fontSize: typography.md, lineHeight: 20 },
});
