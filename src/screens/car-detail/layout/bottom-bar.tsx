/*
 * Draws the bar of actions fixed to the bottom of the page, and a spacer of the same height for
 * the end of the scrolled content. Both take their height from one hook, so that the last section
 * can be scrolled clear of the bar. Without a record nothing is drawn; a sold car gets a single
 * button in a still bar, any other car an animated bar with a chat button where the rules allow
 * one. The slide belongs to the bar's own state, not to the record.
 */
import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { QZButton } from '@/components/buttons/qz-button';
import { useInsets } from '@/components/layout/use-insets';
import { glide } from '@/components/motion';
import { Icon } from '@/components/pictures/icon';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { useTimeout } from '@/helpers/use-timeout';
import { isChatButtonEnabled } from '../actions/rules';
import type { PageProps } from '../use-car-detail';

const { colors, styleConstants, tempConstant } = AppTheme;
const PADDING = 16;
const SLIDE = { delayMs: 300, durationMs: 1000 };

function useBarHeight() {
  // The room under the button is the larger of the bottom inset and PADDING: an inset of 34 gives
  // 34, an inset of 0 gives 16.
  return PADDING + styleConstants.button_height + Math.max(useInsets().bottom, PADDING);
}

/** Keeps the end of the page clear of the bar. */
export function BottomBarSpace() {
  return <View style={{ height: useBarHeight() }} />;
}

/** The way to the buyer's actions, which slides in with the first record; for a sold car, the way to the others. */
export function BottomBar({ page: { carDetailData, isCarSold }, actions }: PageProps) {
  const height = useBarHeight();
  // These hooks run before the returns below, since React needs the same hooks in the same order
  // on each render, with or without a record.
  const translateY = useSlideIn(carDetailData !== undefined);
  const chatLabel = useTranslation('buyer_enquiry_text_1');
  if (!carDetailData) return null;

  if (isCarSold) {
    return (
      <View style={[styles.bar, { height }]}>
        <QZButton isDynamic title="callback_success_16" onPress={actions.onBrowseMoreCarsPressed} />
      </View>
    );
  }

  // Decides both whether the button is there and its background colour. A self-listed car has no
  // chat button whatever this answers.
  const chat = isChatButtonEnabled(carDetailData);
  return (
    <Animated.View style={[styles.bar, { height, transform: [{ translateY }] }]}>
      <QZButton isDynamic title="bj_get_started" onPress={actions.onImInterestedPressed} />
      {chat.enabled && !carDetailData.car?.info?.self_listing && (
        <PressArea
          aria-label={chatLabel}
          onPress={actions.onChatPressed}
          style={[styles.chat, { backgroundColor: chat.color }]}
        >
          <Icon avoidTransform source={AppIcons.IC_CHAT_SQUARE} size={24} tintColor={colors.white} />
        </PressArea>
      )}
    </Animated.View>
  );
}

/** Once in, the bar stays in its place for every later record. */
function useSlideIn(hasRecord: boolean) {
  const { height } = useWindowDimensions();
  const [slide] = useState(() => new Animated.Value(0));

  useTimeout(() => glide(slide, 1, SLIDE.durationMs).start(), SLIDE.delayMs, hasRecord);

  // Starts one whole window height below its place: in a window of 800 the offset goes from 800
  // through 400 to 0. Nothing sets the value back to 0, so a record that goes and comes again
  // finds the bar in place.
  return slide.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    flexDirection: 'row',
    gap: 12,
    paddingTop: PADDING,
    paddingHorizontal: PADDING,
    backgroundColor: colors.white,
    boxShadow: `0 -2px 8px ${tempConstant.blackWithTenOpacity}`,
  },
  chat: {
    width: styleConstants.button_height,
    height: styleConstants.button_height,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
  },
});
