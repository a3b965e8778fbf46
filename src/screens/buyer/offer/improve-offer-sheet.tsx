/*
 * Asks the buyer to think again before sending an offer below a rejected one. It names the
 * rejected amount and its age, then gives two ways on: improve the offer, or send the price as it
 * is. The sheet decides nothing itself; the parent opens and closes it through the ref and learns
 * from the callbacks what was pressed and when it closed.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { BottomSheet, type BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { translateWithAmounts } from '@/helpers/amounts';
import { timeAgo } from '@/helpers/relative-time';
import { isIOS } from '@/helpers/system';
import { fillTokens } from '@/helpers/text';
import type { CarInfoObject } from '@/search/car/car-info-object';

type Props = {
  /**
   * The handle through which the parent opens and closes the sheet; the buttons here do neither by
   * themselves.
   */
  ref: Ref<BottomSheetHandle>;
  car: CarInfoObject;
  /**
   * The price now chosen, shown on the outline button so that the buyer sees what would be sent.
   */
  price: number;
  onImprove: () => void;
  /**
   * Reports the wish only. The offer itself is sent from the close handler.
   */
  onOfferAnyway: () => void;
  /**
   * Has to reach the sheet, since an offer that the buyer insists on waits for this call.
   */
  onClose: () => void;
};

const { styleConstants, typography } = AppTheme;
/**
 * Also part of the iOS padding below: the inline paddingBottom replaces the one in the style
 * sheet, so it has to add this value to the inset again. A padding of 16 with an inset of 34 would
 * give 50.
 */
const PADDING = styleConstants.universal_padding;

/** Holds back an offer that is lower than one the seller has already rejected. */
export function ImproveOfferSheet({ ref, car, price, onImprove, onOfferAnyway, onClose }: Props) {
  const { bottom } = useInsets();
  // The text is filled in two steps, the amount here and the date where it is drawn. Without a
  // rejected amount it is built but not shown.
  const rejection = translateWithAmounts('rejected_offer_in_days', { amount: car.highest_offer_rejected });

  return (
    <BottomSheet
      ref={ref}
      canGrow
      enableHeader
      height={270}
      headerText="improve_offer_question"
      onClose={onClose}
    >
      <View style={[styles.body, isIOS() && { paddingBottom: PADDING + bottom }]}>
        {!!car.highest_offer_rejected && (
          <Text style={styles.text}>
            {fillTokens(rejection, { date: timeAgo(car.highest_offer_placed_date) })}
          </Text>
        )}
        <QZButton
          isDynamic
          title="improve_offer"
          icon={<Icon source={AppIcons.IC_UP_ARROW_WHITE} size={18} style={styles.arrow} />}
          onPress={onImprove}
          containerStyle={styles.button}
        />
        <QZButton
          type="outline"
          title={translateWithAmounts('offer_price', { amount: price })}
          onPress={onOfferAnyway}
          containerStyle={styles.button}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { alignSelf: 'stretch', gap: 12, paddingHorizontal: PADDING, paddingTop: 4, paddingBottom: PADDING },
  text: { marginBottom: 6, fontSize: typography.md, lineHeight: 21 },
  arrow: { marginEnd: 8 },
  button: { alignSelf: 'stretch' },
});
