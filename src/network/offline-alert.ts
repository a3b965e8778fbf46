import { alert } from '@/platform/device/alert';
import { RequestFailure } from './request-failure';

type Fail = (failure: RequestFailure) => void;

const ALERT_DELAY_MS = 500;

// One tap can start several requests. They share one alert, and fail together when it closes.
const waiting: Fail[] = [];

export function handleRejection(fail: Fail, backButtonTitle = 'Ok'): void {
  const isFirst = waiting.push(fail) === 1;
  if (isFirst) setTimeout(() => handleNoInternetError(failAll, backButtonTitle), ALERT_DELAY_MS);
}

/** For what does not go through the request layer. */
export const tellOffline = () => handleRejection(() => {});

function failAll(failure: RequestFailure) {
  for (const fail of waiting.splice(0)) fail(failure);
}

function handleNoInternetError(fail: Fail, backButtonTitle: string) {
  const close = () => fail(new RequestFailure('Not connected to internet', { networkRetry: true }));
  alert.show({
    title: 'Connection error',
    message: 'Looks like you are not connected to the internet. Please check your connection and try again',
    buttons: [{ text: backButtonTitle, onPress: close }],
    cancelable: true,
    onDismiss: close,
  });
}
