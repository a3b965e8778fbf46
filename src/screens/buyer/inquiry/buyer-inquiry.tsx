/*
 * Lets a buyer ask ready-made questions about a car and read the answers on one scrolling page.
 * useQuickQuestions supplies the asked and the remaining questions, createInquiryActions supplies
 * what the buttons do, and getAnswerButton links the two by naming an action for an answer. While
 * an answer is being typed, the remaining questions and the footer are taken away; when it stands
 * they return and the page scrolls to the newest exchange.
 */
import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useScreenChange } from '@/components/buttons/double-tap';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { LoadFailure } from '@/components/layout/load-failure';
import { Spinner } from '@/components/progress/spinners';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { useTimeout } from '@/helpers/use-timeout';
import type { ScreenProps } from '@/navigation/route-params';
import { SmallAdCard } from '@/widgets/small-ad-card/small-ad-card';
import { getTopBannerDetails } from '@/widgets/small-ad-card/top-banner-details';
import { AskedQuestion } from './asked-question';
import { createInquiryActions } from './inquiry-actions';
import { InquiryFooter, QuickQuestions } from './inquiry-lists';
import { getAnswerButton } from './rules';
import { useQuickQuestions } from './use-quick-questions';

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;
const SCROLL_DELAY_MS = 300;

export function BuyerInquiry({ navigation, route: { params } }: ScreenProps<'buyer_inquiry'>) {
  const { isLoading, error, retry, asked, questions, isTyping, onQuestionAsk } = useQuickQuestions(params);
  // The answers' handlers are split off here; the rest, onCall, onWhatsApp and onOwnQuestion, goes
  // to the footer as its props.
  const { answers, ...footer } = createInquiryActions(params, navigation.goBack);
  const scroller = useRef<ScrollViewInstance>(null);
  // The top of the newest exchange within the scrolled content. A ref suffices, as it is read when
  // the timer fires and needn't cause a render.
  const newestAt = useRef(0);
  // The other questions go, and an answer's button may slide into their place.
  useScreenChange(isTyping);

  // Once an answer stands, its question goes to the top, with the other questions under it.
  const hasAnswer = asked.length > 0 && !isTyping;
  // The delay gives the returning questions time to be laid out. hasAnswer drops to false during
  // typing and rises again afterwards, so a further question brings a further scroll. With the
  // newest exchange at 540 and a margin of 16, the page goes to 524.
  useTimeout(() => scroller.current?.scrollTo({ y: newestAt.current - MARGIN }), SCROLL_DELAY_MS, hasAnswer);

  const config = FirebaseManager.sharedInstance;
  // Offers are off just for the value 0, as a number or a string. A missing setting becomes
  // 'undefined' and leaves them on.
  const buttonContext = {
    isDealerListing: params.data.isDealerListing,
    callNumber: params.data.callNumber,
    helpline: config.getRovendixContactNumber(),
    takesOffers: String(config.remoteConfig.enable_make_offer) !== '0',
  };

  // The bottom padding is 22% of the screen's height, 176 on a screen of 800, and gives a short
  // list room to scroll its newest exchange further up.
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader
        whiteback
        title={useTranslation('buyer_enquiry_text_1')}
        onBackPress={navigation.goBack}
      />
      <ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: ScreenDimensions.getScreenHeight() * 0.22 }]}
      >
        <SmallAdCard item={getTopBannerDetails(params.data)} />
        {isLoading && <Spinner style={styles.spinner} />}
        {asked.map((question, index) => {
          const button = getAnswerButton(question.cta, buttonContext);
          // Typing applies to the last exchange alone, so earlier answers stay readable meanwhile.
          const isNewest = index === asked.length - 1;
          return (
            <AskedQuestion
              key={question.question_key}
              question={question}
              isTyping={isTyping && isNewest}
              button={button}
              onButtonPress={button && answers[button.action]}
              onLayout={({ nativeEvent }) => {
                // Layout events of older exchanges are ignored; otherwise one that is laid out
                // again would move the scroll target back to itself.
                if (isNewest) newestAt.current = nativeEvent.layout.y;
              }}
            />
          );
        })}
        {error === 'generic_error_message' && <LoadFailure onRetry={retry} />}
        {error === 'no_quick_questions' && (
          <Text isDynamic style={styles.empty}>
            {error}
          </Text>
        )}
        {!isTyping && <QuickQuestions questions={questions} onAsk={onQuestionAsk} />}
        {!isTyping && !isLoading && <InquiryFooter {...footer} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 20, padding: MARGIN },
  spinner: { height: 240 },
  empty: { marginVertical: 20, color: colors.gray_700, fontSize: typography.md, textAlign: 'center' },
});
