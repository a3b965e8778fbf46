/*
 * Asks for a star rating and an optional comment after an ad's removal. The rating, the comment
 * and the sending all live in useFeedback; this component draws them and passes taps and text
 * back. A rating of 0 means that none has been given: the verdict and the comment field stay
 * hidden and the button is disabled. Choosing a star reveals both and allows sending.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { QZButton } from '@/components/buttons/qz-button';
import { TextField } from '@/components/inputs/text-field';
import { ActionScreen } from '@/components/layout/action-screen';
import { GlobalStyles } from '@/components/layout/global-styles';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { StaticTexts } from '@/constants/static-texts';
import { fillTokens } from '@/helpers/text';
import type { ScreenProps } from '@/navigation/route-params';
import { useFeedback } from './use-feedback';

const { colors, typography } = AppTheme;
/**
 * Used for the field's limit and for the counter below it, so the two agree. The length is in
 * UTF-16 units, so many emoji count as two.
 */
const MAX_COMMENT = 400;

export function FeedbackRemove(props: ScreenProps<'feedback_remove_screen'>) {
  // The comment is kept in the hook and not in the field, so changing the rating leaves the typed
  // text in place.
  const { rating, comments, isLoading, rate, setComments, onSubmitFeedback, onBackPress } =
    useFeedback(props);
  const translate = useTranslate();

  // Stars are filled up to the rating, but just the chosen one is checked for screen readers: a
  // rating of 3 draws three blue and two grey stars, with the third checked. The emoji is hidden
  // from screen readers because the label beside it gives the verdict in words. Both are looked up
  // by rating, so the tables need entries for 1 to 5.
  return (
    <ActionScreen
      title="feedback_title"
      isBusy={isLoading}
      onBackPress={onBackPress}
      footer={
        <QZButton isDynamic title="give_feedback_label" disabled={!rating} onPress={onSubmitFeedback} />
      }
    >
      <Text role="heading" style={[styles.question, faces.bold]}>
        {translate('feedback_question')}
      </Text>
      <View role="radiogroup" style={[GlobalStyles.outlinedCard, styles.stars]}>
        {[1, 2, 3, 4, 5].map((stars) => (
          <PressArea
            key={stars}
            role="radio"
            aria-checked={stars === rating}
            aria-label={fillTokens(translate('stars_of_five'), { stars })}
            onPress={() => rate(stars)}
            style={styles.star}
          >
            <Icon
              avoidTransform
              source={stars <= rating ? AppIcons.RATING_START_BLUE : AppIcons.RATING_START_GREY}
              size={32}
            />
          </PressArea>
        ))}
      </View>
      {rating > 0 && (
        <>
          <View style={styles.verdict}>
            <Text aria-hidden style={styles.emoji}>
              {StaticTexts.RATING_EMOJI[rating]}
            </Text>
            <Text style={[styles.label, faces.bold]}>{translate(StaticTexts.RATING[rating])}</Text>
          </View>
          <View style={styles.comment}>
            <Text style={[styles.label, faces.medium]}>{translate('feedback_text_1')}</Text>
            <TextField
              multiline
              aria-label={translate('feedback_text_1')}
              placeholder={translate('tap_here_to_type')}
              maxLength={MAX_COMMENT}
              numberOfLines={4}
              value={comments}
              onChangeText={setComments}
              style={[GlobalStyles.outlinedField, styles.box]}
            />
            <Text style={styles.counter}>{`${comments.length}/${MAX_COMMENT}`}</Text>
          </View>
        </>
      )}
    </ActionScreen>
  );
}

/**
 * The stars share the row's width equally, which makes the area to tap wider than the 32-point
 * picture. The comment box needs its top alignment on Android, where multiline text would
 * otherwise start halfway down.
 */
const styles = StyleSheet.create({
  question: { fontSize: typography.lg },
  stars: { height: 64, flexDirection: 'row', paddingHorizontal: 12 },
  star: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  verdict: { alignItems: 'center', gap: 6 },
  emoji: { fontSize: 32, lineHeight: 42 },
  label: { fontSize: typography.md },
  comment: { gap: 8 },
  box: { height: 80, padding: 12, textAlignVertical: 'top' },
  counter: { color: colors.gray_700, textAlign: 'right' },
});
