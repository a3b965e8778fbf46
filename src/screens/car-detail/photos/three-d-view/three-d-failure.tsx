/*
 * Stands in for a 3D page that could not be shown, with the car's photo and a dialog over it that
 * leads back. The button, the backdrop and the system's request to close all call the same
 * handler, so each way out has the same effect. The parent decides whether the dialog is visible,
 * and the photo does not depend on that.
 */
import { StyleSheet } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { Dialog } from '@/components/dialogs/dialog';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

/**
 * onDismiss has to make isDialogShown false or leave the screen, because the dialog does not hide
 * itself.
 */
type ThreeDFailureProps = { photoUrl: string | undefined; isDialogShown: boolean; onDismiss: () => void };

const { typography } = AppTheme;

/**
 * The photo's condition is turned into a boolean because an empty string would itself be rendered,
 * and React Native accepts text only inside a Text.
 */
export function ThreeDFailure({ photoUrl, isDialogShown, onDismiss }: ThreeDFailureProps) {
  // One text both names the dialog for screen readers and serves as its heading.
  const title = useTranslation('something_went_wrong');

  return (
    <>
      {!!photoUrl && (
        <CustomImage avoidTransform source={{ uri: photoUrl }} resizeMode="contain" style={styles.photo} />
      )}
      <Dialog
        visible={isDialogShown}
        label={title}
        onBackdropPress={onDismiss}
        onRequestClose={onDismiss}
        cardStyle={styles.card}
      >
        <Icon avoidTransform source={AppIcons.IC_NO_RESULT} size={85} />
        <Text role="heading" style={[faces.bold, styles.title]}>
          {title}
        </Text>
        <Text isDynamic style={styles.message}>
          unable_cappasity
        </Text>
        <QZButton
          isDynamic
          type="outline"
          title="go_back"
          onPress={onDismiss}
          containerStyle={styles.buttonBox}
          buttonStyles={styles.button}
        />
      </Dialog>
    </>
  );
}

/**
 * The photo's height is a share of its parent's, so the parent needs a height of its own.
 */
const styles = StyleSheet.create({
  photo: { height: '90%' },
  card: { alignItems: 'center', padding: 24, borderRadius: 20 },
  title: { marginTop: 16, fontSize: typography.lg, textAlign: 'center' },
  message: { marginTop: 8, fontSize: typography.md, lineHeight: 20, textAlign: 'center' },
  buttonBox: { width: 180, marginTop: 20 },
  button: { height: 44 },
});
