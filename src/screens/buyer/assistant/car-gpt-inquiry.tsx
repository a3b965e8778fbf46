import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { AboveKeyboard } from '@/components/layout/above-keyboard';
import { useInsets } from '@/components/layout/use-insets';
import { useAnnouncement } from '@/components/texts/announce';
import { isRTL } from '@/config/language';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { isInspectionShown } from '@/search/car/record-rules';
import { SmallAdCard } from '@/widgets/small-ad-card/small-ad-card';
import { getTopBannerDetails } from '@/widgets/small-ad-card/top-banner-details';
import { useNewerRecord } from '../parts/use-newer-record';
import { ActionButton } from './action-button';
import { ChatBar } from './chat-bar';
import { ChatHeader } from './chat-header';
import { ChatMessage, wordsOf } from './chat-message';
import { PresetQuestions } from './preset-questions';
import { RatingRow } from './rating-row';
import { useChat } from './use-chat';

const { styleConstants } = AppTheme;
const { vettora, selfListing } = AppConstants.defaultCarGptMessages;
const LONGEST_INPUT = 500;

export function CarGptInquiry({ navigation, route: { params } }: ScreenProps<'car_gpt_inquiry'>) {
  const { data } = params;
  const { car } = useNewerRecord(data.carID) ?? data;
  const chat = useChat(params);
  const { messages } = chat;
  const [, ...exchange] = messages;
  const latest = exchange.at(-1);
  useAnnouncement(latest && wordsOf(latest), navigation.isFocused);
  const [isFeedbackOpen, setFeedbackOpen] = useState(false);
  const { bottom } = useInsets();
  const scroller = useRef<ScrollViewInstance>(null);
  const showEnd = () => scroller.current?.scrollToEnd();

  return (
    <AboveKeyboard>
      <FocusAwareStatusBar barStyle="light-content" />
      <ChatHeader onBack={navigation.goBack} />
      <ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        onContentSizeChange={showEnd}
        // The keyboard takes its room from the list.
        onLayout={showEnd}
      >
        <SmallAdCard item={getTopBannerDetails(data)} />
        <View style={styles.actions}>
          <ActionButton
            image={AppIcons.CAR_GPT_IC_DRIVE}
            title="test_drive"
            action={() => params.performTestDriveBtnPressedWithDelay()}
          />
          <ActionButton
            image={AppIcons.CAR_GPT_IC_OFFER}
            // The Arabic «اعرض» alone would say "show".
            title={isRTL() ? 'make_offer' : 'offer'}
            action={() => params.makeOfferNavigationCall()}
          />
          {!!car?.reserve_car && (
            <ActionButton
              image={AppIcons.CAR_GPT_IC_RESERVE}
              title="bullet_4"
              action={params.onPressReserveCar}
            />
          )}
        </View>
        {messages.map((item, index) => (
          <ChatMessage key={index} item={item} isGreeting={index === 0} showAnimation={chat.revealsAnswers}>
            {index > 0 && index >= messages.length - 2 && (
              <RatingRow
                item={item}
                isFeedbackOpen={isFeedbackOpen}
                onRate={chat.rate}
                onFeedbackPressed={() => setFeedbackOpen(true)}
              />
            )}
          </ChatMessage>
        ))}
      </ScrollView>
      <View style={{ paddingBottom: bottom }}>
        {messages.length === 1 && (
          <PresetQuestions textKeys={isInspectionShown(data) ? vettora : selfListing} onAsk={chat.ask} />
        )}
        <ChatBar
          chat={chat}
          maxLength={Number(data.car?.gpt_max_input_size) || LONGEST_INPUT}
          isFeedbackOpen={isFeedbackOpen}
          onFeedbackClosed={() => setFeedbackOpen(false)}
          onMakeOffer={() => params.makeOfferNavigationCall()}
        />
      </View>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: styleConstants.universal_padding },
  actions: { flexDirection: 'row', gap: 8, marginBottom: 12 },
});
