/*
 * Draws a horizontal strip of car cards under a heading, or a skeleton while the cars are loading.
 * The cards come from `data`, but only about a screenful is mounted at first; the first scroll
 * asks `useDrawnCount` for the rest, and a spacer holds their room until they are there. A press
 * on a card goes through `onSelect`, which either calls the owner or opens the car's page. The
 * heading's link and the card at the end both lead to `viewAll`, and both are shown by the length
 * of `listIds`, not by that of `data`.
 */
import { memo, useCallback } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { useScreenChangeOnLoss } from '@/components/buttons/double-tap';
import { PressArea } from '@/components/buttons/press-area';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { logData } from '@/helpers/debug-helpers';
import { getSourceBasedOnList } from '@/helpers/market/listings';
import { NavigationService } from '@/navigation/navigation-service';
import type { ListingHit } from '@/search/listing-hit';
import { AdListItem, type CardOptions, ViewAllCard } from './ad-list-item';
import { CarouselSkeleton } from './carousel-skeleton';
import { useDrawnCount } from './use-drawn-count';
import { type CarouselSource, variantFor } from './variants';
import { viewAll, type WholeList } from './view-all';

/**
 * `WholeList` is part of the props so that they can be handed to `viewAll` as they are.
 */
export type AdsHorizontalListProps = CardOptions &
  WholeList & {
    data: readonly ListingHit[];
    /** A translation key. */
    title?: string;
    /**
     * While this is set the skeleton takes the place of the strip, even if `data` has cars in it.
     */
    loading?: boolean;
    /** A longer list ends in a card with `viewMoreCardLabel`, a translation key. */
    maxToShow?: number;
    viewMoreCardLabel?: string;
    /**
     * Put before `carID` to form each card's React key, so within one strip the ids themselves
     * must differ.
     */
    listingKey?: string;
    /**
     * Logged at each press on a card, before `onCarSelect` or the navigation. The links log
     * `viewAllEvent` instead.
     */
    clickEvent?: string;
    /** Takes the place of opening the car's page. */
    onCarSelect?: (car: ListingHit) => void;
  };

/**
 * The heading's link needs more ids than this: 3 ids give no link, 4 do.
 */
const MOST_CARS_WITHOUT_LINK = 3;

/** A strip of cars under a heading. Its owner fetches them, and decides when there is a strip at all. */
export const AdsHorizontalList = memo(function AdsHorizontalList(props: AdsHorizontalListProps) {
  // `maxToShow` does not shorten `data`. It only decides on the last card: with the default of 5,
  // a sixth id in `listIds` brings it, provided there is a label.
  const { data, title, loading, source, listIds = [], maxToShow = 5, viewMoreCardLabel } = props;
  const { listingKey = '', tagLabel = '', clickEvent, onCarSelect } = props;
  const { showBadges, showAdSeen, hideThreeSixtyBadge } = props;
  const { width, gap, inset } = variantFor(source);
  const name = useTranslation(title);
  useScreenChangeOnLoss(data.map(({ carID }) => carID));
  // On a window 390 wide, a compact card takes 160 + 13 = 173, so 390 / 173 rounds up to 3 in
  // view. The hook adds one, which makes 4 cards at first.
  const drawn = useDrawnCount(data.length, Math.ceil(useWindowDimensions().width / (width + gap)));

  // Keeps its identity between renders until one of the three dependencies changes, so the cards
  // are not given a new handler each time.
  const onSelect = useCallback(
    (car: ListingHit) => {
      if (clickEvent) AnalyticsManager.sharedInstance.logFirebaseEvent(clickEvent);
      if (onCarSelect) return onCarSelect(car);
      NavigationService.navigate(appScreens.car_detail, {
        data: car,
        source: getSourceBasedOnList(tagLabel),
      });
    },
    [clickEvent, onCarSelect, tagLabel],
  );

  // Must stay below the hooks: React needs the same ones to run in the same order whether the
  // strip is loading or not.
  if (loading) return <CarouselSkeleton source={source} />;

  // A rejection ends up in the log, as nobody awaits the promise. If clearing the recent searches
  // or starting over fails, Browse does not open.
  const onViewAll = () => void viewAll(props).catch((error) => logData('View all', error));
  // Negative when the strip is shorter than the first batch, such as 2 - 4 = -2, hence the tests
  // for more than zero below.
  const notDrawn = data.length - drawn.count;

  // The spacer leaves out one gap because the strip puts its own gap before it. With 6 compact
  // cards to come it is 6 * 173 - 13 = 1025 wide, just as 6 cards of 160 with 5 gaps of 13, so the
  // content keeps its length as they are drawn. Once none are left, the scroll handler goes too.
  return (
    <View>
      <Heading
        title={name}
        source={source}
        onViewAll={listIds.length > MOST_CARS_WITHOUT_LINK ? onViewAll : undefined}
      />
      <ScrollView
        horizontal
        role="list"
        aria-label={name}
        showsHorizontalScrollIndicator={false}
        onScroll={notDrawn > 0 ? drawn.drawRest : undefined}
        scrollEventThrottle={100}
        contentContainerStyle={[
          styles.strip,
          { gap, paddingStart: inset, paddingEnd: source === 'detail' ? 25 : inset },
        ]}
      >
        {data.slice(0, drawn.count).map((car) => (
          <AdListItem
            key={`${listingKey}${car.carID}`}
            data={car}
            {...{ source, showBadges, showAdSeen, hideThreeSixtyBadge, onSelect }}
          />
        ))}
        {notDrawn > 0 && <View style={{ width: notDrawn * (width + gap) - gap }} />}
        {!!viewMoreCardLabel && listIds.length > maxToShow && (
          <ViewAllCard label={viewMoreCardLabel} source={source} onPress={onViewAll} />
        )}
      </ScrollView>
    </View>
  );
});

type HeadingProps = { title?: string; source?: CarouselSource; onViewAll?: () => void };

/** White on Home's dark ground. */
function Heading({ title, source, onViewAll }: HeadingProps) {
  // The title takes all the free width, which pushes the link, if there is one, to the far end.
  return (
    <View style={[styles.heading, { marginBottom: source ? 8 : 18 }]}>
      <Text role="heading" style={[styles.title, faces.bold, !source && styles.homeTitle]}>
        {title}
      </Text>
      {onViewAll && (
        <PressArea hitSlop={12} onPress={onViewAll}>
          <Text isDynamic style={[styles.link, faces.bold, !source && styles.onDark]}>
            see_all
          </Text>
        </PressArea>
      )}
    </View>
  );
}

/**
 * May stand below the components that use the styles, since they read them only when they render,
 * after the module has run.
 */
const { colors, styleConstants, typography } = AppTheme;

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: styleConstants.universal_margin,
  },
  title: { flex: 1, fontSize: typography.lg, lineHeight: 24 },
  link: { color: colors.primary_500, fontSize: typography.md, lineHeight: 24 },
  homeTitle: { color: colors.white, textTransform: 'capitalize' },
  onDark: { color: colors.white },
  // The cards' shadows need the room above and below.
  strip: { paddingTop: 2, paddingBottom: 10 },
});
