import { StyleSheet } from 'react-native';
import { CustomImage } from '@/components/pictures/custom-image';
import { AppImages } from '@/constants/app-images';

type CarPhotoProps = {
  url: string | undefined;
  /** A copy that is there sooner. It lies under the photo, and stays when that fails. */
  quickUrl?: string;
  label?: string;
  isUrgent?: boolean;
  onLoadEnd?: () => void;
};

/** Fills its parent. The placeholder stays until a photo has loaded, and for good when none does. */
export function CarPhoto({ url, quickUrl, label, isUrgent, onLoadEnd }: CarPhotoProps) {
  const hasQuickLayer = Boolean(quickUrl) && quickUrl !== url;

  return (
    <>
      {hasQuickLayer && <CarPhoto url={quickUrl} isUrgent />}
      <CustomImage
        avoidTransform
        source={url ? { uri: url } : undefined}
        alt={label}
        priority={isUrgent ? 'high' : 'normal'}
        cachePolicy="memory-disk"
        placeholder={hasQuickLayer ? undefined : AppImages.PLACE_HOLDER_IMAGE}
        placeholderContentFit="cover"
        onLoadEnd={onLoadEnd}
        style={StyleSheet.absoluteFill}
      />
    </>
  );
}
