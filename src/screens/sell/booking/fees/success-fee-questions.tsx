/*
 * Shows the questions and answers about the success fee as a full page. It keeps no state:
 * `visible` comes in and the cross calls `onClose`, so the page stays until its owner changes
 * `visible`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { VerticalDivider } from '@/components/layout/dividers';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { Faq } from '@/network/operations/sell';
import { FullPage } from '../../parts/full-page';
import { MARGIN } from '../../parts/sell-screen';
import { SectionTitle } from '../section';

type Props = { visible: boolean; questions: readonly Faq[]; onClose: () => void };

const { colors, typography } = AppTheme;
/**
 * Serves both as the page's label and as the heading in its bar.
 */
const TITLE = 'More about Success Fee';

/**
 * `useTranslation` is called within the markup, which works because it runs on each render,
 * visible or not; it must not move behind a condition. The question text is the key, so no two
 * questions may be the same.
 */
export function SuccessFeeQuestions({ visible, questions, onClose }: Props) {
  return (
    <FullPage visible={visible} label={TITLE}>
      <View style={styles.bar}>
        <SectionTitle>{TITLE}</SectionTitle>
        <PressArea aria-label={useTranslation('close_label')} onPress={onClose} style={styles.close}>
          <Icon source={AppIcons.IC_BLACK_CROSS} size={22} />
        </PressArea>
      </View>
      <VerticalDivider />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {questions.map(({ q, a }) => (
          <View key={q}>
            <Text style={[styles.question, faces.bold]}>{q}</Text>
            <Text style={styles.answer}>{a}</Text>
          </View>
        ))}
      </ScrollView>
    </FullPage>
  );
}

/**
 * The bar pads its start alone, as the button, 56 wide, already leaves (56 - 22) / 2 = 17 beside
 * its icon at the end.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingStart: MARGIN },
  close: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  list: { gap: 24, padding: MARGIN, paddingVertical: 20 },
  question: { fontSize: typography.md, lineHeight: 22 },
  answer: { marginTop: 4, color: colors.gray_700, fontSize: typography.md, lineHeight: 22 },
});
