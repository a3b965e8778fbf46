/*
 * Draws one notice as a card with its title, text and action button. The button's words come from
 * the row's kind, while what a press does is left to the list.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { GlobalStyles } from '@/components/layout/global-styles';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { noticeStyles } from './notice-dialog';
import { kindOf, type SellerNotificationRow } from './rules';

export function SingleNotificationComponent({
  row,
  onPress,
}: {
  row: SellerNotificationRow;
  onPress(): void;
}) {
  // Translated here and not by the button, because the words are needed twice. Several kinds share
  // learn_more_cta, so the accessible label adds the row's title to tell the buttons apart.
  const button = useTranslation(kindOf(row.type).button);

  return (
    <View role="listitem" style={[GlobalStyles.newCardShadow, GlobalStyles.outlinedCard, styles.card]}>
      <Text style={[noticeStyles.heading, faces.bold]}>{row.title}</Text>
      <Text style={[noticeStyles.text, styles.content]}>{row.content}</Text>
      <QZButton
        type="clear"
        title={button}
        aria-label={`${button}: ${row.title}`}
        onPress={onPress}
        containerStyle={styles.action}
        buttonStyle={styles.button}
      />
    </View>
  );
}

/**
 * The action's margin of -10 eats into the card's side padding of 16, which leaves its container 6
 * from the edge.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 },
  content: { marginTop: 6, textAlign: 'justify' },
  action: { alignSelf: 'flex-end', marginEnd: -10 },
  button: { height: 44 },
});
