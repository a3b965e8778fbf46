/*
 * Shows a car's 3D page in a web view, under a header with a button to all photos. The hook owns
 * the stage, and this component draws what fits it: the web page while loading or loaded, the
 * failure view from then on. The web view's load and error events go back to the hook, so a
 * failure takes the page off the screen.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { Icon } from '@/components/pictures/icon';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { WebView } from '@/platform/views/web-view';
import { ThreeDFailure } from './three-d-failure';
import { useThreeDView } from './use-three-d-view';

const { colors, styleConstants } = AppTheme;
/**
 * Both the page's height and the base for centring it. A window 800 high gives a top margin of
 * (800 - 600) / 2 = 100; one below 600 gives 0, and the page may shrink.
 */
const PAGE_HEIGHT = 600;

/** The outside service's page in which one walks around the car. */
export function CarThreeDimensionalView(props: ScreenProps<'three_d_view_screen'>) {
  // The web view is mounted while loading, since its own load event ends that stage, and the
  // spinner lies over it. Once dismissed, the dialog goes but the photo behind it stays until the
  // screen has left.
  const { stage, uri, photoUrl, onLoadEnd, onFailure, onDismiss, onAllPhotosPress } = useThreeDView(props);
  // This is the whole window's height, header included, and it is read anew when the window
  // changes size.
  const { height } = useWindowDimensions();
  const title = useTranslation('3d_view');

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader
        whiteback
        title={title}
        onBackPress={props.navigation.goBack}
        customRightButtonComponent={() => <AllPhotosChip onPress={onAllPhotosPress} />}
      />
      <View style={styles.body}>
        {stage === 'loading' || stage === 'loaded' ? (
          <View style={[styles.page, { marginTop: Math.max((height - PAGE_HEIGHT) / 2, 0) }]}>
            <WebView
              uri={uri}
              label={title}
              scrollEnabled={false}
              scalesPageToFit
              sharedCookiesEnabled
              thirdPartyCookiesEnabled
              allowsBackForwardNavigationGestures
              onLoadEnd={onLoadEnd}
              onError={onFailure}
              onHttpError={onFailure}
            />
          </View>
        ) : (
          <ThreeDFailure photoUrl={photoUrl} isDialogShown={stage === 'failed'} onDismiss={onDismiss} />
        )}
        <AbsoluteSpinner isVisible={stage === 'loading'} />
      </View>
    </View>
  );
}

/**
 * The slop of 8 on each side makes the chip, 32 high, answer to touches over a height of 48.
 */
function AllPhotosChip({ onPress }: { onPress: () => void }) {
  return (
    <PressArea hitSlop={8} onPress={onPress} style={styles.chip}>
      <Icon source={AppIcons.IC_ALL_IMAGES} size={20} tintColor={colors.white} />
      <Text isDynamic addFontPadding style={[faces.medium, styles.chipText]}>
        all_photos
      </Text>
    </PressArea>
  );
}

/**
 * The negative margins make the page 20 wider than the body, which cuts off the overhang.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  body: { flex: 1, overflow: 'hidden' },
  page: { height: PAGE_HEIGHT, flexShrink: 1, marginHorizontal: -10 },
  chip: {
    minWidth: 108,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    marginEnd: styleConstants.universal_margin,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: colors.white_200,
  },
  chipText: { color: colors.white },
});
