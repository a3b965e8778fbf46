import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/progress/loader';
import { BadgesList } from './badges-list';
import { CarInformation, type CarInformationProps } from './car-information';
import { FinanceInformation } from './finance-information';
import { PriceInformation } from './price-information';
import { SIDE_PADDING } from './styles';

/** Title, facts and price are there from the tap; badges and finance come with the record. */
export function CarDetailInfo(props: CarInformationProps) {
  const { algoliaData, carDetailData, textGeneratorInstance, isLoading, isCarSold } = props;
  const isOnSale = carDetailData && !isCarSold;
  // A link names no price, and "AED 0" is not one.
  const hasPrice = Boolean(carDetailData ?? algoliaData.salePrice);

  return (
    <View style={styles.block}>
      <CarInformation {...props} />
      {isOnSale && <BadgesList carDetailData={carDetailData} />}
      {hasPrice && (
        <PriceInformation
          price={textGeneratorInstance.price()}
          oldPrice={carDetailData?.car?.old_price}
          isCarSold={isCarSold}
        />
      )}
      {!hasPrice && isLoading && <Loader width={35} height={40} style={styles.priceLoader} />}
      {isOnSale && <FinanceInformation carDetailData={carDetailData} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: 20 },
  priceLoader: { marginTop: 24, marginStart: SIDE_PADDING },
});
