/*
 * Draws one notification: round picture, subject, message and time line, tinted while unread. The
 * texts pass through parseTextAndEmoji, and row-content works out the picture and the time. The
 * whole row is one press target with a single spoken label, and a press hands the entire entry
 * back to the list's handler.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { CustomImage } from '@/components/pictures/custom-image';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { withOwnCommas } from '@/helpers/text';
import type { NotificationEntry } from '@/network/operations/notifications';
import { parseTextAndEmoji } from '@/notifications/push-payload';
import { pictureOf, timeLineOf } from './row-content';

type Props = {
  notificationItem: NotificationEntry;
  bottomSeparator?: boolean;
  onPress?: (entry: NotificationEntry) => void;
};

/**
 * The memo compares props by identity, so marking an entry as read must replace the object;
 * changing it in place would leave the tint.
 */
export const NotificationItem = memo(({ notificationItem: entry, bottomSeparator, onPress }: Props) => {
  const translate = useTranslate();
  // Only the number 1 counts as read; a missing status shows as unread.
  const isUnread = entry.read_status !== 1;
  const [subject, message] = [parseTextAndEmoji(entry.subject), parseTextAndEmoji(entry.message)];
  const timeLine = timeLineOf(entry);
  const { uri, fit } = pictureOf(entry);

  // Empty parts, and the false of a read entry, are filtered out of the label: subject 'Sale', no
  // message and time '2h' join as 'Sale, 2h'. recyclingKey follows the uri because the list reuses
  // row views for other entries. Without an onPress the row gets no press handler.
  return (
    <PressArea
      // The tint says it only to those who see it.
      aria-label={withOwnCommas(
        [subject, message, timeLine, isUnread && translate('unread')].filter(Boolean).join(', '),
      )}
      onPress={onPress && (() => onPress(entry))}
      style={[styles.row, isUnread && styles.unread, bottomSeparator && styles.separated]}
    >
      <CustomImage
        avoidTransform
        source={{ uri }}
        recyclingKey={uri}
        resizeMode={fit}
        style={styles.picture}
      />
      <View style={styles.words}>
        <Text style={[styles.subject, faces.bold]}>{subject}</Text>
        <Text style={styles.message}>{message}</Text>
        <Text style={styles.time}>{timeLine}</Text>
      </View>
    </PressArea>
  );
});

const { colors, styleConstants, typography } = AppTheme;

/**
 * Coming after row in the style array, unread replaces its white background. The picture's radius
 * of 28 is half its side of 56, which makes it round.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: styleConstants.universal_padding,
    paddingVertical: 12,
    backgroundColor: colors.white,
  },
  unread: { backgroundColor: colors.primary_100 },
  separated: { borderBottomWidth: 1, borderBottomColor: colors.gray_300 },
  picture: { width: 56, height: 56, borderRadius: 28, backgroundColor: colors.gray_200 },
  words: { flex: 1, gap: 2 },
  subject: { fontSize: typography.md, lineHeight: 20 },
  message: { color: colors.gray_700, fontSize: typography.sm, lineHeight: 18 },
  time: { color: colors.gray_700, fontSize: typography.xs, lineHeight: 16 },
});
