/*
 * Draws the coloured bar that tells whether a car is a dealer's, inspected or listed by its
 * seller. The two flags give the tier, and the tier with the sold flag gives the gradient, title
 * and logo width. Pressing the logo, and the title too unless the car is inspected, asks the
 * parent to explain the tier. An unsold inspected car has its selling points listed below.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { Loader } from '@/components/progress/loader';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { getSafeORAutarkoLogo } from '@/helpers/market/listings';
import type { SellingPoint } from '@/network/operations/car-extras';
import { getTier } from '@/search/tier';
import { AdTypeUSP } from './ad-type-usp';
import { getTierLook } from './rules';

type AdTypeProps = {
  isDealerCar: boolean;
  isInspected: boolean;
  isSold: boolean;
  isLoading: boolean;
  uspData: SellingPoint[] | undefined;
  uspDataLoading: boolean;
  onPress: () => void;
};

const { colors, styleConstants } = AppTheme;
/**
 * Translation keys, read out as the label of the logo, which has no text of its own. There must be
 * one for each tier.
 */
const TIER_NAMES = { dealer: 'dealer_label', inspected: 'vettora_cars', sellerManaged: 'autarko_cars' };

/** The bar under the photos that names the car's tier and, for an inspected car, what that includes. */
export function AdType({
  isDealerCar,
  isInspected,
  isSold,
  isLoading,
  uspData,
  uspDataLoading,
  onPress,
}: AdTypeProps) {
  const tier = getTier(isDealerCar, isInspected);
  const { gradient, title, logoWidth } = getTierLook(tier, isSold);
  const name = useTranslation(TIER_NAMES[tier]);
  // Covers the selling points as well as the record, so title and tiles appear together. A
  // dealer's title does not wait, since no tiles belong to it.
  const isWaiting = isLoading || uspDataLoading;
  // Undefined makes the presses do nothing. The selling points are left out of this test, so the
  // logo can already be pressed while they load.
  const explain = isSold || isLoading ? undefined : onPress;

  // For an inspected car the title is a plain heading for the tiles, without the info icon or a
  // press; only the logo opens the explanation.
  return (
    <LinearGradient colors={gradient} start={{ x: 0, y: 0 }} end={{ x: 0.75, y: 0 }} style={styles.bar}>
      <View style={styles.row}>
        {isWaiting && !isDealerCar ? (
          <View style={styles.titleLoader}>
            <Loader height={24} />
          </View>
        ) : (
          <PressArea hitSlop={12} onPress={isInspected ? undefined : explain} style={styles.title}>
            <Text isDynamic numberOfLines={1} style={[faces.bold, styles.titleText]}>
              {title}
            </Text>
            {!isInspected && (
              <Icon avoidTransform source={AppIcons.IC_INFO_ICON} size={16} tintColor={colors.white} />
            )}
          </PressArea>
        )}
        <PressArea aria-label={name} hitSlop={12} onPress={explain}>
          <Icon
            avoidTransform
            source={getSafeORAutarkoLogo({ autarko: !isInspected, isDealer: isDealerCar, isSold })}
            size={logoWidth}
            height={24}
          />
        </PressArea>
      </View>
      {tier === 'inspected' && !isSold && <AdTypeUSP isLoading={isWaiting} data={uspData} />}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: styleConstants.universal_padding },
  row: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  titleText: { flexShrink: 1, color: colors.white },
  titleLoader: { flexShrink: 1, width: 200, opacity: 0.4 },
});
