/*
 * Shows preset questions as a row of chips that scrolls sideways. A press gives onAsk the
 * translated wording, not the text key, so the caller receives the same words the buyer read on
 * the chip. Taps are handled while the keyboard is up, so the first tap asks the question instead
 * of just closing the keyboard.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';

/**
 * The keys also serve as React keys and so must not repeat within the list.
 */
type PresetQuestionsProps = { textKeys: readonly string[]; onAsk: (question: string) => void };

const { colors, styleConstants, typography } = AppTheme;

export function PresetQuestions({ textKeys, onAsk }: PresetQuestionsProps) {
  const translate = useTranslate();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {textKeys.map((key) => (
        <PressArea key={key} onPress={() => onAsk(translate(key))} style={styles.chip}>
          <Text addFontPadding style={[faces.medium, styles.question]}>
            {translate(key)}
          </Text>
        </PressArea>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: styleConstants.universal_padding, paddingVertical: 12 },
  chip: {
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 20,
    borderWidth: styleConstants.border_width,
    borderColor: colors.primary_200,
  },
  question: { color: colors.primary_500, fontSize: typography.sm + 1 },
});
