import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/layout/load-failure';
import { Spinner } from '@/components/progress/spinners';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import { isWebAddress } from '@/links/address';
import { WebView } from '@/platform/views/web-view';
import type { WebViewHandle, WebViewProps, WebViewSettings } from '@/platform/views/web-view-types';
import { handleOnMessageEvent, type PageHost } from './page-messages';
import { getURLWithGenericParams } from './rules';
import { usePageSignIn } from './use-page-sign-in';

export type WebViewWrapperProps = Omit<
  WebViewProps,
  'ref' | 'uri' | 'onMessage' | 'onError' | 'onHttpError'
> & {
  ref?: Ref<{ loginUserFromReceivedData(): Promise<void> }>;
  source: { uri: string };
  /** Loads the address as it is, without the app's platform and version. */
  forceNoParams?: boolean;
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

/** A page that was not found says so itself. */
const SERVER_ERROR = 500;

/** A web page whose messages the app hears. It loads only http and https addresses. */
export function WebViewWrapper({ ref, source, forceNoParams, ...rest }: WebViewWrapperProps) {
  const navigation = useNavigation();
  const page = useRef<WebViewHandle>(null);
  const label = useTranslation('web_page');
  const [stage, setStage] = useState<'loading' | 'shown' | 'failed'>('loading');
  const { holdSignIn, loginUserFromReceivedData } = usePageSignIn();
  useImperativeHandle(ref, () => ({ loginUserFromReceivedData }));

  if (!isWebAddress(source.uri)) return null;

  const host: PageHost = {
    holdSignIn,
    goBack: () => navigation.isFocused() && navigation.goBack(),
    post: (data, origin) => page.current?.post(data, origin),
  };

  const fail = () => setStage('failed');

  return (
    <View style={styles.page}>
      <WebView
        label={label}
        allowsLinkPreview={false}
        allowUniversalAccessFromFileURLs={rest.allowFileAccessFromFileURLs}
        {...rest}
        ref={page}
        uri={getURLWithGenericParams(source.uri, forceNoParams)}
        enableApplePay
        onMessage={(text, origin) => handleOnMessageEvent(text, origin, host).catch(() => {})}
        onError={fail}
        onHttpError={(status) => status >= SERVER_ERROR && fail()}
        onLoadEnd={() => {
          // A failed load ends too.
          setStage((reached) => (reached === 'failed' ? reached : 'shown'));
          rest.onLoadEnd?.();
        }}
      />
      {stage === 'loading' && <Spinner style={[StyleSheet.absoluteFill, styles.spinner]} />}
      {stage === 'failed' && (
        <View style={[StyleSheet.absoluteFill, styles.page]}>
          <LoadFailure
            onRetry={() => {
              setStage('loading');
              page.current?.reload();
            }}
          />
        </View>
      )}
    </View>
  );
}

// The first lines of a slow page can be read and tapped under the spinner.
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppTheme.colors.white },
  spinner: { pointerEvents: 'none' },
});
