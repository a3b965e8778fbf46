/*
 * Draws the portal's card of badges, with a row for the deal, the negotiable and the price-dropped
 * badge. What a row says, whether it is on and whether it can be tapped comes from the functions
 * in rules, which read the ad afresh on each render. The card keeps no state: a tap hands the
 * row's type to onBadgeTap, and the owner of that callback decides what follows.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { VerticalDivider } from '@/components/layout/dividers';
import { Icon } from '@/components/pictures/icon';
import { SectionRightComponent } from '@/components/section-headers/section-right-component';
import { getBadgeIcon } from '@/components/tags/badge-looks';
import { type TagImage, TagItem } from '@/components/tags/tag-item';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { isAutarkoAd } from '@/helpers/market/seller';
import { BadgeType } from '@/helpers/market/seller-badges';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import { portalCard } from '../card-style';
import {
  getBadgeLabel,
  getBadgesBelowText,
  getBadgeTap,
  hasPriceLevel,
  isBadgeOn,
  type RowType,
} from './rules';

/**
 * The callback gets the row's type and not the kind of tap, so its owner has to work that out from
 * the ad with getBadgeTap.
 */
type Props = { ad: Partial<SellerPortalData>; onBadgeTap: (type: RowType) => void };

const { colors, styleConstants, typography } = AppTheme;

export function BadgesCard(props: Props) {
  // A seller-managed ad has no negotiable row, since its buyers make no offers through us. The
  // divider that belongs to that row goes with it.
  const hasNegotiable = !isAutarkoAd(props.ad);
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Icon avoidTransform source={AppIcons.BADGE_TOP_ICON} size={24} />
        <Text isDynamic role="heading" style={[styles.title, faces.bold]}>
          get_badges
        </Text>
      </View>
      <BadgeRow {...props} type={BadgeType.deal} />
      {hasNegotiable && hasPriceLevel(props.ad) && <VerticalDivider />}
      {hasNegotiable && <BadgeRow {...props} type={BadgeType.negotiable} />}
      <VerticalDivider />
      <BadgeRow {...props} type={BadgeType.priceDropped} />
    </View>
  );
}

/**
 * The deal has its own arrow, tinted in the colour of a great price. The other two take their
 * picture from getBadgeIcon.
 */
function getBadgeImage(type: RowType): TagImage {
  if (type === BadgeType.deal) {
    return {
      source: AppIcons.IC_UP_ARROW_GREEN,
      imageStyle: [styles.icon, { tintColor: colors.great_badge }],
    };
  }
  // Just the source is taken over, so that the icon keeps the 18 by 18 of this card.
  const { source } = getBadgeIcon(type === BadgeType.negotiable ? 'negotiable' : 'price_dropped');
  return { source, imageStyle: styles.icon };
}

function BadgeRow({ ad, type, onBadgeTap }: Props & { type: RowType }) {
  const translate = useTranslate();
  const isOn = isBadgeOn(ad, type);
  const below = getBadgesBelowText(ad, type);

  // When getBadgeTap gives undefined, so does this expression, and the row gets no press handler.
  // A price-dropped badge that is on is such a case. An empty text below is left out altogether,
  // or its gap of 10 would still show.
  return (
    <PressArea onPress={getBadgeTap(ad, type) && (() => onBadgeTap(type))} style={styles.row}>
      <View style={styles.line}>
        <TagItem
          label={getBadgeLabel(ad, type)}
          imageInfo={getBadgeImage(type)}
          textColor={colors.black}
          textBorderWidth={styleConstants.border_width}
          tagBorderColor={colors.gray_200}
        />
        <SectionRightComponent
          title={translate(isOn ? 'on_label' : 'off_label')}
          bgColor={colors.white}
          containerStyles={[styles.state, { borderColor: isOn ? colors.primary_400 : colors.gray_200 }]}
          txtStyles={{ color: isOn ? colors.black : colors.gray_700 }}
        />
      </View>
      {!!below && <Text style={[styles.below, faces.medium]}>{below}</Text>}
    </PressArea>
  );
}

/**
 * The shared card look is spread first, so the paddings set here win over any that it brings.
 */
const styles = StyleSheet.create({
  card: { ...portalCard, paddingTop: 18, paddingHorizontal: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: typography.lg },
  row: { gap: 10, paddingVertical: 20 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  icon: { width: 18, height: 18 },
  state: { minWidth: 56, paddingHorizontal: 8, borderWidth: styleConstants.selected_border_width },
  below: { color: colors.gray_700 },
});
