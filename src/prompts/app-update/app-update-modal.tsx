/*
 * Draws the dialog that tells the user the app must be updated, with a close button, a picture,
 * two texts and an update button. It keeps no state: `visible` comes from the parent, and each
 * press only calls a callback. A request to close the dialog and the cross both end in `onClose`.
 */
import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/buttons/pressable';
import { QZButton } from '@/components/buttons/qz-button';
import { Dialog } from '@/components/dialogs/dialog';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';

/**
 * Both callbacks may be left out, and then the presses do nothing. The dialog does not hide
 * itself, so `onClose` has to bring `visible` back to false.
 */
type Props = { visible: boolean; onClose?: () => void; onUpdate?: () => void };

const { colors, typography } = AppTheme;

/** What a screen shows when the backend refuses its request because the app is too old. */
export function AppUpdateModal({ visible, onClose, onUpdate }: Props) {
  // Used for the labels of the dialog and the cross; the heading, the description and the button
  // pass their bare keys on with `isDynamic`.
  const translate = useTranslate();

  return (
    <Dialog
      visible={visible}
      label={translate('update_required')}
      onRequestClose={onClose}
      cardStyle={styles.card}
    >
      <Pressable
        role="button"
        aria-label={translate('close_label')}
        hitSlop={10}
        onPress={onClose}
        style={styles.close}
      >
        <Icon source={AppIcons.CROSS_ICON} size={20} tintColor={colors.gray} />
      </Pressable>
      <Icon avoidTransform source={AppImages.APP_UPDATE_MOBILE} size={120} />
      <Text isDynamic role="heading" style={[styles.heading, faces.bold]}>
        update_required
      </Text>
      <Text isDynamic style={styles.description}>
        app_update_description
      </Text>
      <QZButton isDynamic title="update_app" onPress={onUpdate} containerStyle={styles.button} />
    </Dialog>
  );
}

/**
 * The cross is positioned absolutely, so it takes no room in the centred column, and `end` moves
 * it to the other side in a right-to-left layout. The button stretches itself because the card
 * centres its children.
 */
const styles = StyleSheet.create({
  card: { width: '85%', alignItems: 'center', padding: 24, paddingTop: 32 },
  close: { position: 'absolute', top: 16, end: 16 },
  heading: { marginTop: 16, fontSize: typography.xlg, textAlign: 'center' },
  description: { marginTop: 8, color: colors.gray_700, fontSize: typography.md, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 24 },
});
