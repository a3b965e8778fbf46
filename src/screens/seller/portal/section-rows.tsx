/*
 * Lists the portal's rows, each opening one section through the handlers passed in as open.
 * Performance, pricing and price trackers show for every ad, while offers and test-drive
 * availability show just for ads that fail isAutarkoAd. The counts at the right come from two
 * places: active offers from the store, trackers from the ad itself. Row and Count fix the look,
 * so that the list is left with the content.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import type { SectionHeaderProps } from '@/components/section-headers/header-row';
import { PostPublishScreenSectionHeader } from '@/components/section-headers/post-publish-screen-section-header';
import { SectionRightComponent } from '@/components/section-headers/section-right-component';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { isAutarkoAd } from '@/helpers/market/seller';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import { useAppSelector } from '@/store/hooks';
import { countPriceTrackers } from '../parts/count-price-trackers';
import { portalCard } from './card-style';
import { isAboveRecommendedPrice } from './rules';
import type { Portal } from './use-published-portal';

/**
 * The handlers' type is taken from the portal hook, so a section renamed there fails to compile
 * here.
 */
type Props = { ad: Partial<SellerPortalData>; open: Portal['sections'] };

const { colors, tempConstant } = AppTheme;

export function SectionRows({ ad, open }: Props) {
  const translate = useTranslate();
  // Loading another car's offers has emptied these.
  const offers = useAppSelector((state) => state.adOffersReducer.activeOffers.length);
  const trackers = countPriceTrackers(ad);
  const isInspected = !isAutarkoAd(ad);

  // No offers means no count at all, and the comparison with 0 matters: a bare number on the left
  // of && would hand 0 to the header. Trackers keep their count at zero, in muted colours.
  return (
    <View style={styles.rows}>
      <Row
        title="sell_widget_item_5"
        leftIcon={AppIcons.AD_PERFORMANCE_SECTION_ICON}
        toggle={open.performance}
      />
      <Row
        title="set_car_price"
        leftIcon={AppIcons.SELL_TAB_ICON}
        rightComponent={
          isAboveRecommendedPrice(ad) && (
            <Icon
              avoidTransform
              source={AppIcons.CAUTION_OUTLINE_ICON}
              size={22}
              alt={translate('price_above_recommended')}
            />
          )
        }
        toggle={open.pricing}
      />
      {isInspected && (
        <Row
          title="offers_received"
          leftIcon={AppIcons.AAQ_MAKE_OFFER_ICON}
          rightComponent={offers > 0 && <Count title={`${offers}  ${translate('active_label')}`} />}
          toggle={open.offers}
        />
      )}
      <Row
        title="price_trackers"
        leftIcon={AppIcons.SMALL_BELL_ICON}
        rightComponent={<Count title={String(trackers)} isMuted={trackers === 0} />}
        toggle={open.pricewatchers}
      />
      {isInspected && (
        <Row
          title="test_drive_heading_new"
          leftIcon={AppIcons.AVAILABILITY_SECTION_ICON}
          toggle={open.availability}
        />
      )}
    </View>
  );
}

function Row(props: SectionHeaderProps) {
  // containerStyle follows the spread, so a style passed by a caller is replaced.
  return <PostPublishScreenSectionHeader {...props} containerStyle={styles.row} />;
}

/**
 * Without isMuted the count takes the blue pair of colours; background and text switch together.
 */
function Count({ title, isMuted }: { title: string; isMuted?: boolean }) {
  return (
    <SectionRightComponent
      title={title}
      bgColor={isMuted ? tempConstant.NEW_LIGHT_GRAY_BG_COLOR : tempConstant.kLightBlueBG}
      containerStyles={styles.count}
      txtStyles={{ color: isMuted ? tempConstant.NEW_TEXT_GRAY_SECONDARY_COLOR : colors.primary_400 }}
    />
  );
}

/**
 * portalCard is spread first, so the radius of 12 and the other values after it win over its own.
 */
const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { ...portalCard, minHeight: 48, gap: 8, paddingVertical: 4, paddingHorizontal: 14, borderRadius: 12 },
  count: { height: 28, paddingHorizontal: 12 },
});
