import { useLayoutEffect, useRef } from 'react';
import { Text, type TextInstance, type TextProps, useWindowDimensions } from 'react-native';
import { layoutDirection } from '../device/layout-direction';

// Arabic letters reach out of their line, and are not cut there.
const wholeLetters: object = { overflow: 'clip', overflowClipMargin: '0.25em', minWidth: 0 };

const isTooLong = ({ scrollWidth, clientWidth, scrollHeight, clientHeight }: Element, lines: number) =>
  scrollWidth > clientWidth + 1 || scrollHeight > clientHeight * (1 + 0.5 / lines);

/**
 * The browser shortens a text at the left end of its line, where in Arabic a Latin word may begin. Here what is read
 * last goes instead, as on a phone.
 */
function ArabicText({ numberOfLines = 1, style, ...rest }: TextProps) {
  const view = useRef<TextInstance>(null);
  const last = useRef({ whole: '', shown: '' });

  const shorten = () => {
    const element = view.current as unknown as HTMLElement | null;
    const text = element?.firstChild;
    if (!element || !(text instanceof CharacterData)) return;
    const whole = text.data === last.current.shown ? last.current.whole : text.data;
    let end = whole.length;
    text.data = whole;
    while (end > 1 && isTooLong(element, numberOfLines)) {
      const blank = whole.lastIndexOf(' ', end - 1);
      // Of the last two words letters go: a greeting keeps the beginning of a name.
      end = blank > whole.indexOf(' ') ? blank : end - 1;
      text.data = `${whole.slice(0, end)} …`;
    }
    last.current = { whole, shown: text.data };
  };
  // A shortened text does not grow with the window, and `onLayout` would not tell.
  useWindowDimensions();
  useLayoutEffect(shorten);

  return (
    <Text
      ref={view}
      numberOfLines={numberOfLines}
      onLayout={shorten}
      style={[wholeLetters, style]}
      {...rest}
    />
  );
}

/** For a text with `numberOfLines`. */
export const LimitedText = layoutDirection.isRTL ? ArabicText : Text;
