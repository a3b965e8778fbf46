/*
 * Shows a web page under the app's header, and follows a checkout that runs in it. The route's
 * parameters give the address, the title and the optional helpline button. Addresses reported by
 * the web view go to useCheckoutWatch, which also supplies the header's back action, so both ways
 * out end in the same place.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { onCallBtnTapped } from '@/helpers/device-actions';
import { isAndroid } from '@/helpers/system';
import type { ScreenProps } from '@/navigation/route-params';
import { settings } from '@/platform/settings';
import { generateUri } from '@/widgets/web-page/rules';
import { WebViewStyles } from '@/widgets/web-page/web-view-styles';
import { PRIVATE_BROWSING, WebViewWrapper } from '@/widgets/web-page/web-view-wrapper';
import { useCheckoutWatch } from './use-checkout-watch';

type Props = ScreenProps<'web_view_component'>;

/**
 * A new uri changes the key, so React mounts WebPage again and the refs in useCheckoutWatch start
 * as false. Without that, a second checkout would inherit hasLeft from the first and ignore its
 * own exit.
 */
export function WebViewComponent(props: Props) {
  // Handed another address, the open screen starts anew.
  return <WebPage key={props.route.params?.uri} {...props} />;
}

function WebPage(props: Props) {
  // The defaults apply to undefined alone. A route without parameters therefore opens
  // MAP_REVIEW_URL.
  const {
    uri = settings.MAP_REVIEW_URL,
    title,
    headerTranslate = true,
    headerRight,
    authToken,
    forceNoParams,
  } = props.route.params ?? {};
  const shownTitle = useTranslation(title, headerTranslate);
  // The hook reads its callbacks and forceNoParams from the same route. With forceNoParams set it
  // ignores the addresses, so the back button then never reports a payment.
  const { handleWebViewNavigationStateChange, onLeftIconClick } = useCheckoutWatch(props);

  // A page may run under an iPhone's home bar, but Android's buttons would cover its end.
  return (
    <ScreenWrapper edges={isAndroid() ? ['bottom'] : []} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader
        whiteback
        title={shownTitle}
        onBackPress={onLeftIconClick}
        customRightButtonComponent={() => headerRight && <HelplinePill />}
      />
      <WebViewWrapper
        {...PRIVATE_BROWSING}
        source={{ uri: generateUri(uri, authToken, forceNoParams) }}
        forceNoParams={forceNoParams}
        onNavigationStateChange={handleWebViewNavigationStateChange}
      />
    </ScreenWrapper>
  );
}

/**
 * Shown when the route sets headerRight. The hitSlop widens the touch area by 8 on each side of
 * the small button.
 */
function HelplinePill() {
  return (
    <View style={[WebViewStyles.headerRightContainer, WebViewStyles.headerRightInner]}>
      <PressArea hitSlop={8} onPress={onCallBtnTapped} style={WebViewStyles.callButton}>
        <Icon source={AppIcons.CALL_NEW_ICON} size={14} avoidTransform />
        <Text style={WebViewStyles.callButtonText}>Call helpline</Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppTheme.colors.white } });
