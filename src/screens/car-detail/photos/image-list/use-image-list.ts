/*
 * Keeps an image list, the photo browser opened from it and the screen that opened it at the same
 * photo. The current row lives in a ref: a change made in the browser redraws nothing, and the
 * list scrolls to it when focus returns. Each change also goes to the callback from the params.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/route-params';
import { back } from '@/platform/device/back';
import { getFullPhotoUrl, getPhotoUrl } from '../rules';
import { getRowLayout } from './rows';

export function useImageList({ navigation, route: { params = {} } }: ScreenProps<'image_list_modal'>) {
  const { data = [], cdn, dimensions, source, inspectionID, cappasityLink, onSwiperImageChange } = params;
  const list = useRef<FlatList<string>>(null);
  const position = useRef(params.index ?? 0);
  const isLaidOut = useRef(false);

  const scrollToPosition = useCallback(() => {
    // Row 0 scrolls to the very top, which keeps the margin above it in view; row 1 scrolls to 15
    // + 284 = 299.
    const offset = position.current > 0 ? getRowLayout(position.current).offset : 0;
    list.current?.scrollToOffset({ offset });
  }, []);
  useFocusEffect(scrollToPosition);

  useEffect(() => AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.GALLERY_OPENED), []);

  // Back skips the 3D view that opened the list; the header's arrow returns to it.
  useFocusEffect(
    useCallback(() => {
      // Otherwise a single step back is right, and the usual handling stays in force.
      if (source !== '360Screen') return;
      return back.onPress(() => {
        navigation.pop(2);
        return true;
      });
    }, [source, navigation]),
  );

  function moveTo(row: number) {
    position.current = row;
    onSwiperImageChange?.(row, data[row]);
  }

  return {
    list,

    /** At its first focus the list has no length yet, and cannot scroll. */
    onContentSizeChange() {
      // Later changes of size leave the reader's place alone.
      if (!isLaidOut.current) scrollToPosition();
      isLaidOut.current = true;
    },

    onMainImageClick(row: number) {
      // The row is stored first, because scrollToPosition reads it from the ref.
      moveTo(row);
      scrollToPosition();
      NavigationService.navigate(appScreens.photo_browser, {
        media: data.map((name) => ({ url: getFullPhotoUrl(name, cdn) })),
        index: row,
        onZoomViewerImageChange: moveTo,
      });
    },

    open3DView() {
      // A second tap finds the list out of focus and does not push the screen twice.
      if (!navigation.isFocused()) return;
      navigation.push(appScreens.three_d_view_screen, {
        inspectionID,
        photoUrl: getPhotoUrl(data[0] ?? '', { cdn, dimensions }),
        urlToOpen: cappasityLink,
        cappasityLink,
      });
    },
  };
}
