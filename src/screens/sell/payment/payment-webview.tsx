import type { Ref } from 'react';
import type { WebViewHandle } from '@/platform/views/web-view-types';
import { RetriedPage } from '@/widgets/web-page/retried-page';

type Props = { ref?: Ref<WebViewHandle>; urlToLoad: string; label: string; onAddress: (url: string) => void };

/** The gateway's and the bank's pages tell the app nothing but the addresses that they go to. */
export function PaymentWebview({ ref, urlToLoad, label, onAddress }: Props) {
  return (
    <RetriedPage
      ref={ref}
      uri={urlToLoad}
      label={label}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      allowsBackForwardNavigationGestures
      scalesPageToFit
      scrollEnabled={false}
      onNavigationStateChange={({ url }) => onAddress(url)}
    />
  );
}
