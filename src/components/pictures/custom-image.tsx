import { Image, type ImageContentFit, type ImageProps } from 'expo-image';
import { memo, useReducer } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { isRTL } from '@/config/language';
import { isIOS } from '@/helpers/system';
import { atNextReturn } from '@/platform/device/next-return';
import { askForPicture } from './ask-for-picture';

export type ImageSource = ImageProps['source'];
export type ResizeMode = 'center' | 'contain' | 'cover' | 'stretch';

export type CustomImageProps = Omit<ImageProps, 'resizeMode' | 'style'> & {
  style?: StyleProp<ImageStyle>;
  resizeMode?: ResizeMode;
  /** Keeps the picture's direction in Arabic, and the transform of its style. */
  avoidTransform?: boolean;
};

const CONTENT_FITS: Partial<Record<string, ImageContentFit>> = {
  center: 'scale-down',
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
};

async function retryUnlessGone(source: ImageSource, tryAgain: () => void) {
  const { uri } = Object(source);
  if (!uri || (await askForPicture(uri))?.status !== 404) tryAgain();
}

/**
 * Mirrored in Arabic. Screen readers pass over it unless it has an `alt`. One that does not arrive is fetched again
 * when the user returns, unless its server has none.
 */
export const CustomImage = memo(function CustomImage({
  avoidTransform,
  resizeMode,
  style,
  alt,
  source,
  onError,
  ...rest
}: CustomImageProps) {
  const [attempt, tryAgain] = useReducer((count: number) => count + 1, 0);
  const { tintColor, resizeMode: styleResizeMode, ...box }: ImageStyle = StyleSheet.flatten(style) ?? {};
  return (
    <Image
      key={attempt}
      source={source}
      accessibilityLabel={alt ?? ''}
      // Android reads whatever has a name, an iPhone only what is marked too.
      accessible={(isIOS() && !!alt) || undefined}
      contentFit={CONTENT_FITS[resizeMode ?? styleResizeMode ?? 'cover']}
      draggable={false}
      tintColor={typeof tintColor === 'string' ? tintColor : undefined}
      style={avoidTransform ? box : { ...box, transform: isRTL() ? [{ scaleX: -1 }] : undefined }}
      {...rest}
      onError={(event) => {
        atNextReturn(() => retryUnlessGone(source, tryAgain));
        onError?.(event);
      }}
    />
  );
});
