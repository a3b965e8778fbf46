/*
 * Draws the confirmation that offers a newer version, in one of two forms. While `loading` is
 * false it shows an icon and the buttons; while it is true it shows an animation, other texts and
 * no buttons. The primary button opens the store's own way to update, and the secondary one hides
 * the prompt and stores the time of dismissal.
 */
import { StyleSheet } from 'react-native';
import { GeneralConfirmationModel } from '@/components/dialogs/general-confirmation-model';
import { Icon } from '@/components/pictures/icon';
import { translateByLayout } from '@/config/translate';
import { AppAnimations } from '@/constants/app-animations';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { AnimationPlayer } from '@/platform/views/animation-player';
import type { UpdatePromptState } from '@/store/slices/app-update';
import { displayNativePrompt, postponeUpdate } from './app-update-helper';

type Props = { state?: UpdatePromptState; visible?: boolean; loading?: boolean };

/**
 * Compared with `updateType` to take "later" away, so a hard update cannot be put off from here.
 */
const { hard } = AppConstants.APP_UPDATE_VALUES;

/**
 * The empty default keeps `state.updateType` readable when no state is given; it is then
 * undefined, which is not `hard`, so both buttons show.
 */
export function AppUpdatePrompt({ state = {}, visible = false, loading = false }: Props) {
  return (
    <GeneralConfirmationModel
      modalShown={visible}
      title={translateByLayout(loading ? 'app_update_available_loading' : 'app_update_available')}
      description={translateByLayout(
        loading ? 'app_update_available_description_loading' : 'app_update_available_description',
      )}
      primaryButtonText={translateByLayout('update_now')}
      secondaryButtonText={translateByLayout('update_later')}
      hideButtons={loading}
      hideSecondaryButton={state.updateType === hard}
      onPrimaryBtnPress={() => displayNativePrompt({ updateType: hard })}
      onSecondaryBtnPress={postponeUpdate}
    >
      {loading ? (
        <AnimationPlayer source={AppAnimations.APP_UPDATE_LOADING} style={styles.animation} />
      ) : (
        <Icon source={AppIcons.APP_UPDATE_PROMPT} size={26} height={32} style={styles.icon} />
      )}
    </GeneralConfirmationModel>
  );
}

const styles = StyleSheet.create({
  animation: { width: 100, height: 100, marginBottom: 8 },
  icon: { marginBottom: 16 },
});
