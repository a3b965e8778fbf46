/*
 * Draws the header of the notification history: the buyer and seller pills, a row of tag chips
 * when there are any, and at most one banner. It holds no state; type, list and banner come in
 * from NotificationHistory, and taps go back through onToggle and onTagPress. The shared scroll
 * offset moves it, while the list leaves room for it with padding from the same headerHeightWith.
 */
import { Animated, ScrollView, StyleSheet } from 'react-native';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { AppPermissionsManager } from '@/notifications/app-permissions-manager';
import type { NotificationUserType } from '@/store/slices/buyer';
import { BannerButton } from './banner-button';
import { NotificationTag } from './notification-tag';
import { NotificationTypePills } from './notification-type-pills';
import { type Banner, HEADER_GONE_AT, headerHeightWith, type NotificationList } from './rules';

type Props = {
  type: NotificationUserType;
  list: NotificationList;
  unviewed: { buyer: boolean; seller: boolean };
  banner: Banner;
  /**
   * An Animated.Value, so scrolling can move the header without rendering it again.
   */
  offset: Animated.Value;
  onToggle: (type: NotificationUserType) => void;
  onTagPress: (tag: string) => void;
};

const { colors, styleConstants } = AppTheme;
const BANNER_LOOK = { backgroundColor: colors.primary, textColor: colors.white };

/** Lies over the top of the list, and slides away as the list scrolls down. */
export function HistoryHeader({ type, list, unviewed, banner, offset, onToggle, onTagPress }: Props) {
  const translate = useTranslate();
  // The clamp pins both ends. If HEADER_GONE_AT were 200 and the height 180, an offset of 100
  // would give -90, 500 would stay at -180, and a pull down to -40 would stay at 0.
  const translateY = offset.interpolate({
    inputRange: [0, HEADER_GONE_AT],
    outputRange: [0, -headerHeightWith(banner)],
    extrapolate: 'clamp',
  });

  // The key on the chip row remounts it when the type changes, so the new chips start from their
  // first one instead of the old scroll position. A tag without a translation is shown as it is.
  return (
    <Animated.View style={[styles.header, { transform: [{ translateY }] }]}>
      <NotificationTypePills
        notificationType={type}
        buyerViewedStatus={unviewed.buyer}
        sellerViewedStatus={unviewed.seller}
        onToggle={onToggle}
      />
      {list.chips.length > 0 && (
        <ScrollView
          key={type}
          horizontal
          role="radiogroup"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.chips}
        >
          {list.chips.map((tag) => (
            <NotificationTag
              key={tag}
              label={translate(tag) || tag}
              selected={tag === list.selectedTag}
              onPress={() => onTagPress(tag)}
            />
          ))}
        </ScrollView>
      )}
      {banner === 'signIn' && <BannerButton {...BANNER_LOOK} />}
      {banner === 'permission' && (
        <BannerButton
          {...BANNER_LOOK}
          label="ask_notification_CTA_title"
          btnTitle="ask_permission"
          btnStyle={styles.whiteButton}
          btnTextStyle={styles.whiteButtonTitle}
          onPress={() => AppPermissionsManager.sharedInstance.handleNotificationPermission()}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    zIndex: 1,
    gap: 16,
    paddingTop: 20,
    paddingBottom: 12,
    backgroundColor: colors.white,
  },
  chips: { gap: 8, paddingHorizontal: styleConstants.universal_padding },
  whiteButton: { backgroundColor: colors.white },
  whiteButtonTitle: { color: colors.primary },
});
