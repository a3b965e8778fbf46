/*
 * Narrows the general confirmation dialog to a single button for the splash.
 */
import {
  GeneralConfirmationModel,
  type GeneralConfirmationModelProps,
} from '@/components/dialogs/general-confirmation-model';

type Props = Omit<GeneralConfirmationModelProps, 'modalShown' | 'onPrimaryBtnPress'> & {
  visible?: boolean;
  onPress?: () => void;
};

/**
 * The remaining props are spread last, so a caller that passes hideSecondaryButton overrides the
 * value set here.
 */
export function SplashAlert({ visible = false, onPress, ...rest }: Props) {
  return (
    <GeneralConfirmationModel
      modalShown={visible}
      onPrimaryBtnPress={onPress}
      hideSecondaryButton
      {...rest}
    />
  );
}
