/*
 * Lays out Home as one scrolling column between a fixed header and the overlays for toasts and
 * prompts. User, appointments and the sign-in handler come from useHome, the banners from the
 * store, and most sections fetch what they show by themselves. The lower part is held back for a
 * moment so that the first frames have less to draw.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { DropDownAlert, type DropDownAlertHandle } from '@/components/toasts/drop-down-alert';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import { useTimeout } from '@/helpers/use-timeout';
import type { ScreenProps } from '@/navigation/route-params';
import { useHomeCarousel } from '@/store/home-carousel-data';
import { AdSize, GoogleAdsBanner } from '@/widgets/google-ads-banner/google-ads-banner';
import { MakesFilter } from '@/widgets/makes-filter/makes-filter';
import { HomePrompts } from './chores/home-prompts';
import { onPressCarouselSlide } from './follow-banner';
import { applyMakesFilter } from './open-search';
import { PersonalizedSearchCard } from './recent-searches/personalized-search-card';
import { SearchByLists } from './search-by/search-by-lists';
import { CarCarousels } from './sections/car-carousels';
import { CarouselCustom } from './sections/carousel-custom';
import { DesignDevices } from './sections/design-devices';
import { HomeHeader } from './sections/home-header';
import { HorizontalImageList } from './sections/horizontal-image-list';
import { LoginComponent } from './sections/login-component';
import { SearchEntry } from './sections/search-entry';
import { UpcomingAppointments } from './sections/upcoming-appointments';
import { useHome } from './use-home';

/** What lies below the window is drawn after the first frames. */
const BELOW_THE_WINDOW_MS = 150;

/**
 * The toast and the prompts stand outside the ScrollView, so they don't scroll away with the
 * sections. Without a user the login section appears, and it shares its handler with the avatar in
 * the header.
 */
export function HomeScreen(props: ScreenProps<'home_screen'>) {
  // Filled by DropDownAlert when it mounts and handed to useHome, which can so show a toast
  // without a render here. It is null until then, so callers need the optional call.
  const toast = useRef<DropDownAlertHandle>(null);
  const { user, appointments, authHandler } = useHome(props, toast);
  const banners = useHomeCarousel();
  // While false, SearchByLists gets a limit of 3, and the second ad and the partner logos aren't
  // mounted. After 150 ms the limit is lifted and both are added below.
  const [isWhole, setWhole] = useState(false);
  useTimeout(() => setWhole(true), BELOW_THE_WINDOW_MS);

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <HomeHeader user={user} onAvatarPress={authHandler} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <DesignDevices />
        {!user && <LoginComponent onPress={authHandler} />}
        <View style={styles.search}>
          <SearchEntry />
          <MakesFilter anyMake applyMakesFilter={applyMakesFilter} />
        </View>
        <PersonalizedSearchCard />
        <UpcomingAppointments title="upcoming_appointments" data={appointments} />
        <CarouselCustom listData={banners} onPressItem={onPressCarouselSlide} />
        <CarCarousels />
        <AdSlot adUnitID={AppConstants.HOME_BELOW_RECENTLY_VIEWED} />
        <SearchByLists most={isWhole ? undefined : 3} />
        {isWhole && (
          <>
            <AdSlot adUnitID={AppConstants.HOME_BELOW_LIFESTYLE_FILTERS} />
            <HorizontalImageList
              title="trusted_partners_heading"
              images={FirebaseManager.sharedInstance.remoteConfig.trusted_partner_logos}
            />
          </>
        )}
      </ScrollView>
      <DropDownAlert ref={toast} alertType="success" />
      <HomePrompts />
    </View>
  );
}

/**
 * Gives Home's ads the same size, location and spacing, so that a slot differs by its unit ID
 * alone.
 */
function AdSlot({ adUnitID }: { adUnitID: string }) {
  return (
    <GoogleAdsBanner
      location="Home Screen"
      adUnitID={adUnitID}
      adSize={AdSize.MEDIUM_RECTANGLE}
      customStyle={styles.ad}
    />
  );
}

/**
 * The content's top padding belongs to the scrolled container, so it moves away with the sections.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.colors.primary },
  content: { paddingTop: 12 },
  search: { gap: 11, marginBottom: 23 },
  ad: { marginBottom: 20 },
});
