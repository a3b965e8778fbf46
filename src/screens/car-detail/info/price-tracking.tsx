/*
 * Shows a pill whose look and press depend on whether the car's price is tracked. For an untracked
 * car the press goes straight to the caller's onTrack; for a tracked one it opens a dialog, and
 * only the dialog's second button ends the alert. Whether the car is tracked is read from the
 * store through a hook, and local state covers nothing but the open dialog.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { GeneralConfirmationModel } from '@/components/dialogs/general-confirmation-model';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { CarId } from '@/store/lists/car-id';
import { FavoritesManager } from '@/store/lists/favorites-manager';
import { useIsPriceTracked } from '@/store/lists/use-is-price-tracked';
import { PILL_HEIGHT, CarDetailInfoStyles as shared } from './styles';

type PriceTrackingProps = { carId: CarId; onTrack: () => void };

const { colors } = AppTheme;

/**
 * The labels are translation keys, handed to a dynamic Text. The tracked look is half transparent
 * but still takes presses, since a press is what opens the dialog.
 */
const LOOKS = {
  tracked: { icon: AppIcons.IC_DETAIL_NOTIFICATION_ENABLED, label: 'track_price_label_3', opacity: 0.5 },
  untracked: { icon: AppIcons.NOTIFICATION_TAB_ICON, label: 'track_price_label_2', opacity: 1 },
};

/** The pill that starts a price alert, and asks before it ends one. */
export function PriceTracking({ carId, onTrack }: PriceTrackingProps) {
  const translate = useTranslate();
  const isTracked = useIsPriceTracked(carId);
  const [isAsking, setIsAsking] = useState(false);
  const { icon, label, opacity } = isTracked ? LOOKS.tracked : LOOKS.untracked;

  const handlePriceDropAlert = () => (isTracked ? setIsAsking(true) : onTrack());

  // The dialog closes at once instead of waiting for the call to settle; void marks the promise as
  // one that nobody awaits.
  function unsubscribeFromPriceDrop() {
    setIsAsking(false);
    void FavoritesManager.sharedInstance.unsubscribeFromPriceDropNotification(carId);
  }

  // The primary button keeps the alert and the secondary one ends it, so the handlers must stay
  // matched to their texts.
  return (
    <>
      <PressArea hitSlop={8} onPress={handlePriceDropAlert} style={[shared.row, styles.pill, { opacity }]}>
        <Icon avoidTransform source={icon} size={17} tintColor={colors.primary_500} />
        <Text isDynamic addFontPadding style={[faces.bold, styles.label]}>
          {label}
        </Text>
      </PressArea>
      <GeneralConfirmationModel
        modalShown={isAsking}
        title={translate('disable_price_drop_notification_title')}
        description={translate('disable_price_drop_notification_description')}
        primaryButtonText={translate('keep_alert_label')}
        secondaryButtonText={translate('disable_alerts_label')}
        onPrimaryBtnPress={() => setIsAsking(false)}
        onSecondaryBtnPress={unsubscribeFromPriceDrop}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: PILL_HEIGHT,
    gap: 6,
    paddingStart: 8,
    paddingEnd: 10,
    borderWidth: 1.3,
    borderColor: colors.primary_500,
    borderRadius: 80,
  },
  label: { color: colors.primary_500 },
});
