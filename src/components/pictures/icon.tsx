import { memo } from 'react';
import { CustomImage, type CustomImageProps } from './custom-image';

type IconProps = CustomImageProps & {
  size: number;
  /** For an icon that is not as high as it is wide. */
  height?: number;
};

/**
 * A picture fitted into a box of its own size. Like any `CustomImage` it is mirrored in Arabic.
 * A screen has dozens, and they are its dearest parts to draw, so each is kept while it stays the same.
 */
export const Icon = memo(function Icon({ size, height = size, style, ...rest }: IconProps) {
  return <CustomImage resizeMode="contain" style={[{ width: size, height }, style]} {...rest} />;
});
