import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import { getStoreUrl } from '@/helpers/device-actions';
import { WebLinking } from '@/helpers/web-linking';
import { showFailureAlert } from '@/network/failure-alert';
import { isUpdateRequired } from '@/network/request-failure';
import { alert } from '@/platform/device/alert';

export const openStorePage = () => WebLinking.openURL(getStoreUrl());

/** For a request that the backend may refuse to an old app, once its screen has been left. */
export function tellFailure(error: unknown, messageKey?: TranslationKey) {
  if (!isUpdateRequired(error)) return showFailureAlert(error, messageKey);
  alert.show({
    title: translate('update_required'),
    message: translate('app_update_description'),
    buttons: [
      { text: translate('close_label'), style: 'cancel' },
      { text: translate('update_app'), onPress: openStorePage },
    ],
  });
}
