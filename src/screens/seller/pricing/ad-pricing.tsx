/*
 * Shows the forms for an ad's two prices. PublishedAdScreen mounts PriceForms only once the store
 * holds the opened ad, so useAdPricing can start from a loaded price. That one hook feeds the
 * forms, the spinner, the confirmation and both badge dialogs, which keeps them on the same state.
 */
import { VerticalDivider } from '@/components/layout/dividers';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { useTranslate } from '@/config/translate';
import { isAutarkoAd } from '@/helpers/market/seller';
import { BadgeType } from '@/helpers/market/seller-badges';
import type { ScreenProps } from '@/navigation/route-params';
import { PriceChangeConfirmationModal } from '@/widgets/price-change-confirmation/price-change-confirmation-modal';
import { NegotiableSheet } from '../badges/negotiable-sheet';
import { AutoBadgeModal } from '../badges/offer/auto-badge-modal';
import { FormColumn, PublishedAdScreen } from '../price-forms/published-ad-screen';
import { AdvertisingPriceForm } from './advertising-price-form';
import { LastPriceForm } from './last-price-form';
import { useAdPricing } from './use-ad-pricing';

type Props = ScreenProps<'pricing_component_screen'>;

export function AdPricing(props: Props) {
  const translate = useTranslate();
  return (
    <PublishedAdScreen title={translate('set_car_price')}>
      <PriceForms {...props} />
    </PublishedAdScreen>
  );
}

function PriceForms({ route: { params } }: Props) {
  const pricing = useAdPricing();
  const { ad } = pricing;
  // A value in the parameters wins, even false; the ad is judged when none was passed.
  const isAutarko = params?.isAutarko ?? isAutarkoAd(ad);

  function leaveWithToast(message?: string, color?: string) {
    // The toast belongs to the screen that passed showBaseToast, so it can outlast this one.
    // Without that function the screen simply closes.
    params?.showBaseToast?.(message, color);
    pricing.closeScreen();
  }

  // The last price and its divider are left out for seller-managed ads, as is the fee line.
  return (
    <>
      <FormColumn>
        <AdvertisingPriceForm ad={ad} hasFeeLine={!isAutarko} {...pricing.advertisingForm} />
        {!isAutarko && (
          <>
            <VerticalDivider />
            <LastPriceForm ad={ad} {...pricing.lastPriceForm} />
          </>
        )}
      </FormColumn>
      <AbsoluteSpinner isVisible={pricing.isBusy} />
      <PriceChangeConfirmationModal {...pricing.confirmation} />
      <NegotiableSheet ref={pricing.negotiableSheet} onRemove={pricing.removeBadge} />
      <AutoBadgeModal
        ref={pricing.badgeOffer}
        isPricingScreen
        badgeType={BadgeType.negotiable}
        showToast={leaveWithToast}
        goBack={pricing.closeScreen}
      />
    </>
  );
}
