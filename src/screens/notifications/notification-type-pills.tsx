/*
 * Draws the buyer and seller pills as a switch between the two notification lists. The parent owns
 * the chosen type: a press only calls onToggle, and the raised look follows when notificationType
 * comes back changed. The two viewed-status flags put an animated mark on the pill that is not
 * shown. A view event goes to analytics on mount and after each press.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { PressArea } from '@/components/buttons/press-area';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppAnimations } from '@/constants/app-animations';
import { AppTheme } from '@/constants/app-theme';
import { AnimationPlayer } from '@/platform/views/animation-player';
import type { NotificationUserType } from '@/store/slices/buyer';

type Props = {
  notificationType: NotificationUserType;
  /** Whether that list holds notifications that have not been viewed. */
  buyerViewedStatus: boolean;
  sellerViewedStatus: boolean;
  /**
   * Runs on every press, one on the raised pill included, so the receiver has to cope with the
   * type it already shows.
   */
  onToggle: (type: NotificationUserType) => void;
};

const { eventName, paramBuy, paramSell } = AnalyticsEventNames.NOTIFICATION_TAB_VIEWED;

/**
 * The order here is the order of the tabs. With "as const" each type stays a literal, which
 * onToggle needs; plain strings would not compile.
 */
const PILLS = [
  { type: 'BUYER', label: 'buyer_label', reported: paramBuy },
  { type: 'SELLER', label: 'seller_label_lower_case', reported: paramSell },
] as const;

/**
 * The shorthand makes the argument's name the key of the event parameter, so renaming it changes
 * what analytics receives.
 */
const logViewed = (Type: string) => AnalyticsManager.sharedInstance.logFirebaseEvent(eventName, { Type });

export function NotificationTypePills(props: Props) {
  const { notificationType, buyerViewedStatus, sellerViewedStatus, onToggle } = props;
  const translate = useTranslate();

  // Void keeps the logger's result from React, which would take a returned value for a cleanup
  // function.
  useEffect(() => void logViewed(paramBuy), []);

  return (
    <View role="tablist" style={styles.track}>
      {PILLS.map(({ type, label, reported }) => {
        const isShown = type === notificationType;
        // The list on show needs no mark. With both flags true and BUYER shown, only the seller
        // pill gets one.
        const hasNews = !isShown && (type === 'BUYER' ? buyerViewedStatus : sellerViewedStatus);
        return (
          <PressArea
            key={type}
            role="tab"
            aria-selected={isShown}
            aria-label={translate(label)}
            onPress={() => {
              onToggle(type);
              logViewed(reported);
            }}
            style={[styles.pill, isShown && styles.raised]}
          >
            <Text style={[styles.label, faces.bold, !isShown && styles.flatLabel]}>{translate(label)}</Text>
            {hasNews && (
              <View accessible role="img" aria-label={translate('unread')}>
                <AnimationPlayer loop source={AppAnimations.NEW_FEATURE_JSON} style={styles.mark} />
              </View>
            )}
          </PressArea>
        );
      })}
    </View>
  );
}

const { colors, styleConstants, typography } = AppTheme;

const styles = StyleSheet.create({
  track: {
    height: 48,
    flexDirection: 'row',
    marginHorizontal: styleConstants.universal_margin,
    padding: 4,
    borderRadius: 24,
    backgroundColor: colors.gray_200,
  },
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 20,
  },
  raised: { backgroundColor: colors.white, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.14)' },
  label: { color: colors.black, fontSize: typography.md, lineHeight: 20 },
  flatLabel: { color: colors.gray_700 },
  mark: { height: 20 },
});
