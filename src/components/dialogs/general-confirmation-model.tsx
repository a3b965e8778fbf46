/*
 * Asks the user to confirm something, with a title, a description and up to two buttons on a
 * decorated card. It holds no state: `modalShown` alone decides whether it is seen, and the
 * buttons only call their handlers, so the owner has to lower `modalShown` to close it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { QZButton } from '../buttons/qz-button';
import { CustomImage } from '../pictures/custom-image';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';
import { Dialog } from './dialog';

export type GeneralConfirmationModelProps = {
  modalShown: boolean;
  /**
   * The fallback wording replaces only `undefined`; an empty string is kept and shows as an empty
   * line.
   */
  title?: string;
  description?: string;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  onPrimaryBtnPress?: () => void;
  onSecondaryBtnPress?: () => void;
  /** The primary button shows a spinner, and neither button answers. */
  loading?: boolean;
  /** The phone's Back, the browser's Back or Escape. Without it they do nothing. */
  onRequestClose?: () => void;
  /**
   * Also takes the label off the dialog, since the title is no longer on screen.
   */
  hideText?: boolean;
  /**
   * Hides both buttons, whatever `hideSecondaryButton` says. A way to close must then come from
   * the children, `onRequestClose` or the owner.
   */
  hideButtons?: boolean;
  hideSecondaryButton?: boolean;
  /** Shown above the text. */
  children?: ReactNode;
  containerStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
  descriptionStyles?: StyleProp<TextStyle>;
  primaryBtnTextStyles?: StyleProp<TextStyle>;
  secondaryBtnTextStyles?: StyleProp<TextStyle>;
};

const { colors, font_weights, typography } = AppTheme;

/** Only its owner closes it: the backdrop does not. */
export function GeneralConfirmationModel({
  modalShown,
  title = 'missing Title',
  description = 'missing description',
  primaryButtonText = 'primaryButtonText missing',
  secondaryButtonText = 'secondaryButtonText missing',
  onPrimaryBtnPress,
  onSecondaryBtnPress,
  loading,
  onRequestClose,
  hideText,
  hideButtons,
  hideSecondaryButton,
  children,
  containerStyles,
  titleStyles,
  descriptionStyles,
  primaryBtnTextStyles,
  secondaryBtnTextStyles,
}: GeneralConfirmationModelProps) {
  // The decorations are positioned absolutely and come first, so they take no room and lie behind
  // the content. While loading, the primary button stays enabled and ignores presses by itself,
  // whereas the secondary one is disabled and turns gray. Passing `containerStyle` replaces the
  // default container of QZButton with its `flex: 1`, so the stacked buttons keep their own
  // height.
  return (
    <Dialog
      visible={modalShown}
      label={hideText ? undefined : title}
      onRequestClose={onRequestClose}
      cardStyle={[styles.card, containerStyles]}
    >
      <CustomImage source={AppImages.DEVICES_RED_LEFT} resizeMode="contain" style={styles.topDecoration} />
      <CustomImage
        source={AppImages.DEVICES_GREEN_RIGHT}
        resizeMode="contain"
        style={styles.bottomDecoration}
      />
      {children}
      {!hideText && (
        <View style={styles.block}>
          <Text role="heading" style={[styles.title, faces.bold, titleStyles]}>
            {title}
          </Text>
          <Text style={[styles.description, descriptionStyles]}>{description}</Text>
        </View>
      )}
      {!hideButtons && (
        <View style={[styles.block, styles.buttons]}>
          <QZButton
            title={primaryButtonText}
            loading={loading}
            onPress={onPrimaryBtnPress}
            containerStyle={styles.block}
            buttonStyles={styles.button}
            titleStyles={primaryBtnTextStyles}
          />
          {!hideSecondaryButton && (
            <QZButton
              type="outline"
              title={secondaryButtonText}
              disabled={loading}
              onPress={onSecondaryBtnPress}
              containerStyle={styles.block}
              buttonStyles={[styles.button, styles.secondaryButton]}
              titleStyles={secondaryBtnTextStyles}
            />
          )}
        </View>
      )}
    </Dialog>
  );
}

/**
 * The card centres its children, which would shrink them to their content, so `block` stretches
 * the texts and buttons back to full width. `button` is merged over the pill style: it changes the
 * height to 40 and keeps the width and the round ends.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: 28, paddingVertical: 32 },
  topDecoration: { position: 'absolute', top: 5, start: 0, width: 22.5, height: 50 },
  bottomDecoration: { position: 'absolute', bottom: 0, end: 0, width: 48, height: 48 },
  block: { alignSelf: 'stretch' },
  title: { fontSize: typography.lg, fontWeight: font_weights.fw_700, textAlign: 'center' },
  description: { marginTop: 8, lineHeight: 18, textAlign: 'center' },
  buttons: { marginTop: 24, gap: 8 },
  button: { height: 40 },
  secondaryButton: { backgroundColor: colors.white },
});
