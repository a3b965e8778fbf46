import type { Ref } from 'react';
import { RetriedPage, type RetriedPageHandle } from '@/widgets/web-page/retried-page';

type Props = {
  ref?: Ref<RetriedPageHandle>;
  urlToLoad: string;
  label: string;
  onAddress: (url: string) => void;
};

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
