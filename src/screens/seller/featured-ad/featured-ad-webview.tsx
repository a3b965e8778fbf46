import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { AppTheme } from '@/constants/app-theme';
import { isAndroid } from '@/helpers/system';
import type { ScreenProps } from '@/navigation/route-params';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { PRIVATE_BROWSING, WebViewWrapper } from '@/widgets/web-page/web-view-wrapper';
import type { FeaturedAdOutcome } from './params';
import { featuredAdUrl, outcomeAfter } from './rules';

/** The site's page on which a seller buys the featured placement of an ad. */
export function FeaturedAdWebview({ route }: ScreenProps<'featured_ad_webview'>) {
  const { inspectionId, onGoBack } = route.params;
  const [uri] = useState(() => featuredAdUrl(inspectionId, AuthenticationManager.sharedInstance.token));
  const outcome = useRef<FeaturedAdOutcome>(0);

  // The arrow, the system's Back and an iPhone's swipe all end in the screen's going away.
  const report = useEffectEvent(() => onGoBack?.(outcome.current));
  useEffect(() => () => report(), []);

  return (
    <ScreenWrapper edges={isAndroid() ? ['bottom'] : []} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <WebViewWrapper
        {...PRIVATE_BROWSING}
        source={{ uri }}
        onNavigationStateChange={({ url }) => {
          outcome.current = outcomeAfter(url, outcome.current);
        }}
      />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppTheme.colors.white } });
