import { ScrollView, StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/focus-aware-status-bar';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { RefreshControl } from '@/platform/refresh-control';
import { CustomTopHeader, DetailHeader } from './detail-header';
import { DetailPlaceholder } from './detail-placeholder';
import { CarDetailInfo } from './info/car-detail-info';
import { ImagesSection } from './photos/images-section';
import { getKnownCar } from './rules';
import { SoldStrip } from './sold-strip';
import { useCarDetail } from './use-car-detail';

const { colors } = AppTheme;

/** A link may hand the open screen another car. That one gets a fresh page, with nothing of the last. */
export function CarDetail(props: ScreenProps<'car_detail'>) {
  return <CarPage key={getKnownCar(props.route.params ?? {}).inspectionID} {...props} />;
}

function CarPage(props: ScreenProps<'car_detail'>) {
  const { navigation, route } = props;
  const page = useCarDetail(props);
  const { car, record, texts, isSold, isLoading } = page;

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <DetailHeader
        isTitleBar={page.hasTitleBar}
        texts={texts}
        photo={car.photo ?? record?.car?.info?.profilePic}
        isSold={isSold}
        onBack={navigation.goBack}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={page.onScroll}
        refreshControl={
          isSold ? undefined : (
            <RefreshControl
              refreshing={page.isRefreshing}
              onRefresh={page.onReload}
              tintColor={colors.primary_500}
            />
          )
        }
      >
        <CustomTopHeader />
        <ImagesSection
          car={car}
          listing={route.params?.data}
          record={record}
          isLoading={isLoading}
          isSold={isSold}
          isDeepLinked={Boolean(route.params?.ids)}
          onFavoriteChange={page.onFavoriteChange}
        />
        <CarDetailInfo car={car} record={record} texts={texts} isLoading={isLoading} isSold={isSold} />
        {isLoading && <DetailPlaceholder />}
      </ScrollView>
      {isSold && <SoldStrip onBrowseMoreCars={page.onBrowseMoreCars} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
