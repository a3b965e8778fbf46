/*
 * Shows a heading row that opens and closes a bulleted list of the documents a loan needs. The
 * whole list is a single translated text, in the edition's own wording where there is one, cut up
 * at its commas. Whether it is open is local state, so it starts closed each time it is mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { textOfEdition } from './questions';

const { colors, typography } = AppTheme;

export function RequiredDocuments() {
  const [isOpen, setOpen] = useState(false);
  // Translations must separate the names with a plain comma and use none inside a name: 'ID,
  // Salary slip' gives two rows, trimmed when shown. The names are also the React keys, so they
  // must differ.
  const documents = useTranslation(textOfEdition('finance_eligibility_10')).split(',');

  return (
    <View style={styles.section}>
      <PressArea aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.row}>
        <Text isDynamic style={[faces.medium, styles.title]}>
          finance_eligibility_9
        </Text>
        <Icon
          avoidTransform
          source={isOpen ? AppIcons.IC_ARROW_UP_BLUE : AppIcons.IC_ARROW_DOWN_BLUE}
          size={14}
          tintColor={isOpen ? colors.black : colors.gray_600}
        />
      </PressArea>
      {isOpen && (
        <View style={styles.list}>
          {documents.map((name) => (
            <Text key={name} style={styles.document}>{`• ${name.trim()}`}</Text>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderColor: colors.gray_300 },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontSize: typography.md },
  list: { gap: 8, paddingBottom: 16 },
  document: { color: colors.gray_700, fontSize: typography.md },
});
