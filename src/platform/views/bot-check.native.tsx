import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import Recaptcha, { type RecaptchaRef } from 'react-native-recaptcha-that-works';
import { settings } from '../settings';
import { type BotCheckProps, BotCheckStandIn } from './bot-check-stand-in';

function InvisibleCheck({ ref, getToken, onClose, onError }: BotCheckProps) {
  const widget = useRef<RecaptchaRef>(null);
  const hasOutcome = useRef(false);

  useImperativeHandle(ref, () => ({
    openRecaptcha() {
      hasOutcome.current = false;
      widget.current?.open();
    },
  }));

  const outcome =
    <Value,>(tell: (value: Value) => void) =>
    (value: Value) => {
      hasOutcome.current = true;
      tell(value);
    };

  function handlePageFailure(failure: unknown) {
    widget.current?.close();
    outcome(onError)(failure);
  }

  return (
    <Recaptcha
      ref={widget}
      siteKey={settings.RECAPTCHA_SITE_KEY}
      baseUrl={settings.RECAPTCHA_SITE_URL}
      size="invisible"
      hideBadge
      loadingComponent={<View />}
      style={{ backgroundColor: 'transparent' }}
      webViewProps={{ onError: ({ nativeEvent }) => handlePageFailure(nativeEvent.description) }}
      onVerify={outcome(getToken)}
      onError={outcome(onError)}
      // The widget also closes just before it hands over a token or an error.
      onClose={() => setTimeout(() => hasOutcome.current || onClose())}
    />
  );
}

export const BotCheckWidget = settings.RECAPTCHA_SITE_KEY ? InvisibleCheck : BotCheckStandIn;
