import {
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { LimitedText } from '@/platform/views/limited-text';
import { resolveTextStyle, type TextStyleOptions } from './text-style';
import { useTranslation } from './use-translation';

/** What is pressed is an `InlineLink`. */
export type TextProps = Omit<PlatformTextProps, 'style' | 'onPress'> &
  TextStyleOptions & {
    style?: StyleProp<TextStyle>;
    /** The content is a translation key. */
    isDynamic?: boolean;
  };

/** Text in the face of the app language. `textAlign` "left" is the start of the line, "right" its end. */
export function Text({ children, isDynamic, style, addFontPadding, customFontFamily, ...rest }: TextProps) {
  const Shown = rest.numberOfLines ? LimitedText : PlatformText;
  return (
    <Shown
      allowFontScaling={false}
      ellipsizeMode="tail"
      style={resolveTextStyle(style, { addFontPadding, customFontFamily })}
      {...rest}
    >
      {isDynamic && typeof children === 'string' ? <Translated textKey={children} /> : children}
    </Shown>
  );
}

// Apart from Text, so that only translated texts listen for the server's wording.
function Translated({ textKey }: { textKey: string }) {
  return useTranslation(textKey);
}
