import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/loader';
import type { CarDetailResponse } from '@/network/car-detail';
import { isKnownByMoreThanIds, type KnownCar } from '../rules';
import type { DetailTexts } from '../text-generator';
import { BadgesList } from './badges-list';
import { CarInformation } from './car-information';
import { FinanceInformation } from './finance-information';
import { PriceInformation } from './price-information';
import { SIDE_PADDING } from './styles';

type CarDetailInfoProps = {
  car: KnownCar;
  record: CarDetailResponse | undefined;
  texts: DetailTexts;
  isLoading: boolean;
  isSold: boolean;
};

/** Title, facts and price are there from the tap; badges and finance come with the record. */
export function CarDetailInfo({ car, record, texts, isLoading, isSold }: CarDetailInfoProps) {
  const isOnSale = record && !isSold;
  // A link names no price, and "AED 0" is not one.
  const hasPrice = Boolean(record ?? car.salePrice);

  return (
    <View style={styles.block}>
      <CarInformation
        texts={texts}
        inspectionId={car.inspectionID || record?.car?.inspectionId || 0}
        isReady={isKnownByMoreThanIds(car) || !isLoading}
        hasLocation={Boolean(record)}
        isSold={isSold}
      />
      {isOnSale && <BadgesList record={record} />}
      {hasPrice && (
        <PriceInformation price={texts.price()} oldPrice={record?.car?.old_price} isSold={isSold} />
      )}
      {!hasPrice && isLoading && <Loader width={35} height={40} style={styles.priceLoader} />}
      {isOnSale && <FinanceInformation record={record} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: 20 },
  priceLoader: { marginTop: 24, marginStart: SIDE_PADDING },
});
