/*
 * Draws the form that earns the negotiable badge through a lower last price. The ad in the store
 * gives the highest price that qualifies, the slider picks one at or below it, and usePriceStep
 * takes the price together with the call that activates the badge. When the step is done the
 * screen closes, so there is no success view here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { StaticTexts } from '@/constants/static-texts';
import { translateWithAmounts } from '@/helpers/amounts';
import { BadgeType, NEGOTIABLE_DAYS } from '@/helpers/market/seller-badges';
import { camelize } from '@/helpers/text';
import { useCloseScreen } from '@/navigation/use-close-screen';
import { activateBadge } from '@/store/seller-actions/badges';
import { usePublishedAd } from '@/store/use-published-ad';
import { PriceChangeConfirmationModal } from '@/widgets/price-change-confirmation/price-change-confirmation-modal';
import { successFeeInWords } from '@/widgets/success-fee/rules';
import { FormColumn } from '../../price-forms/published-ad-screen';
import { formStyles } from '../../price-forms/styles';
import { useStartingValue } from '../../price-forms/use-starting-value';
import { AdPreview } from '../ad-preview';
import { InfoPoint } from '../info-point';
import { getNegotiableBounds } from '../rules';
import { badgeStyles } from '../styles';
import { usePriceStep } from '../use-price-step';
import { PriceCard, type SectionProps } from './price-card';

export function NegotiableSection({ hasFeeLine }: SectionProps) {
  const translate = useTranslate();
  const { ad, authToken } = usePublishedAd();
  const step = usePriceStep(BadgeType.negotiable, { onDone: useCloseScreen() });
  // A missing or unreadable price becomes 0, which keeps NaN out of the bounds, the comparison and
  // the texts.
  const negotiablePrice = Number(ad.negotiablePrice) || 0;
  // Kept from the first render: a later change of the ad does not move the limit that the seller
  // has read in the first point. The slider's bounds do follow the ad.
  const [minimumLastPrice] = useState(negotiablePrice);
  // The test passed along accepts a chosen price up to the ad's current negotiable price, and is
  // made anew with each render.
  const [lastPrice, setLastPrice] = useStartingValue(negotiablePrice, (chosen) => chosen <= negotiablePrice);
  // The price comes after the spread, so the fee is worked out for the slider's price and not for
  // the advertised one.
  const fee = successFeeInWords({ ...ad, price: lastPrice });

  // The badge call is handed over and not made here, so that the price step decides when it runs.
  const submit = () =>
    step.submit({
      price: lastPrice,
      badgeLabel: StaticTexts.NEGOTIABLE_LABEL,
      onActivateBadgePressed: () => activateBadge(authToken, ad.carId, BadgeType.negotiable),
    });

  // The slider's top is the negotiable price merely truncated, not rounded up to a step: for
  // 80,300 it is 80,300, a price the button accepts. The fee is tested with a double negation
  // because a bare 0 or empty string would itself be rendered, outside a Text. In the fee sentence
  // the first "currency" is dropped with its space, and "ammount" is the placeholder as the text
  // spells it, so it must be kept.
  return (
    <>
      <FormColumn>
        <View style={badgeStyles.points}>
          <InfoPoint>
            {translateWithAmounts(StaticTexts.NEGOTIABLE_BADGE_INF0_POINTS[0], {
              XXX: Math.trunc(minimumLastPrice),
            })}
          </InfoPoint>
          <InfoPoint>{`${translate('badge_applied_once')} ${NEGOTIABLE_DAYS} ${translate('days')}`}</InfoPoint>
        </View>
        <PriceCard
          heading="update_earn_badge1"
          bounds={getNegotiableBounds(negotiablePrice)}
          price={lastPrice}
          buttonTitle={camelize(translate('update_get_badge'))}
          refusal={step.refusal}
          disabled={lastPrice > minimumLastPrice}
          onChange={(price) => {
            // A refusal belongs to the price that was submitted, so it goes once the slider moves.
            step.clearRefusal();
            setLastPrice(price);
          }}
          onSubmit={submit}
        >
          {hasFeeLine && !!fee && (
            <Text style={formStyles.feeLine}>
              {translate('success_fee_apply')
                .replace(/currency ?/, '')
                .replace('ammount', String(fee))}
            </Text>
          )}
        </PriceCard>
        <AdPreview hasCaption badgeType={BadgeType.negotiable} />
      </FormColumn>
      <AbsoluteSpinner isVisible={step.isBusy} />
      <PriceChangeConfirmationModal {...step.confirmation} />
    </>
  );
}
