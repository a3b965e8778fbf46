/*
 * Shows one drop-down alert that four buttons bring up through a ref, each handing over its own
 * options. There is a single instance, so all the buttons act on the same alert.
 */
import { useRef } from 'react';
import {
  type AlertOptions,
  DropDownAlert,
  type DropDownAlertHandle,
} from '@/components/toasts/drop-down-alert';
import { AppTheme } from '@/constants/app-theme';
import { Opener, Specimen, say } from '../specimen';

const { colors, tempConstant } = AppTheme;

export function Toasts() {
  const alert = useRef<DropDownAlertHandle>(null);
  // The keys serve as button titles and React keys. `Plain` and `Bottom` bring no wording, which
  // leaves that to the alert and its `alertMessage` prop.
  const samples: Record<string, AlertOptions> = {
    Success: {
      heading: say('Welcome back', 'أهلاً بعودتك'),
      message: say('You are signed in', 'تم تسجيل دخولك'),
      color: colors.green,
    },
    Error: {
      alertType: 'error',
      heading: say('Not saved', 'لم يتم الحفظ'),
      message: say('Please try again', 'يرجى المحاولة مرة أخرى'),
      color: tempConstant.red,
    },
    Plain: {},
    Bottom: { position: 'bottom' },
  };

  return (
    <Specimen name="DropDownAlert" inRow>
      {Object.entries(samples).map(([name, options]) => (
        <Opener key={name} title={name} onPress={() => alert.current?.showAlert(options)} />
      ))}
      <DropDownAlert
        ref={alert}
        alertMessage={say('Changes saved', 'تم حفظ التغييرات')}
        closeInterval={2500}
      />
    </Specimen>
  );
}
