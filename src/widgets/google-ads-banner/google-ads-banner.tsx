/*
 * Shows one display ad between optional separators, and removes itself when it cannot. `Banner`
 * holds the only state, `isHidden`, which starts true without an ads service and turns true on a
 * failed load; nothing turns it back while the banner is mounted. One effect on that state calls
 * `onError`, so both cases reach the screen by the same path. `TargetedBannerAd` turns the car
 * into targeting values and hands the service stable objects across redraws.
 */
import { type ComponentType, memo, useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { parseMakeModel } from '@/analytics/event-parameters';
import { GoogleAdsAlertManager } from '@/analytics/google-ads-alert-manager';
import { getLanguageModePostFix } from '@/config/language';
import { UIConstants } from '@/constants/ui-constants';
import { deepEqual } from '@/helpers/collections';
import { logErrorOnBugsnag } from '@/helpers/debug-helpers';
import type { Numeric } from '@/network/wire';
import { type AdError, ads } from '@/platform/services/ads';

export const AdSize = {
  MEDIUM_RECTANGLE: 'MEDIUM_RECTANGLE',
  INLINE_ADAPTIVE_BANNER: 'INLINE_ADAPTIVE_BANNER',
} as const;

type Ad = {
  adUnitID: string;
  adSize: keyof typeof AdSize;
  /** The car that the ad should suit. */
  carDetailData?: { make?: string; year?: Numeric; model?: string; bodyType?: string };
};

type Props = Ad & {
  /** Names the placing screen in failure reports. */
  location?: string;
  showSeparator?: boolean;
  onError?: () => void;
  customContainerStyle?: StyleProp<ViewStyle>;
  customStyle?: StyleProp<ViewStyle>;
};

function Banner({
  adUnitID,
  adSize,
  carDetailData,
  location,
  showSeparator,
  onError,
  customContainerStyle,
  customStyle,
}: Props) {
  const [isHidden, setHidden] = useState(!ads);
  const isRectangle = adSize === AdSize.MEDIUM_RECTANGLE;

  // An effect event calls the latest `onError` without being a dependency, so a screen that passes
  // a new function on each render is not told again.
  const tellScreen = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (isHidden) tellScreen();
  }, [isHidden]);

  // Kept stable because it is a prop of the memoised `TargetedBannerAd`, which a new function on
  // each render would redraw.
  const fail = useCallback(
    (error: AdError) => {
      // The reported size is fixed at 300x250, which fits only the rectangle. An adaptive banner
      // that fails skips this step and is just logged.
      if (isRectangle) {
        GoogleAdsAlertManager.sharedInstance.reportAdUnitSizeAlert(
          adUnitID,
          '300x250',
          error.userInfo,
          location,
        );
      }
      // Unmounts the ad and, through the effect above, tells the screen.
      setHidden(true);
      logErrorOnBugsnag(String(error), 'BANNER ERROR', { carDetailData: carDetailData ?? {} });
    },
    [isRectangle, adUnitID, location, carDetailData],
  );

  if (isHidden) return null;
  return (
    <View style={customContainerStyle}>
      {showSeparator && <View style={[styles.separatorStyle, styles.upperSeparator]} />}
      <View style={[styles.adsContainer, isRectangle && styles.rectangle, customStyle]}>
        <TargetedBannerAd
          {...{ adUnitID, adSize, carDetailData }}
          onAdsLoaded={countSuccess}
          onError={fail}
        />
      </View>
      {showSeparator && <View style={[styles.separatorStyle, styles.lowerSeparator]} />}
    </View>
  );
}

/**
 * Stands outside the component so that its identity stays the same and does not defeat the memo of
 * `TargetedBannerAd`.
 */
const countSuccess = () => GoogleAdsAlertManager.sharedInstance.saveSuccessAdCount();

/**
 * Merging the two records gives the keys of both, so a prop that was added or dropped is compared
 * too. Identity is tried first, and the comparison by content lets a freshly built but equal car
 * record count as unchanged.
 */
const haveSameContent = (before: Props, after: Props) =>
  (Object.keys({ ...before, ...after }) as (keyof Props)[]).every(
    (name) => before[name] === after[name] || deepEqual(before[name], after[name]),
  );

/** A display ad. It takes no space, and calls `onError`, when it fails to load or there is no ads service. */
export const GoogleAdsBanner: ComponentType<Props> = memo(Banner, haveSameContent);

const TargetedBannerAd = memo(function TargetedBannerAd({
  adUnitID,
  adSize,
  carDetailData,
  onAdsLoaded,
  onError,
}: Ad & { onAdsLoaded(): void; onError(error: AdError): void }) {
  // A new list or record would make the service ask for a new ad.
  const { make, year, model, bodyType } = carDetailData ?? {};
  const sizes = useMemo(() => [adSize], [adSize]);
  // Depends on the four fields, not on the record, so a new `carDetailData` with the same values
  // keeps the same options. A year of 0 becomes an empty string because of `||`; with `??` it
  // would be sent as '0'.
  const requestOptions = useMemo(
    () => ({
      customTargeting: {
        CAR_MAKE: make ?? '',
        Car_Year: String(year || ''),
        Car_Model: parseMakeModel(model),
        Car_Body_Type: bodyType ?? '',
        Language: getLanguageModePostFix(),
      },
    }),
    [make, year, model, bodyType],
  );

  // `Banner` hides itself without a service, so this mainly narrows the type for `ads.Banner`
  // below.
  if (!ads) return null;
  return (
    <ads.Banner
      unitId={adUnitID}
      sizes={sizes}
      requestOptions={requestOptions}
      onAdLoaded={onAdsLoaded}
      onAdFailedToLoad={onError}
    />
  );
});

const styles = StyleSheet.create({
  adsContainer: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  rectangle: { alignSelf: 'center', maxWidth: 300 },
  separatorStyle: { alignSelf: 'center', width: 70, height: 2, backgroundColor: UIConstants.kBorderColor },
  upperSeparator: { marginTop: 8, marginBottom: 16 },
  lowerSeparator: { marginTop: 16, marginBottom: 8 },
});
