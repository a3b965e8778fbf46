/*
 * Shows a confirmation dialog for a price and reports the answer. The wording depends on whether
 * the price is an advertising price, a last price or a counter offer. Either button first logs its
 * analytics event with `source` and then calls the owner's callback. The dialog holds no state, so
 * `visible` and `loading` have to come back from the owner after an answer.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { GeneralConfirmationModel } from '@/components/dialogs/general-confirmation-model';
import { Icon } from '@/components/pictures/icon';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { translateWithAmounts } from '@/helpers/amounts';
import { fillTokens } from '@/helpers/text';
import type { Numeric } from '@/network/wire';

export type PriceChangeConfirmationModalProps = {
  visible: boolean;
  isLastPrice?: boolean;
  /** No price of the ad changes: the buyer is told this one. */
  isCounterOffer?: boolean;
  updatedPrice?: Numeric;
  source?: string;
  onUpdatePress(): void;
  /**
   * Also called for Back while `loading`, and then no declined event is logged.
   */
  onCancelPress(): void;
  /** The change is on its way: neither button answers, but Back leaves. */
  loading?: boolean;
};

/** Asks whether a large cut is meant. Its owner hides it. */
export function PriceChangeConfirmationModal({
  visible,
  isLastPrice,
  isCounterOffer,
  updatedPrice = '',
  source,
  onUpdatePress,
  onCancelPress,
  loading,
}: PriceChangeConfirmationModalProps) {
  const translate = useTranslate();
  const heading = isCounterOffer ? 'confirm_counter_offer_heading' : 'confirm_price_change_heading_app';
  // Filled in two passes: the amount goes in with the translation, then `priceType` gets the
  // translated word for a last or an advertising price. A missing price arrives as an empty
  // string.
  const title = fillTokens(translateWithAmounts(heading, { updatedPrice }), {
    priceType: translate(isLastPrice ? 'last_label' : 'ad_label'),
  });

  // Builds the press handler for a button. Once the owner has hidden the dialog and it has
  // rendered again, a further tap neither logs a second event nor repeats the change.
  const answer = (event: string, act: () => void) => () => {
    // A dialog that is fading out still takes taps.
    if (!visible) return;
    AnalyticsManager.sharedInstance.logFirebaseEvent(event, { source });
    act();
  };

  return (
    <GeneralConfirmationModel
      modalShown={visible}
      title={title}
      description={translate('confirm_price_change_description_app')}
      primaryButtonText={translate(isCounterOffer ? 'send_counter_offer' : 'yes_update')}
      secondaryButtonText={translate('cancel')}
      onPrimaryBtnPress={answer(Events.PRICE_CHANGE_CONFIRMED, onUpdatePress)}
      onSecondaryBtnPress={answer(Events.PRICE_CHANGE_DECLINED, onCancelPress)}
      loading={loading}
      onRequestClose={loading ? onCancelPress : undefined}
    >
      <View style={styles.caution}>
        <Icon source={AppIcons.CAUTION_ICON_LARGE} size={30} />
      </View>
    </GeneralConfirmationModel>
  );
}

const styles = StyleSheet.create({
  caution: { width: 40, height: 40, marginBottom: 8, alignItems: 'center', justifyContent: 'center' },
});
