/*
 * Lays a picture behind its children. The picture is pinned to all four edges and drawn first, so
 * the children paint over it; `avoidTransform` keeps its direction in Arabic and any transform in
 * `imageStyle`.
 */
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewProps } from 'react-native';
import { CustomImage, type ImageSource, type ResizeMode } from './custom-image';

type ImageBackgroundProps = ViewProps & {
  source: ImageSource;
  resizeMode?: ResizeMode;
  imageStyle?: StyleProp<ImageStyle>;
};

export function ImageBackground({ source, resizeMode, imageStyle, children, ...rest }: ImageBackgroundProps) {
  return (
    <View {...rest}>
      <CustomImage
        avoidTransform
        source={source}
        resizeMode={resizeMode}
        style={[StyleSheet.absoluteFill, imageStyle]}
      />
      {children}
    </View>
  );
}
