import { ScrollView, StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { RefreshControl } from '@/platform/views/refresh-control';
import { asListing } from '@/search/car/known-car';
import { CustomTopHeader, DetailHeader } from './detail-header';
import { DetailPlaceholder } from './detail-placeholder';
import { CarDetailInfo } from './info/car-detail-info';
import { ImagesSection } from './photos/images-section';
import { initializeData } from './rules';
import { SoldStrip } from './sold-strip';
import { useCarDetail } from './use-car-detail';

const { colors } = AppTheme;

/** A link may hand the open screen another car. That one gets a fresh page, with nothing of the last. */
export function CarDetail(props: ScreenProps<'car_detail'>) {
  return <CarPage key={initializeData(props.route.params ?? {}).inspectionID} {...props} />;
}

function CarPage(props: ScreenProps<'car_detail'>) {
  const { navigation, route } = props;
  const page = useCarDetail(props);
  const { algoliaData, carDetailData, textGenerator, isCarSold, isLoading } = page;

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <DetailHeader
        secondaryHeader={page.secondaryHeader}
        headerUpperTitle={textGenerator.headerUpperPartText()}
        headerLowerTitle={textGenerator.headerLowerPartText()}
        photo={algoliaData.photo ?? carDetailData?.car?.info?.profilePic}
        isCarSold={isCarSold}
        onBack={navigation.goBack}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={page.toggleHeader}
        refreshControl={
          isCarSold ? undefined : (
            <RefreshControl
              refreshing={page.refreshing}
              onRefresh={page.onReload}
              tintColor={colors.primary_500}
            />
          )
        }
      >
        <CustomTopHeader />
        <ImagesSection
          // Drawn anew, it asks again for the photos that failed.
          key={page.reloadCount}
          carData={algoliaData}
          listing={asListing(algoliaData)}
          carDetailData={carDetailData}
          isLoading={isLoading}
          isCarSold={isCarSold}
          isDeepLinked={Boolean(route.params?.ids)}
          refreshListing={page.refreshListing}
        />
        <CarDetailInfo
          algoliaData={algoliaData}
          carDetailData={carDetailData}
          textGeneratorInstance={textGenerator}
          isLoading={isLoading}
          isCarSold={isCarSold}
        />
        {isLoading && <DetailPlaceholder />}
      </ScrollView>
      {isCarSold && <SoldStrip onBrowseMoreCars={page.onBrowseMoreCarsPressed} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
