/*
 * Lists a car's photos in one column, with a row for the 3D view where the rules place it. The
 * route's params bring the photo names and what is needed to build their addresses, while
 * `useImageList` supplies the list's ref and the handlers for taps and size changes.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { useInsets } from '@/components/layout/use-insets';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { getPhotoUrl, is3DTile } from '../rules';
import { getRowLayout, PhotoRow, ThreeDRow, TOP_MARGIN } from './rows';
import { useImageList } from './use-image-list';

/** All photos of a car, one under the other. */
export function AdImageListing(props: ScreenProps<'image_list_modal'>) {
  const { data = [], cdn, dimensions, cappasityLink } = props.route.params ?? {};
  const page = useImageList(props);
  const translate = useTranslate();
  const insets = useInsets();

  // The 3D row is picked out first, as it has its own tap and no label. Photo labels count rows
  // from one, so row 0 of 12 reads 1/12, and a 3D row is part of that count.
  function drawRow(name: string, row: number) {
    const url = getPhotoUrl(name, { cdn, dimensions });
    if (is3DTile(row, cappasityLink)) return <ThreeDRow url={url} onPress={page.open3DView} />;

    const label = `${translate('photo')} ${row + 1}/${data.length}`;
    return <PhotoRow url={url} label={label} onPress={() => page.onMainImageClick(row)} />;
  }

  // `getItemLayout` lets the list jump to a row that it hasn't drawn yet, so the layout given must
  // match the real row heights. Row numbers serve as keys, so a photo name that occurs twice
  // causes no clash.
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader whiteback title={translate('photos')} onBackPress={props.navigation.goBack} />
      <FlatList
        ref={page.list}
        data={data}
        keyExtractor={(_, row) => String(row)}
        renderItem={({ item, index }) => drawRow(item, index)}
        getItemLayout={(_, row) => getRowLayout(row)}
        initialNumToRender={4}
        windowSize={5}
        showsVerticalScrollIndicator={false}
        onContentSizeChange={page.onContentSizeChange}
        contentContainerStyle={{ paddingTop: TOP_MARGIN, paddingBottom: insets.bottom }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppTheme.colors.white } });
