/*
 * Shows the site's purchase page in a private web view and hands the outcome to whoever opened the
 * screen. Each navigation's address goes through outcomeAfter, and the result is kept in a ref.
 * When the screen unmounts, the ref's last value is passed to onGoBack. The backend is a second
 * source: isUnpaid can set the same ref and close the screen itself.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { AppTheme } from '@/constants/app-theme';
import { isAndroid } from '@/helpers/system';
import type { ScreenProps } from '@/navigation/route-params';
import { useCloseScreen } from '@/navigation/use-close-screen';
import { ApiService } from '@/network/api-service';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { PRIVATE_BROWSING, WebViewWrapper } from '@/widgets/web-page/web-view-wrapper';
import { isFeatured } from '../portal/rules';
import type { FeaturedAdOutcome } from './params';
import { featuredAdUrl, outcomeAfter } from './rules';

/** The site's page on which a seller buys the featured placement of an ad. */
export function FeaturedAdWebview({ route }: ScreenProps<'featured_ad_webview'>) {
  const { carId, inspectionId, onGoBack } = route.params;
  // Built in the state's initialiser, so once per mount: a later render or a new token cannot
  // change the address under a purchase in progress.
  const [uri] = useState(() => featuredAdUrl(inspectionId, AuthenticationManager.sharedInstance.token));
  // A ref, since nothing drawn depends on it and the cleanup must read the latest value.
  const outcome = useRef<FeaturedAdOutcome>(0);
  const closeScreen = useCloseScreen();

  // The arrow, the system's Back and an iPhone's swipe all end in the screen's going away.
  const report = useEffectEvent(() => onGoBack?.(outcome.current));
  // The empty list keeps the cleanup for the unmount alone, while the effect event still sees the
  // latest onGoBack.
  useEffect(() => () => report(), []);

  /** A payment may have been taken though its reply was lost. */
  async function isUnpaid() {
    const { token } = AuthenticationManager.sharedInstance;
    const { data } = await ApiService.sharedInstance.getSellerPortalFromCarId(carId, token);
    const ad = data?.response;
    // Without an ad nothing is known about the payment, so this throws rather than answer true.
    if (typeof ad !== 'object') throw new Error('The ad did not arrive');
    if (!isFeatured(ad)) return true;
    // Set before closing, because the unmount reports whatever the ref holds by then.
    outcome.current = 1;
    closeScreen();
    return false;
  }

  return (
    <ScreenWrapper edges={isAndroid() ? ['bottom'] : []} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <WebViewWrapper
        {...PRIVATE_BROWSING}
        source={{ uri }}
        isStillNeeded={isUnpaid}
        onNavigationStateChange={({ url }) => {
          outcome.current = outcomeAfter(url, outcome.current);
        }}
      />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppTheme.colors.white } });
