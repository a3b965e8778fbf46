/*
 * Shows the notification history as a recycling list under a header that slides away.
 * useNotificationHistory supplies the rows, status and handlers; useListScroll is given loadMore
 * and returns the header's offset along with the scroll props for the list. The header's travel
 * and the list's padding both depend on the banner, so they change together. The screen itself
 * keeps only its measured height, used to centre the empty state.
 */
import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { RecyclingList } from '@/components/layout/recycling-list';
import { ListFooter } from '@/components/progress/list-footer';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { RefreshControl } from '@/platform/views/refresh-control';
import { HistoryHeader } from './history-header';
import { NoNotifications } from './no-notifications';
import { NotificationItem } from './notification-item';
import { headerHeightWith, NO_MORE_PAGES, type Row } from './rules';
import { useListScroll } from './use-list-scroll';
import { useNotificationHistory } from './use-notification-history';

const { colors, styleConstants, typography } = AppTheme;
/**
 * Stops the list from holding its position when rows change, which would work against the jump to
 * the top after a switch of type or tag.
 */
const POSITION_NOT_KEPT = { disabled: true };

const keyOf = ({ key }: Row) => key;
/**
 * Headings and notifications are recycled apart, so a view of one kind is not reused for the
 * other.
 */
const kindOf = ({ kind }: Row) => kind;

export function NotificationHistory({ route }: ScreenProps<'notification'>) {
  const history = useNotificationHistory(route.params);
  const { type, list, rows, banner, isPulled, loadMore, notificationItemPressed } = history;
  const { headerOffset, ...scrolling } = useListScroll(loadMore);
  // Zero until the first layout, which is why minHeight below is kept from going negative.
  const [height, setHeight] = useState(0);
  const paddingTop = headerHeightWith(banner);
  const paddingBottom = paddingTop - 100;
  const hasRows = rows.length > 0;

  const scroller = useRef<FlashListRef<Row>>(null);
  // The void drops the result, so the effect below returns nothing that React could take for a
  // cleanup.
  const scrollToTop = () => void scroller.current?.scrollToTop({ animated: true });
  useEffect(scrollToTop, [type, list.selectedTag]);

  // Keeps its identity while notificationItemPressed does, and passes that on unchanged so the
  // memoised NotificationItem can skip renders.
  const renderItem = useCallback<ListRenderItem<Row>>(
    ({ item }) =>
      item.kind === 'heading' ? (
        <Heading title={item.title} />
      ) : (
        <NotificationItem
          notificationItem={item.entry}
          bottomSeparator={!item.isLast}
          onPress={notificationItemPressed}
        />
      ),
    [notificationItemPressed],
  );

  // During a pull the refresh control already spins, so the footer is given ready instead of the
  // list's own status.
  const progress = <ListFooter status={isPulled ? 'ready' : list.status} onRetry={loadMore} />;
  // An empty list shows progress in its middle instead, so the footer waits for rows. After that
  // it appears while the status is not ready, or at the end when nextPage is NO_MORE_PAGES.
  const hasFooter = hasRows && (list.status !== 'ready' || list.nextPage === NO_MORE_PAGES);

  // A tap on the pill already chosen scrolls up instead of switching. For the empty state, a
  // height of 700 with paddings of 180 and 80 leaves 700 - 180 - 80 = 440 to centre in.
  return (
    <View style={styles.screen} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <FocusAwareStatusBar barStyle="light-content" />
      <HistoryHeader
        {...{ type, list, banner }}
        unviewed={history.unviewed}
        offset={headerOffset}
        onToggle={(next) => (next === type ? scrollToTop() : history.showType(next))}
        onTagPress={history.onTagPress}
      />
      <RecyclingList
        ref={scroller}
        data={rows}
        keyExtractor={keyOf}
        getItemType={kindOf}
        renderItem={renderItem}
        ListEmptyComponent={
          <View style={[styles.centre, { minHeight: Math.max(height - paddingTop - paddingBottom, 0) }]}>
            {list.status === 'ready' ? <NoNotifications type={type} /> : progress}
          </View>
        }
        ListFooterComponent={hasFooter ? progress : null}
        refreshControl={
          <RefreshControl
            refreshing={isPulled}
            onRefresh={history.onRefresh}
            progressViewOffset={paddingTop}
            tintColor={colors.primary_400}
          />
        }
        {...scrolling}
        scrollEventThrottle={16}
        maintainVisibleContentPosition={POSITION_NOT_KEPT}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop, paddingBottom }}
      />
      <AbsoluteSpinner isVisible={history.isOpening} />
    </View>
  );
}

function Heading({ title }: { title: string }) {
  // Falls back to the raw title when it has no translation.
  return (
    <Text role="heading" style={[styles.heading, faces.bold]}>
      {useTranslation(title) || title}
    </Text>
  );
}

/**
 * The hidden overflow clips the header once it has moved past the top.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  centre: { justifyContent: 'center' },
  heading: {
    paddingHorizontal: styleConstants.universal_padding,
    paddingVertical: 10,
    fontSize: typography.lg,
    lineHeight: 22,
  },
});
