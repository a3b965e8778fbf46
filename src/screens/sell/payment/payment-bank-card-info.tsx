/*
 * Collects the card on the gateway's page and hands the resulting token to the processing screen.
 * Addresses reported by the page go through `checkoutTokenOf`, and one that holds a new token
 * triggers the navigation. Losing focus then restarts the page.
 */
import { useEffect, useRef } from 'react';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import type { ScreenProps } from '@/navigation/route-params';
import type { RetriedPageHandle } from '@/widgets/web-page/retried-page';
import { useOpenedBooking } from '../booking/use-opened-booking';
import { InspectionFeeBand } from '../parts/inspection-fee-band';
import { SellScreen } from '../parts/sell-screen';
import { PaymentWebview } from './payment-webview';
import { checkoutTokenOf } from './rules';

export function PaymentBankCardInfoScreen({ navigation }: ScreenProps<'payment_screen'>) {
  useOpenedBooking();
  const page = useRef<RetriedPageHandle>(null);
  // A ref outlives the restart of the page, so a token that was handed over is not sent a second
  // time.
  const lastToken = useRef<string>(undefined);

  // Whoever comes back finds an empty form.
  useEffect(() => navigation.addListener('blur', () => page.current?.restart()), [navigation]);

  function handleAddress(url: string) {
    const checkOutToken = checkoutTokenOf(url);
    // An address may still arrive after the screen has lost focus, and it must not open another
    // payment.
    if (checkOutToken === undefined || checkOutToken === lastToken.current || !navigation.isFocused()) return;
    lastToken.current = checkOutToken;
    navigation.navigate(appScreens.payment_processing_screen, { checkOutToken });
  }

  return (
    <SellScreen>
      <InspectionFeeBand height={90} />
      <PaymentWebview
        ref={page}
        urlToLoad={AppConstants.PAYMENT_END_POINT}
        label="Card details"
        onAddress={handleAddress}
      />
    </SellScreen>
  );
}
