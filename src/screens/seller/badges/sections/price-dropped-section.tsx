/*
 * Draws the form that earns the price-dropped badge through a lower advertised price. The slider's
 * price goes to usePriceStep along with the call that activates the badge. On success a notice
 * opens over the form, and a timer closes first the notice and then the screen. The preview
 * follows the slider throughout, in its price and in its percent.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useTranslate } from '@/config/translate';
import { StaticTexts } from '@/constants/static-texts';
import { translateWithAmounts } from '@/helpers/amounts';
import { BadgeType } from '@/helpers/market/seller-badges';
import { floorValueTo500 } from '@/helpers/numbers';
import { camelize } from '@/helpers/text';
import { useTimer } from '@/helpers/use-timeout';
import { useCloseScreen } from '@/navigation/use-close-screen';
import { activateBadge } from '@/store/seller-actions/badges';
import { usePublishedAd } from '@/store/use-published-ad';
import { PriceChangeConfirmationModal } from '@/widgets/price-change-confirmation/price-change-confirmation-modal';
import { FormColumn } from '../../price-forms/published-ad-screen';
import { useStartingValue } from '../../price-forms/use-starting-value';
import { AdPreview } from '../ad-preview';
import { InfoPoint } from '../info-point';
import { AutoBadgeModal, type AutoBadgeModalHandle } from '../offer/auto-badge-modal';
import { getPreviewDrop, getPriceDroppedBounds } from '../rules';
import { badgeStyles } from '../styles';
import { usePriceStep } from '../use-price-step';
import { FeeLine, PriceCard, type SectionProps } from './price-card';

/**
 * How long the notice stays before the screen closes under it.
 */
const NOTICE_MS = 3000;

export function PriceDroppedSection({ hasFeeLine }: SectionProps) {
  const translate = useTranslate();
  const closeScreen = useCloseScreen();
  const { ad, authToken } = usePublishedAd();
  // onSuccess can be named before its text because function declarations are hoisted. It reads
  // timer and notice, which are constants set further down, so it must not be called during this
  // render.
  const step = usePriceStep(BadgeType.priceDropped, { onDone: onSuccess });
  const timer = useTimer();
  const notice = useRef<AutoBadgeModalHandle>(null);
  const droppedPrice = Number(ad.droppedPrice) || 0;
  // The limit from the first render, for the texts and the button. It stays the same when the
  // applied change alters the ad, while the bounds and the starting value use the current price.
  const [minimumDroppedPrice] = useState(droppedPrice);
  const [price, setPrice] = useStartingValue(droppedPrice, (chosen) => chosen <= droppedPrice);

  // The badge is already applied by now, and the notice is told so through isApplied. The optional
  // calls let the timer run its course if the notice is no longer mounted.
  function onSuccess() {
    notice.current?.toggleModal(true);
    timer.start(() => {
      notice.current?.toggleModal(false);
      closeScreen();
    }, NOTICE_MS);
  }

  // Activation is passed as a callback, to be run by the price step.
  const submit = () =>
    step.submit({
      price,
      badgeLabel: StaticTexts.PRICE_DROPPED_LABEL,
      onActivateBadgePressed: () => activateBadge(authToken, ad.carId, BadgeType.priceDropped),
    });

  // The slider's top is rounded up to a step, so it can pass the limit: with 52,300 it reaches
  // 52,500, and there the button is disabled. The preview shows the price floored to 500, 52,300
  // as 52,000, but its percent is worked out from the price as chosen.
  return (
    <>
      <FormColumn>
        <View style={badgeStyles.points}>
          {StaticTexts.PRICE_DROPPED_BADGE_INF0_POINTS.map((key) => (
            <InfoPoint key={key}>
              {translateWithAmounts(key, { XXX: Math.trunc(minimumDroppedPrice) })}
            </InfoPoint>
          ))}
        </View>
        <PriceCard
          heading="update_ad_price"
          bounds={getPriceDroppedBounds(droppedPrice)}
          price={price}
          buttonTitle={camelize(translate('update_get_badge'))}
          refusal={step.refusal}
          disabled={Math.trunc(price) > minimumDroppedPrice}
          onChange={(next) => {
            // The old refusal does not apply to a new price.
            step.clearRefusal();
            setPrice(next);
          }}
          onSubmit={submit}
        >
          {hasFeeLine && <FeeLine ad={ad} price={price} />}
        </PriceCard>
        <AdPreview
          hasCaption
          badgeType={BadgeType.priceDropped}
          price={floorValueTo500(price)}
          priceDropped={getPreviewDrop(ad, price)}
        />
      </FormColumn>
      <PriceChangeConfirmationModal {...step.confirmation} />
      <AutoBadgeModal isApplied ref={notice} badgeType={BadgeType.priceDropped} />
    </>
  );
}
