/*
 * Holds what the price-earned badges share: a card with slider, refusal and button, and a line for
 * the success fee. The card keeps no state. The section owns the price, passes it in and gets
 * changes back through onChange, so a section that ignores onChange would leave the price as it
 * was.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { SellerSlider } from '@/components/slider/seller-slider';
import type { TranslationKey } from '@/config/texts/translation-key';
import { useTranslate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import { PriceError } from '@/widgets/price-input/price-input';
import { SuccessFeeView } from '@/widgets/success-fee/success-fee-view';
import type { Bounds } from '../../price-forms/bounds';
import { formStyles, useColumnWidth } from '../../price-forms/styles';
import { badgeStyles, CARD_INSET } from '../styles';

export type SectionProps = { hasFeeLine: boolean };

/**
 * The heading is a translation key and is translated in the card, unlike the button's title.
 */
type PriceCardProps = {
  heading: TranslationKey;
  bounds: Bounds;
  price: number;
  /** Shown as given, and so is the refusal. */
  buttonTitle: string;
  refusal?: string;
  /**
   * Affects the button alone. The slider stays usable, so the seller can move back to a price that
   * counts.
   */
  disabled?: boolean;
  onChange: (price: number) => void;
  /**
   * Carries no price: the section submits the one it holds.
   */
  onSubmit: () => void;
  /** The fee line. */
  children?: ReactNode;
};

/** The form of a badge that a lower price earns. */
export function PriceCard({
  heading,
  bounds,
  price,
  buttonTitle,
  refusal,
  disabled,
  onChange,
  onSubmit,
  children,
}: PriceCardProps) {
  const translate = useTranslate();

  // The range has a single entry, hence one thumb. The slider's length is the column's width less
  // the card's inset on both sides, so a change of the inset has to go through CARD_INSET. The
  // width comes from a hook called within the markup, which is sound while nothing returns before
  // it. The slider's value is turned into a number before it reaches the section.
  return (
    <View style={badgeStyles.card}>
      <SellerSlider
        {...bounds}
        isPriceBadge
        sliderType="badge"
        filterText={translate(heading)}
        stepsValue={AppConstants.ROUND_OF_VALUE}
        range={[price]}
        sliderLength={useColumnWidth() - 2 * CARD_INSET}
        marginTop={4}
        marginBotttom={0}
        onPriceValueChange={(digits) => onChange(Number(digits))}
      />
      <PriceError>{refusal}</PriceError>
      <QZButton
        title={buttonTitle}
        disabled={disabled}
        containerStyle={formStyles.submit}
        onPress={onSubmit}
      />
      {children}
    </View>
  );
}

/**
 * The price follows the spread on purpose: in the other order the ad's own price would replace the
 * slider's.
 */
export function FeeLine({ ad, price }: { ad: Partial<SellerPortalData>; price: number }) {
  return <SuccessFeeView withoutEstric {...ad} price={price} />;
}
