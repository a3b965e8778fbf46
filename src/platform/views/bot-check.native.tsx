/*
 * Runs an invisible reCAPTCHA on phones and reports its end as a token, an error or a plain close.
 * Opening starts a load timer, which loading or closing stops. Both results pass through
 * `outcome`, which sets a flag that the delayed close handler reads to tell a plain close from one
 * that belongs to a result.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import Recaptcha, { type RecaptchaRef } from 'react-native-recaptcha-that-works';
import { settings } from '../settings';
import { type BotCheckProps, BotCheckStandIn } from './bot-check-stand-in';

// Without a connection its script never arrives, and its unseen layer would keep all taps from the screen.
const LOAD_TIMEOUT_MS = 15_000;

function InvisibleCheck({ ref, getToken, onClose, onError }: BotCheckProps) {
  const widget = useRef<RecaptchaRef>(null);
  const hasOutcome = useRef(false);
  const loadTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stopWaiting = () => clearTimeout(loadTimer.current);
  useEffect(() => () => clearTimeout(loadTimer.current), []);

  useImperativeHandle(ref, () => ({
    openRecaptcha() {
      // The widget can be opened again, so the flag of an earlier check must not hide a close of
      // this one.
      hasOutcome.current = false;
      loadTimer.current = setTimeout(giveUp, LOAD_TIMEOUT_MS);
      widget.current?.open();
    },
  }));

  const outcome =
    <Value,>(tell: (value: Value) => void) =>
    (value: Value) => {
      hasOutcome.current = true;
      tell(value);
    };

  function giveUp() {
    // The flag is set in the same turn as this close, so the delayed look in `handleClose` finds
    // it and `onClose` stays silent.
    widget.current?.close();
    outcome(onError)(new Error('The bot check did not load'));
  }

  // The widget also closes just before it hands over a token or an error.
  function handleClose() {
    stopWaiting();
    // At this moment the flag may still be unset although a token is about to come; a later turn
    // sees the final state.
    setTimeout(() => hasOutcome.current || onClose());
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
      onLoad={stopWaiting}
      onVerify={outcome(getToken)}
      onError={outcome(onError)}
      onClose={handleClose}
    />
  );
}

export const BotCheckWidget = settings.RECAPTCHA_SITE_KEY ? InvisibleCheck : BotCheckStandIn;
