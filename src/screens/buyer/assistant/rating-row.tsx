/*
 * Lets the buyer rate an answer with one of two thumbs and then add written feedback. Nothing is
 * stored here: both thumbs derive their look and behaviour from the item's ratingAdded and
 * feedbackAdded, and report presses through onRate and onFeedbackPressed. The display moves on
 * when the parent passes a changed item.
 */
import { StyleSheet, View } from 'react-native';
import { useScreenChangeOnLoss } from '@/components/buttons/double-tap';
import { PressArea } from '@/components/buttons/press-area';
import { HorizontalDivider } from '@/components/layout/dividers';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { CarGptMessage } from '@/store/slices/detail';

/**
 * '1' is the thumb up and '0' the thumb down. An empty ratingAdded means that no choice was made,
 * so compare with '' and don't convert to a number, which would turn '' into 0.
 */
type Rating = '0' | '1';

type RatingRowProps = {
  item: CarGptMessage;
  /**
   * While it is true the chosen thumb is disabled, so a second press can't ask for the form again.
   */
  isFeedbackOpen: boolean;
  onRate: (rating: Rating) => void;
  onFeedbackPressed: () => void;
};

const { colors, styleConstants } = AppTheme;

export function RatingRow(props: RatingRowProps) {
  const { ratingAdded, feedbackAdded } = props.item;
  // The chosen thumb turns into another button.
  useScreenChangeOnLoss([ratingAdded]);
  return (
    <View style={styles.row}>
      {ratingAdded === '' && !feedbackAdded && (
        <Text isDynamic style={styles.label}>
          was_this_helpful
        </Text>
      )}
      <View style={styles.pill}>
        <Thumb rating="1" {...props} />
        <HorizontalDivider containerStyle={styles.separator} />
        <Thumb rating="0" {...props} />
      </View>
    </View>
  );
}

/** The thumb that was chosen becomes the way to say more; the other fades. */
function Thumb({
  rating,
  item,
  isFeedbackOpen,
  onRate,
  onFeedbackPressed,
}: RatingRowProps & { rating: Rating }) {
  const translate = useTranslate();
  // With ratingAdded '1' and no feedback yet, the '1' thumb is chosen, reads write_more and calls
  // onFeedbackPressed, while the '0' thumb is passed over, pale and disabled. With '' neither is
  // chosen nor passed over, and both call onRate.
  const isChosen = item.ratingAdded === rating;
  const isPassedOver = item.ratingAdded !== '' && !isChosen;
  // False for a thumb that isn't chosen, which makes the aria-label fall back to the helpful or
  // not helpful wording and leaves the visible text out.
  const link = isChosen && translate(item.feedbackAdded ? 'feedback_submitted' : 'write_more');
  const ownColor = item.feedbackAdded ? colors.gray_600 : colors.primary_500;

  return (
    <PressArea
      aria-label={link || translate(rating === '1' ? 'helpful_label' : 'not_helpful_label')}
      hitSlop={{ top: 10, bottom: 10 }}
      disabled={isPassedOver || (isChosen && (item.feedbackAdded || isFeedbackOpen))}
      onPress={isChosen ? onFeedbackPressed : () => onRate(rating)}
      style={styles.thumb}
    >
      <Icon
        avoidTransform
        source={AppIcons.IC_THUMBS_UP_NEW}
        size={21}
        tintColor={isPassedOver ? colors.primary_200 : ownColor}
        style={rating === '0' && styles.down}
      />
      {!!link && (
        <Text addFontPadding style={[faces.medium, { color: ownColor }]}>
          {link}
        </Text>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 8 },
  label: { flexShrink: 1, color: colors.gray_700 },
  pill: {
    flexDirection: 'row',
    borderRadius: 19,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_300,
  },
  separator: { marginVertical: 8, backgroundColor: colors.gray_300 },
  thumb: { height: 36, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 12 },
  down: { transform: [{ rotate: '180deg' }] },
});
