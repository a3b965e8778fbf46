/*
 * Draws the form on which a buyer types a question about a car, between a card of that car and the
 * submit button. State and actions come from `useOwnQuestion`; the component holds none of its
 * own. Typed text goes out through `onChangeText` and comes back as `question`, which feeds the
 * field and its counter. A press on the footer button submits or, if the text reads like an offer,
 * raises a dialog whose two buttons lead to the offer screen or on with the question.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { GeneralConfirmationModel } from '@/components/dialogs/general-confirmation-model';
import { FieldError } from '@/components/inputs/field-error';
import { TextField } from '@/components/inputs/text-field';
import { ActionScreen } from '@/components/layout/action-screen';
import { GlobalStyles } from '@/components/layout/global-styles';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { ContactInfoCard } from '@/widgets/contact-info-card/contact-info-card';
import { SmallAdCard } from '@/widgets/small-ad-card/small-ad-card';
import { getTopBannerDetails } from '@/widgets/small-ad-card/top-banner-details';
import { LONGEST_QUESTION } from './rules';
import { useOwnQuestion } from './use-own-question';

const { colors } = AppTheme;

export function AskQuestion({ route: { params } }: ScreenProps<'ask_new_question_screen'>) {
  const translate = useTranslate();
  // The params pass to the hook whole, `goToOfferScreen` included; the component itself reads only
  // `data`, for the card.
  const form = useOwnQuestion(params);
  // `question` is the text as typed, so spaces at its ends count towards the limit: " abc " shows
  // 5/200, though only its 3 letters are sent.
  const { question, questionError } = form;

  return (
    <>
      <ActionScreen
        title="ask_a_question"
        footer={
          <QZButton isDynamic title="submit_button" loading={form.loading} onPress={form.onSubmitHandling} />
        }
      >
        <SmallAdCard item={getTopBannerDetails(params.data)} />
        <ContactInfoCard />
        <View>
          <TextField
            multiline
            numberOfLines={4}
            maxLength={LONGEST_QUESTION}
            aria-label={translate('ask_a_question')}
            placeholder={translate('type_your_question_here')}
            value={question}
            onChangeText={form.onChangeText}
            style={[styles.field, questionError && styles.refused]}
          />
          <View style={styles.notes}>
            <FieldError style={styles.error}>{questionError && translate('enter_question_error')}</FieldError>
            <Text style={styles.counter}>{`${question.length}/${LONGEST_QUESTION}`}</Text>
          </View>
        </View>
      </ActionScreen>
      <GeneralConfirmationModel
        modalShown={form.makeOfferModal}
        title={translate('trying_to_make_an_offer')}
        description={translate('use_the_offer_feature_for_a_faster_response')}
        primaryButtonText={translate('make_offer')}
        secondaryButtonText={translate('submit_question')}
        onPrimaryBtnPress={form.makeOfferHandling}
        onSecondaryBtnPress={form.submitFromPrompt}
      />
      {form.updatePrompt}
    </>
  );
}

/**
 * `counter` grows to fill the row, so its right-aligned text keeps to the far edge with or without
 * an error before it. `textAlignVertical` matters on Android, which otherwise centres the text in
 * a tall field.
 */
const styles = StyleSheet.create({
  field: { ...GlobalStyles.outlinedField, height: 124, padding: 14, textAlignVertical: 'top' },
  refused: { borderColor: colors.red },
  notes: { flexDirection: 'row', gap: 12, marginTop: 6 },
  error: { flexShrink: 1, color: colors.red },
  counter: { flexGrow: 1, color: colors.gray_700, textAlign: 'right' },
});
