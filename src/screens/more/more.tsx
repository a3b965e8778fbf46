/*
 * Assembles the More screen from header, menu rows, footer and the overlays the rows open. menuFor
 * picks the rows, RegionBasedAccess gates each by its slug, and a tap runs the entry of actions
 * under the row's id. The alert, rating dialog and contact form are mounted once here and driven
 * through refs. A showFeedback route param opens the rating dialog when the screen gains focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { isAccessible, RegionBasedAccess } from '@/components/layout/region-based-access';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { DropDownAlert, type DropDownAlertHandle } from '@/components/toasts/drop-down-alert';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { RateAppDialog, type RateAppDialogHandle } from '@/prompts/rating/rate-app-dialog';
import { useAppSelector } from '@/store/hooks';
import { ContactUs, type ContactUsHandle } from './contact-us';
import { menuActions, openAccount } from './menu-actions';
import { MenuRow } from './menu-row';
import { MoreFooter } from './more-footer';
import { MoreHeader } from './more-header';
import { menuFor, slugOf } from './rules';

const { colors, styleConstants } = AppTheme;

export function More({ navigation, route }: ScreenProps<'more_initial'>) {
  const isSeller = useAppSelector(({ authReducer }) => authReducer.userState === 'Seller');
  // Travels to the profile or login screen as a param, so that screen can reach the alert mounted
  // here.
  const dropDownAlertRef = useRef<DropDownAlertHandle>(null);
  const rating = useRef<RateAppDialogHandle>(null);
  const contactUs = useRef<ContactUsHandle>(null);
  const hasHeader = isAccessible('enable_login');
  const showFeedback = route.params?.showFeedback;

  useFocusEffect(
    useCallback(() => {
      if (!showFeedback) return;
      rating.current?.openDialog();
      // Clearing the param changes the callback, so the effect runs again and stops at the guard;
      // without this the dialog would reopen on each return to the screen.
      navigation.setParams({ showFeedback: false });
    }, [navigation, showFeedback]),
  );

  // Needs a handler for each id in MENU, or the lookup by item.id below finds none.
  const actions = {
    ...menuActions,
    feedback: () => rating.current?.openDialog(),
    contactUs: () => contactUs.current?.setContactUsModelVisible(true),
  };

  // Without the header the wrapper claims the top inset itself, and the status bar turns to dark
  // text over the white screen.
  return (
    <ScreenWrapper edges={hasHeader ? [] : ['top']} style={styles.screen}>
      <FocusAwareStatusBar barStyle={hasHeader ? 'light-content' : 'dark-content'} />
      {hasHeader && (
        <MoreHeader onBack={navigation.goBack} onAccountPress={() => openAccount({ dropDownAlertRef })} />
      )}
      <ScrollView contentContainerStyle={styles.menu}>
        {menuFor(isSeller).map((item, place) => (
          <RegionBasedAccess key={item.id} slug={slugOf(item)}>
            <MenuRow item={item} isFirst={place === 0} onPress={actions[item.id]} />
          </RegionBasedAccess>
        ))}
      </ScrollView>
      <MoreFooter />
      <DropDownAlert ref={dropDownAlertRef} alertType="success" />
      <RateAppDialog ref={rating} />
      <ContactUs ref={contactUs} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  menu: { paddingHorizontal: styleConstants.universal_padding, paddingVertical: 8 },
});
