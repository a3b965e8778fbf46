import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { helperEvents } from '@/analytics/helper-events';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { WebLinking } from '@/helpers/web-linking';
import type { ScreenProps } from '@/navigation/route-params';
import { useAppSelector } from '@/store/hooks';
import { StateStore } from '@/store/state-store';
import { PRIVATE_BROWSING, WebViewWrapper } from '@/widgets/web-page/web-view-wrapper';

/** The site's seller page. It is there only while the screen has the focus, and loads anew at each return. */
export function Sell({ navigation, route }: ScreenProps<'sell_bottom' | 'sell1'>) {
  const { city, screenName } = route.params ?? {};
  const isInSellTab = route.name === appScreens.sell_bottom;
  const isFocused = useIsFocused();

  useEffect(() => helperEvents.sellPageOpened(), []);

  // A seller belongs on the own ads, unless a car's portal sent them here to post another.
  const navigateToSellerPortal = useCallback(() => {
    const isSeller = StateStore.getState().authReducer.userState === 'Seller';
    if (isSeller && isInSellTab && screenName !== appScreens.base_seller) {
      navigation.replace(appScreens.seller_portal_bottom);
    }
  }, [isInSellTab, navigation, screenName]);
  // Who becomes a seller over the page stays on it, until they tap the tab that now bears another name.
  useFocusEffect(
    useCallback(() => {
      const tab = navigation.getParent<BottomTabNavigationProp<ParamListBase>>();
      return tab?.addListener('tabPress', navigateToSellerPortal);
    }, [navigation, navigateToSellerPortal]),
  );

  return (
    <ScreenWrapper edges={isInSellTab ? ['top'] : ['top', 'bottom']} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      {isFocused && <SellerPage city={city} onSeller={navigateToSellerPortal} />}
    </ScreenWrapper>
  );
}

/** `onSeller` is called as soon as there is a seller, unless this very page has signed them in. */
function SellerPage({ city, onSeller }: { city?: string; onSeller: () => void }) {
  const { authUserObject, userState } = useAppSelector((state) => state.authReducer);
  const { token } = authUserObject;
  const hasSignedIn = useRef(false);
  const isSeller = userState === 'Seller';

  useEffect(() => {
    if (isSeller && !hasSignedIn.current) onSeller();
  }, [isSeller, onSeller]);

  // A sign-in that the page itself brings about must not load it again.
  const [uri] = useState(() => `${WebLinking.getSellerWebLink(city, token)}&apply_top_margin=true`);
  return (
    <WebViewWrapper
      {...PRIVATE_BROWSING}
      source={{ uri }}
      onSignIn={() => {
        hasSignedIn.current = true;
      }}
    />
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppTheme.colors.primary } });
