/*
 * Shows the seller's sliders for price, mileage and badge, and the spectrum slider above a row of
 * dotted lines. Each slider has its own state and moves alone: the string it reports is stored,
 * shown as the specimen's report, and handed back as a `range` of one number.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DottedLineView } from '@/components/slider/dotted-line-view';
import { SellerSlider } from '@/components/slider/seller-slider';
import { SpectrumSlider } from '@/components/slider/spectrum-slider';
import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { Specimen, say } from '../specimen';

const { colors } = AppTheme;
/**
 * Translation keys that double as React keys, so they have to stay distinct. Their order is the
 * order of the dotted lines.
 */
const BANDS = ['sell_in_days', 'sell_in_weeks', 'might_not_sell'];

export function SellerSliders() {
  // Kept as strings because the setters serve directly as change handlers, and `Number` converts
  // on the way back. The text must be plain digits: '85000' gives 85000, but '85,000' would give
  // NaN.
  const [price, setPrice] = useState('85000');
  // Starts at the very end of its track, which is also 301,000.
  const [mileage, setMileage] = useState('301000');
  const [badgePrice, setBadgePrice] = useState('60000');
  const [marketPrice, setMarketPrice] = useState('100000');

  // Shared by the three price sliders; mileage brings its own limits. Steps of 500 divide the
  // track into 80, and the starting price of 85,000 lies on step 50.
  const track = { min: 60_000, max: 100_000, stepsValue: 500 };
  // `as const` keeps 'center' a literal type. Without it the value would widen to string, which
  // `alignSelf` does not accept.
  const onWhite = {
    filterTextStyle: { color: colors.black },
    sliderContainerStyle: { alignSelf: 'center' },
  } as const;

  // The negative margin on the spectrum slider draws the row of lines up by 30, and
  // `pointerEvents: 'none'` keeps that row from catching touches meant for the slider. In the
  // labels, `replace` with a string pattern turns only the first `<br>` into a line break.
  return (
    <>
      <Specimen name="SellerSlider: price" report={price}>
        <SellerSlider
          {...track}
          {...onWhite}
          isToolTipVisible
          showAsterisk
          sliderType="price"
          filterText={say('Asking price', 'السعر المطلوب')}
          range={[Number(price)]}
          onPriceValueChange={setPrice}
        />
      </Specimen>
      <Specimen name="SellerSlider: mileage" report={mileage}>
        <SellerSlider
          {...onWhite}
          isCenterLabel
          sliderType="mileage"
          filterText={translate('filter_label_22')}
          mileageUnit={translate('km_tag')}
          min={0}
          max={301_000}
          stepsValue={1000}
          marginTop={0}
          range={[Number(mileage)]}
          onMileageValueChange={setMileage}
        />
      </Specimen>
      <Specimen name="SellerSlider: badge" report={badgePrice}>
        <SellerSlider
          {...track}
          {...onWhite}
          isPriceBadge
          isToolTipVisible
          sliderType="badge"
          filterText={say('New price', 'السعر الجديد')}
          rangeColor={colors.great_badge}
          range={[Number(badgePrice)]}
          onPriceValueChange={setBadgePrice}
        />
      </Specimen>
      <Specimen name="SpectrumSlider, DottedLineView" report={marketPrice}>
        <SpectrumSlider
          {...track}
          isToolTipVisible
          sliderType="price"
          filterText={say('Advertised price', 'سعر الإعلان')}
          range={[Number(marketPrice)]}
          containerStyle={{ marginBottom: -30 }}
          innerSliderStyles={{ marginTop: 20 }}
          onPriceValueChange={setMarketPrice}
        />
        <View style={{ flexDirection: 'row', pointerEvents: 'none' }}>
          {BANDS.map((band) => (
            <DottedLineView
              key={band}
              bottomText={translate(band).replace('<br>', '\n')}
              containerStyle={{ flex: 1 }}
            />
          ))}
        </View>
      </Specimen>
    </>
  );
}
