/*
 * Keeps which explanatory sheet is open and returns the openers along with the sheets themselves,
 * which the caller has to render for an opener to show anything. An opener logs its events and
 * then sets the kind; closing clears it. As one value holds the kind, no two of these sheets are
 * open together. The dealer sheet stands apart, as its visibility comes from the store.
 */
import { useIsFocused } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { logAdTypeBottomSheetFirebaseEvents } from '@/helpers/event-log';
import { setDealerInfo } from '@/store/action-creators';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TierSheet } from '@/widgets/tier-sheet/tier-sheet';

const { LISTING_TYPE_EXPLANATION_VIEWED, AD_TYPE_EXPLAINATION_VIEWED_EVENT: TIER } = AnalyticsEventNames;

/**
 * Both the type and the rendered sheets derive from this list, so a kind added here gets its sheet
 * too.
 */
const KINDS = ['inspected', 'sellerManaged', 'allTiers'] as const;
type Kind = (typeof KINDS)[number];

/** The sheets that explain the tiers of a list's cars, and the ways to open them. */
export function useTierSheets() {
  const [shown, setShown] = useState<Kind>();

  // The openers use only the state setter, which React keeps stable, so they are made once and do
  // not cause memoised rows to be rebuilt when a sheet opens.
  const openers = useMemo(() => {
    const opener = (kind: Kind, tier: string, type?: string) => () => {
      // The sheet for all tiers passes no type and logs the tier event alone.
      if (type) {
        AnalyticsManager.sharedInstance.logFirebaseEvent(LISTING_TYPE_EXPLANATION_VIEWED, {
          source: 'listing',
          type,
        });
      }
      logAdTypeBottomSheetFirebaseEvents(tier);
      setShown(kind);
    };
    return {
      openVettoraLogoBottomSheet: opener('inspected', TIER.param_inspected, 'vettora'),
      openAutarkoLogoBottomSheet: opener('sellerManaged', TIER.param_self_listed, 'autarko'),
      openAllTiersSheet: opener('allTiers', TIER.param_combined),
    };
  }, []);

  const tierSheets = (
    <>
      {KINDS.map((kind) => (
        <TierSheet key={kind} kind={kind} visible={shown === kind} onClose={() => setShown(undefined)} />
      ))}
      <DealerSheet />
    </>
  );
  return { ...openers, tierSheets };
}

/** A cell opens it through the store, so of two lists only the one on top may answer. */
function DealerSheet() {
  const dispatch = useAppDispatch();
  // The flag is split off so that the details can be passed to the sheet, and sent back unchanged
  // on closing with just the flag lowered.
  const { bottomSheetVisible, ...dealer } = useAppSelector((state) => state.browseReducer.dealerInfo);
  const isFocused = useIsFocused();

  return (
    <TierSheet
      kind="dealer"
      {...dealer}
      visible={bottomSheetVisible && isFocused}
      onClose={() => dispatch(setDealerInfo({ ...dealer, bottomSheetVisible: false }))}
    />
  );
}
