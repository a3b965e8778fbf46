import { StyleSheet, View } from 'react-native';
import { DottedLineView } from '@/components/slider/dotted-line-view';
import { SellerSlider } from '@/components/slider/seller-slider';
import { SpectrumSlider } from '@/components/slider/spectrum-slider';
import { faces } from '@/components/texts/faces';
import { AppTheme } from '@/constants/app-theme';
import { PRICE_STEP, type PriceScale } from './rules';

type Props = {
  /** Shown as given. */
  title?: string;
  scale: PriceScale;
  price: number | string;
  onChange: (digits: string) => void;
  /** The length of the track. */
  width: number;
  /** Where a plain slider starts, if not with its scale. */
  plainMin?: number;
  /** Under a plain slider. */
  endLabels: readonly [string, string];
  hasTooltip?: boolean;
  disabled?: boolean;
};

const { colors } = AppTheme;

const SPEED_LABELS = ['Sell in \ndays', 'Sell in \nweeks', 'Might \nnot sell'];

/** The slider with which a seller sets the price of a car that is not on the market yet. */
export function PriceSlider({
  title,
  scale,
  price,
  onChange,
  width,
  plainMin,
  endLabels,
  hasTooltip,
  disabled,
}: Props) {
  const slider = {
    sliderType: 'price' as const,
    filterText: title,
    min: scale.min,
    max: scale.max,
    stepsValue: PRICE_STEP,
    range: [Number(price)],
    sliderLength: width,
    isToolTipVisible: hasTooltip,
    disabled,
    onPriceValueChange: onChange,
  };
  const marginTop = hasTooltip ? 22 : 4;

  if (scale.isSpectrum) {
    return (
      <View>
        <SpectrumSlider
          {...slider}
          containerStyle={styles.spectrum}
          innerSliderStyles={{ marginTop, marginStart: 0 }}
        />
        {scale.hasSpeedLabels && <ScaleLabels labels={SPEED_LABELS} />}
      </View>
    );
  }
  return (
    <View>
      <SellerSlider
        {...slider}
        min={plainMin ?? scale.min}
        marginTop={marginTop}
        marginBotttom={0}
        filterTextStyle={sliderTitle()}
      />
      <ScaleLabels labels={endLabels} />
    </View>
  );
}

/** For the `filterTextStyle` of a `SellerSlider` that stands near a price slider. */
export const sliderTitle = () => [faces.medium, styles.title];

/** Under a track: two labels at its ends, more of them evenly along it. */
export function ScaleLabels({ labels }: { labels: readonly string[] }) {
  return (
    <View style={[styles.labels, labels.length > 2 && styles.spread]}>
      {labels.map((label) => (
        <DottedLineView key={label} bottomText={label} bottomTextStyles={styles.label} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  spectrum: { marginBottom: 0 },
  title: { color: colors.black },
  labels: { flexDirection: 'row', justifyContent: 'space-between' },
  spread: { justifyContent: 'space-around' },
  label: { marginTop: 0, marginHorizontal: 0, color: colors.gray_700 },
});
