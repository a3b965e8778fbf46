/*
 * Shows a picture named by the remote config as a banner that can be tapped. loadPicture picks the
 * path for the current language and measures the image, because the height on screen is worked out
 * from its proportions. Until there is a picture, the component draws nothing.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { CustomImage } from '@/components/pictures/custom-image';
import { measurePicture } from '@/components/pictures/measure-picture';
import { useTranslation } from '@/components/texts/use-translation';
import { FirebaseManager } from '@/config/firebase-manager';
import { getLanguageModePostFix } from '@/config/language';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { storage } from '@/platform/device/storage';
import { settings } from '@/platform/settings';
import { useLoaded } from '@/platform/views/use-loaded';
import { useAppSelector } from '@/store/hooks';

async function loadPicture() {
  const paths = FirebaseManager.sharedInstance.remoteConfig.banner_sheet_images;
  // Without configured paths the result is undefined, which keeps the banner away.
  if (!paths) return;
  const uri = `${settings.APP_API_URL}${paths[getLanguageModePostFix()]}`;
  return { uri, ...(await measurePicture(uri)) };
}

type AdTypeBannerProps = { loading: boolean; onPress?: () => void };

/** Leads to the explanation of the tiers. Once tapped, it is gone from the next start on. */
export function AdTypeBanner({ loading, onPress }: AdTypeBannerProps) {
  const isWanted = useAppSelector((state) => state.browseReducer.showAdTypeBanner);
  const picture = useLoaded(loadPicture);
  const label = useTranslation('ad_type_info_title');
  const { width } = useWindowDimensions();
  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (loading || !picture || !isWanted) return null;

  function open() {
    // The write is not awaited, so onPress runs at once and a failed write is merely logged.
    storage.set(AppConstants.AD_TYPE_BANNER_PRESSED, 'true').catch((error) => logData('tier banner', error));
    onPress?.();
  }

  // In a window 400 wide, a picture of 1000 by 300 gets a width of 372 and a height of 0.9 * 400 *
  // 300 / 1000 = 108.
  const size = { width: 0.93 * width, height: (0.9 * width * picture.height) / picture.width };
  return (
    <PressArea aria-label={label} style={styles.banner} onPress={open}>
      <CustomImage
        avoidTransform
        source={{ uri: picture.uri }}
        priority="high"
        resizeMode="stretch"
        style={[styles.picture, size]}
      />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  banner: { alignSelf: 'center', marginTop: 8, marginBottom: 10 },
  picture: { borderRadius: 12 },
});
