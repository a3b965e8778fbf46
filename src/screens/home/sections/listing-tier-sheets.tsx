/*
 * Keeps two bottom sheets mounted and opens one of them when its owner asks through the ref. The
 * call carries a flag that picks both the type to log and the sheet to open. No open or closed
 * state is held here.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { BottomSheet, type BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { Text } from '@/components/texts/text';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { isAndroid } from '@/helpers/system';

export type ListingTierSheetsHandle = { handleAutarkoBottomSheet(isAutarko: boolean): void };

/**
 * The numbers given are Android's, and other systems add to them: 182 becomes 202 where
 * `isIphoneX()` holds and 187 elsewhere.
 */
function heightOf(onAndroid: number) {
  if (isAndroid()) return onAndroid;
  return onAndroid + (ScreenDimensions.isIphoneX() ? 20 : 5);
}

/** Say in a sentence what a tier means, for a card that shows its tier's mark. */
export function ListingTierSheets({ ref }: { ref?: Ref<ListingTierSheetsHandle> }) {
  const vettora = useRef<BottomSheetHandle>(null);
  const autarko = useRef<BottomSheetHandle>(null);

  // There is no dependency list, so the handle is made anew at each render. An older one still
  // works, because the refs it uses stay the same.
  useImperativeHandle(ref, () => ({
    handleAutarkoBottomSheet(isAutarko) {
      AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.LISTING_TYPE_EXPLANATION_VIEWED, {
        source: AppConstants.SAFE_AUTARKO_EVENT_SOURCE.home,
        type: AppConstants.SAFE_AUTARKO_EVENT_TYPE[isAutarko ? 'autarko' : 'vettora'],
      });
      // The event has been logged by now, even if the sheet is not mounted and `?.` skips the
      // opening.
      (isAutarko ? autarko : vettora).current?.openBottomSheet();
    },
  }));

  // `title` is both the heading's key and the React key, so the two must differ. Each sheet has
  // its own height to suit its text.
  const sheets = [
    { sheet: vettora, title: 'vettora_tm', text: 'vettora_description_1', height: 182 },
    { sheet: autarko, title: 'autarko_tm', text: 'autarko_description_1', height: 151 },
  ];
  return sheets.map(({ sheet, title, text, height }) => (
    <BottomSheet key={title} ref={sheet} canGrow enableHeader headerText={title} height={heightOf(height)}>
      <Text isDynamic style={styles.text}>
        {text}
      </Text>
    </BottomSheet>
  ));
}

const { styleConstants, typography } = AppTheme;

const styles = StyleSheet.create({
  text: { flexGrow: 1, padding: styleConstants.universal_padding, paddingTop: 4, fontSize: typography.md },
});
