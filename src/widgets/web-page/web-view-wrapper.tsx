/*
 * Joins a retried web page to the app: parameters are added to its address, its messages go to the
 * message handler, and a sign-in is held until the user leaves. The `host` object carries the
 * handler's wishes back to navigation, the page and the sign-in hook. An owner can also finish a
 * held sign-in early through the ref.
 */
import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useTranslation } from '@/components/texts/use-translation';
import { isWebAddress } from '@/links/address';
import type { WebViewSettings } from '@/platform/views/web-view-types';
import { handleOnMessageEvent, type PageHost } from './page-messages';
import { RetriedPage, type RetriedPageHandle, type RetriedPageProps } from './retried-page';
import { getURLWithGenericParams } from './rules';
import { usePageSignIn } from './use-page-sign-in';

export type WebViewWrapperProps = Omit<RetriedPageProps, 'uri' | 'onMessage'> & {
  ref?: Ref<{ loginUserFromReceivedData(): Promise<void> }>;
  source: { uri: string };
  /** Loads the address as it is, without the app's platform and version. */
  forceNoParams?: boolean;
  /** The page has signed its user in. The app follows when the page is left. */
  onSignIn?: () => void;
};

export const PRIVATE_BROWSING: WebViewSettings = {
  allowsFullscreenVideo: false,
  allowFileAccess: false,
  allowFileAccessFromFileURLs: false,
  allowsBackForwardNavigationGestures: false,
  saveFormDataDisabled: false,
  cacheEnabled: false,
  cacheMode: 'LOAD_NO_CACHE',
  incognito: true,
};

/** A web page whose messages the app hears. It loads only http and https addresses. */
export function WebViewWrapper({ ref, source, forceNoParams, onSignIn, ...rest }: WebViewWrapperProps) {
  const navigation = useNavigation();
  const page = useRef<RetriedPageHandle>(null);
  const label = useTranslation('web_page');
  const { holdSignIn, loginUserFromReceivedData } = usePageSignIn();
  useImperativeHandle(ref, () => ({ loginUserFromReceivedData }));

  // This return has to stay below the hooks, or their order would change when the address does.
  if (!isWebAddress(source.uri)) return null;

  const host: PageHost = {
    holdSignIn(token) {
      onSignIn?.();
      holdSignIn(token);
    },
    // A page can still send messages while another screen is in front, and such a message must not
    // move the navigation.
    goBack: () => navigation.isFocused() && navigation.goBack(),
    post: (data, origin) => page.current?.post(data, origin),
  };

  // Props before `{...rest}` are defaults the owner may replace; those after it are fixed. The
  // `catch` keeps a failed action from becoming an unhandled rejection, as nobody awaits the
  // handler.
  return (
    <RetriedPage
      label={label}
      allowsLinkPreview={false}
      allowUniversalAccessFromFileURLs={rest.allowFileAccessFromFileURLs}
      {...rest}
      ref={page}
      uri={getURLWithGenericParams(source.uri, forceNoParams)}
      enableApplePay
      onMessage={(text, origin) => handleOnMessageEvent(text, origin, host).catch(() => {})}
    />
  );
}
