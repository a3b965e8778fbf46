/*
 * Draws a fixed notice, an icon beside one text in a bordered box, without props or state.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

const { colors } = AppTheme;

export function TransactionDetailInfoBox() {
  return (
    <View style={styles.box}>
      <Icon avoidTransform source={AppIcons.LAMP_ON} size={24} />
      <Text isDynamic style={[faces.medium, styles.text]}>
        recent_transaction_detail_info
      </Text>
    </View>
  );
}

/**
 * The text takes the width left beside the icon, so a long translation wraps inside the border
 * instead of running past it.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.primary_500,
    borderRadius: 10,
    backgroundColor: colors.primary_100,
  },
  text: { flex: 1, lineHeight: 16 },
});
