/*
 * Plays the chat dots as a placeholder, which a screen reader meets as a single loading indicator.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/components/texts/use-translation';
import { AppAnimations } from '@/constants/app-animations';
import { AnimationPlayer } from '@/platform/views/animation-player';

/** Stands where an answer is about to. */
export function TypingDots() {
  // `accessible` joins the view and its animation into one element, so the label is read for the
  // whole.
  return (
    <View accessible role="progressbar" aria-label={useTranslation('loading')} style={styles.place}>
      <AnimationPlayer source={AppAnimations.CHAT_DOTS_JSON} style={styles.dots} />
    </View>
  );
}

/**
 * `flex-start` keeps the view from stretching across a column.
 */
const styles = StyleSheet.create({ place: { alignSelf: 'flex-start' }, dots: { width: 46, height: 36 } });
