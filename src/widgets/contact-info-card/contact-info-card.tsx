/*
 * Lists the signed-in user's name, phone and email, each beside its icon. The details come from
 * the store and the sign-in check from the authentication manager, and a guest gets no card.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GlobalStyles } from '@/components/layout/global-styles';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { getReadablePhone } from '@/helpers/phone';
import { useAppSelector } from '@/store/hooks';
import { AuthenticationManager } from '@/store/user/authentication-manager';

const { styleConstants, typography } = AppTheme;

/** Who a request goes out under; nothing while nobody is signed in. It brings no margins. */
export function ContactInfoCard({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  // Stands before the check because hooks must run at every render. It also subscribes the card to
  // the store, so that a change in the auth state renders it, and with it the check, again.
  const { name, phone, email } = useAppSelector((state) => state.authReducer).authUserObject;
  if (!AuthenticationManager.sharedInstance.isUserLoggedIn()) return null;

  // A detail that is empty loses its whole row, icon included: a user without an email gets two
  // rows. An empty phone is left unformatted so that the filter can drop it.
  const rows = [
    { key: 'name', icon: AppIcons.PD_USER_ICON, text: name },
    { key: 'phone', icon: AppIcons.PD_CALL_ICON, text: phone && getReadablePhone(phone, ' ') },
    { key: 'email', icon: AppIcons.PD_EMAIL_ICON, text: email },
  ].filter(({ text }) => text);

  return (
    <View style={[styles.card, containerStyle]}>
      {rows.map(({ key, icon, text }) => (
        <View key={key} style={styles.row}>
          <Icon avoidTransform source={icon} size={20} />
          <Text numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The outlined card is spread first, so the gap and padding given here win over its own.
 */
const styles = StyleSheet.create({
  card: {
    ...GlobalStyles.outlinedCard,
    gap: 12,
    padding: styleConstants.universal_padding,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flexShrink: 1, fontSize: typography.md, lineHeight: 20 },
});
