/*
 * Explains an empty notification list with an icon, a title and a sentence chosen by user type.
 * NotificationHistory shows it only once the list is ready; with any other status the empty list
 * shows its progress instead.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { NotificationUserType } from '@/store/slices/buyer';

/**
 * Translation keys, looked up by type; a further NotificationUserType needs its entry here.
 */
const EXPLANATIONS = {
  BUYER: 'no_notifications_yet_secondary_buyer',
  SELLER: 'no_notifications_yet_secondary_seller',
};

export function NoNotifications({ type }: { type: NotificationUserType }) {
  return (
    <View style={styles.view}>
      <View style={styles.frame}>
        <Icon avoidTransform source={AppIcons.D_NO_NOTIFICATION_ICON} size={96} />
      </View>
      <Text isDynamic style={[styles.title, faces.bold]}>
        no_notifications_yet
      </Text>
      <Text isDynamic style={styles.text}>
        {EXPLANATIONS[type]}
      </Text>
    </View>
  );
}

const { colors, typography } = AppTheme;

/**
 * The icon's 96 plus 16 of padding on each side makes 128, so a radius of 64 turns the frame into
 * a circle.
 */
const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: 6, paddingHorizontal: 32 },
  frame: { marginBottom: 12, padding: 16, borderRadius: 64, backgroundColor: colors.primary_100 },
  title: { fontSize: typography.xlg, lineHeight: 26, textAlign: 'center' },
  text: { color: colors.gray_700, fontSize: typography.md, lineHeight: 20, textAlign: 'center' },
});
