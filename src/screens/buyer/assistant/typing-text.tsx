import { useEffect, useState } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { Text } from '@/components/texts/text';

type TypingTextProps = {
  text: string;
  /** For each word, in milliseconds. */
  charMovingTime: number;
  /** Counts only when the text first shows. */
  showAnimation: boolean;
  style?: StyleProp<TextStyle>;
};

/** Shows a text word by word, or at once. The browser reads it out when all of it has come. */
export function TypingText({ text, charMovingTime, showAnimation, style }: TypingTextProps) {
  const [shown, setShown] = useState(showAnimation ? 0 : Number.POSITIVE_INFINITY);
  const words = text.split(' ');
  const isComplete = shown >= words.length;

  useEffect(() => {
    if (isComplete) return;
    const timer = setInterval(() => setShown((count) => count + 1), charMovingTime);
    return () => clearInterval(timer);
  }, [isComplete, charMovingTime]);

  const content = <Text style={style}>{words.slice(0, shown).join(' ')}</Text>;
  return (
    <>
      {!isComplete && content}
      <View role="status">{isComplete && content}</View>
    </>
  );
}
