/*
 * Draws one pressable answer in the sheet: an icon, a title over its explanation, and a chevron
 * that gives way to a spinner while the answer is being sent. It keeps no state of its own. A
 * press hands the row's id to the owner, who decides whether it opens a page or sends something.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { GlobalStyles } from '@/components/layout/global-styles';
import { Icon } from '@/components/pictures/icon';
import { OldSpinner } from '@/components/progress/old-spinner';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { AnswerRow } from './pages';

type Props = AnswerRow & {
  /** Its answer is under way. */
  isBusy: boolean;
  onPress(id: AnswerRow['id']): void;
};

const { colors, typography } = AppTheme;

/**
 * `isBusy` changes only the drawing, so a busy row still reports its presses. Ignoring them is the
 * owner's task.
 */
export function SellerOfferBottomListItem({ id, title, subTitle, imageUrl, isBusy, onPress }: Props) {
  return (
    <PressArea
      aria-label={title}
      accessibilityHint={subTitle}
      onPress={() => onPress(id)}
      style={[GlobalStyles.outlinedRow, styles.row]}
    >
      <Icon avoidTransform source={imageUrl} size={24} tintColor={colors.black} />
      <View style={styles.texts}>
        <Text style={[styles.title, faces.bold]}>{title}</Text>
        <Text style={styles.subTitle}>{subTitle}</Text>
      </View>
      {isBusy ? <OldSpinner style={styles.spinner} /> : <Icon source={AppIcons.CHEVRON_RIGHT} size={18} />}
    </PressArea>
  );
}

/**
 * The texts take all the free width, which pushes the chevron to the end; `flexGrow: 0` keeps the
 * spinner from claiming a share of it.
 */
const styles = StyleSheet.create({
  row: { padding: 12 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: typography.md },
  subTitle: { color: colors.gray_700, lineHeight: 17 },
  spinner: { flexGrow: 0 },
});
