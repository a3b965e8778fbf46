import { StyleSheet, View } from 'react-native';
import { VerticalDivider } from '@/components/layout/dividers';
import { Icon } from '@/components/pictures/icon';
import { CurrencyText } from '@/components/texts/currency-text';
import { faces } from '@/components/texts/faces';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import type { PriceText } from '@/network/wire';
import { CarDetailInfoStyles as shared } from './styles';

type PriceInformationProps = { price: PriceText; oldPrice: PriceText | undefined; isCarSold: boolean };

const { colors, typography } = AppTheme;

export function PriceInformation({ price, oldPrice, isCarSold }: PriceInformationProps) {
  return (
    <View style={styles.block}>
      <Icon source={AppImages.DEVICES_GREEN_RIGHT_COMPLETE} size={18} height={40} style={styles.ornament} />
      <View style={[shared.section, styles.lines]}>
        <CurrencyText amountToShow={price} style={[faces.bold, styles.price, isCarSold && shared.sold]} />
        {!!oldPrice && <CurrencyText amountToShow={oldPrice} style={styles.oldPrice} />}
      </View>
      <VerticalDivider containerStyle={[shared.separator, styles.separator]} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: 24 },
  ornament: { position: 'absolute', top: 14, end: 0 },
  lines: { gap: 2 },
  price: { fontSize: typography.lg },
  oldPrice: { color: colors.gray_600, letterSpacing: 0.2, textDecorationLine: 'line-through' },
  separator: { marginTop: 15 },
});
