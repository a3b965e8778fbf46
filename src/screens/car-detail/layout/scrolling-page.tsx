/*
 * Holds the scroll view with its header and offers its owner two jumps, to the inspection report
 * and to the other cars. The sections come in three blocks; the measured heights of the first two
 * give the targets of the jumps. Scrolling sets the flag that switches the header, and a new load
 * takes the page back to the top. The heights sit in a ref, so measuring draws nothing again.
 */
import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, type ScrollViewInstance, View } from 'react-native';
import { noteScreenChange } from '@/components/buttons/double-tap';
import { AppTheme } from '@/constants/app-theme';
import { RefreshControl } from '@/platform/views/refresh-control';
import { showsTitleBar } from '../rules';
import type { PageProps } from '../use-car-detail';
import { DetailHeader, TITLE_BAR_HEIGHT } from './detail-header';

export type ScrollingPageHandle = { scrollToInspectionReport(): void; scrollToOtherCars(): void };

type ScrollingPageProps = PageProps & {
  ref: Ref<ScrollingPageHandle>;
  upper: ReactNode;
  inspection: ReactNode;
  lower: ReactNode;
};

/** A sold car's page is short: this far down, the other cars are in view. */
const SOLD_CAR_OFFSET = 150;

/** The page under its title bar. The sections are handed in, so that scrolling does not draw them again. */
export function ScrollingPage({ ref, page, actions, upper, inspection, lower }: ScrollingPageProps) {
  // Two counters do different work: loadCount sends the page to the top, while visitCount, as a
  // key below, builds the sections anew.
  const { algoliaData, carDetailData, textGenerator, isCarSold, loadCount } = page;
  const [secondaryHeader, setSecondaryHeader] = useState(false);
  const scrollView = useRef<ScrollViewInstance>(null);
  const heights = useRef({ upper: 0, inspection: 0 }).current;

  const measure = (block: keyof typeof heights) => (event: LayoutChangeEvent) => {
    // A covered page has no size in the browser.
    if (event.nativeEvent.layout.width > 0) heights[block] = event.nativeEvent.layout.height;
  };

  useImperativeHandle(ref, () => {
    // The targets are worked out at the moment of the call, from the latest layout. With blocks of
    // 1500 and 600 under a bar of 110, the report is at 1390 and the other cars at 1990; a sold
    // car goes to 150. Taking off the bar's height keeps it from covering the start of the block.
    function scrollTo(y: number) {
      noteScreenChange();
      scrollView.current?.scrollTo({ y });
    }
    return {
      scrollToInspectionReport: () => scrollTo(heights.upper - TITLE_BAR_HEIGHT),
      scrollToOtherCars: () =>
        scrollTo(isCarSold ? SOLD_CAR_OFFSET : heights.upper + heights.inspection - TITLE_BAR_HEIGHT),
    };
  }, [heights, isCarSold]);

  // The first load, number 0, is at the top already. For later ones the jump has no animation and
  // happens before the new content is painted, and the flag is cleared without waiting for a
  // scroll event.
  useLayoutEffect(() => {
    if (loadCount === 0) return;
    scrollView.current?.scrollTo({ y: 0, animated: false });
    setSecondaryHeader(false);
  }, [loadCount]);

  // The photo of the hit goes before that of the record, so the header can have one before the
  // record comes. A sold car's page gets no refresh control and cannot be pulled down.
  return (
    <>
      <DetailHeader
        secondaryHeader={secondaryHeader}
        headerUpperTitle={textGenerator.headerUpperPartText()}
        headerLowerTitle={textGenerator.headerLowerPartText()}
        photo={algoliaData.photo ?? carDetailData?.car?.info?.profilePic}
        isCarSold={isCarSold}
        onBack={actions.goBack}
      />
      <ScrollView
        ref={scrollView}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setSecondaryHeader(showsTitleBar(nativeEvent.contentOffset.y))}
        refreshControl={
          isCarSold ? undefined : (
            <RefreshControl
              refreshing={page.refreshing}
              onRefresh={actions.onPullDown}
              tintColor={AppTheme.colors.primary_500}
            />
          )
        }
      >
        {/* Another car starts with sections that remember nothing of the last. */}
        <View key={page.visitCount}>
          <View onLayout={measure('upper')}>{upper}</View>
          <View onLayout={measure('inspection')}>{inspection}</View>
          {lower}
        </View>
      </ScrollView>
    </>
  );
}
