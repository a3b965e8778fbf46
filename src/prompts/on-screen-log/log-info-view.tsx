/*
 * Draws one log entry as a row: its tagline with an "expand" link, or, once expanded, the
 * parameters as JSON below it. A press on the parameters folds them again, and a long press copies
 * the entry.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LogEntry } from '@/analytics/log-entries';
import { Pressable } from '@/components/buttons/pressable';
import { InlineLink } from '@/components/texts/inline-link';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { logData } from '@/helpers/debug-helpers';
import { copyToClipboard } from '@/platform/device/other-apps/clipboard';

const { colors, typography } = AppTheme;

export function LogInfoView({ log, logCopied }: { log: LogEntry; logCopied: () => void }) {
  const [isExpanded, setExpanded] = useState(false);
  // Copies the whole entry, tagline included, not just the parameters on show. `logCopied` runs
  // only after success; a failed copy is logged instead.
  const copy = () =>
    copyToClipboard(JSON.stringify(log)).then(logCopied, (error) => logData('Not copied', error));

  return (
    <View style={styles.row}>
      <Text style={styles.text}>
        {`${log.tagline}  `}
        {!isExpanded && (
          <InlineLink role="button" onPress={() => setExpanded(true)} style={styles.link}>
            expand
          </InlineLink>
        )}
      </Text>
      {isExpanded && (
        <Pressable role="button" onPress={() => setExpanded(false)} onLongPress={copy} style={styles.params}>
          <Text style={styles.text}>{JSON.stringify(log.params)}</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * Without parameters `JSON.stringify` gives undefined and the text is blank; `minHeight` still
 * leaves an area to press.
 */
const styles = StyleSheet.create({
  row: { padding: 10, borderBottomWidth: 2, borderColor: colors.white },
  text: { color: colors.white },
  link: { color: colors.fair_badge, fontSize: typography.xs, textDecorationLine: 'underline' },
  params: { minHeight: 20, marginTop: 4 },
});
