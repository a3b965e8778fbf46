import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/layout/load-failure';
import { Spinner } from '@/components/progress/spinners';
import { AppTheme } from '@/constants/app-theme';
import { userActs } from '@/platform/device/user-acts';
import { WebView } from '@/platform/views/web-view';
import type { WebViewHandle, WebViewProps } from '@/platform/views/web-view-types';

export type RetriedPageHandle = WebViewHandle & {
  /** Opens the page anew at its first address. */
  restart(): void;
};

export type RetriedPageProps = Omit<WebViewProps, 'ref' | 'onError' | 'onHttpError'> & {
  /** Asked before another try: whether the page still has a purpose. */
  isStillNeeded?: () => Promise<boolean>;
};

/** A page that was not found says so itself. */
const SERVER_ERROR = 500;

/** A web page that can be asked for again when it does not arrive. */
export function RetriedPage({
  ref,
  isStillNeeded,
  onMessage,
  onNavigationStateChange,
  onLoadEnd,
  ...rest
}: RetriedPageProps & { ref?: Ref<RetriedPageHandle> }) {
  const page = useRef<WebViewHandle>(null);
  const address = useRef<string>(undefined);
  const [visit, setVisit] = useState(0);
  const [stage, setStage] = useState<'loading' | 'shown' | 'failed' | 'asking'>('loading');
  const fail = () => setStage('failed');

  // In a new view: to reload what has failed may send a form again, and pay a second time.
  function restart() {
    setStage('loading');
    setVisit((count) => count + 1);
  }

  async function retry() {
    setStage('asking');
    try {
      if (!isStillNeeded || (await isStillNeeded())) restart();
    } catch {
      fail();
    }
  }

  useImperativeHandle(ref, () => ({ post: (data, origin) => page.current?.post(data, origin), restart }));

  return (
    <View style={styles.page}>
      <WebView
        key={visit}
        {...rest}
        ref={page}
        // The app hears of what the user does in a page by these alone.
        onMessage={(text, origin) => {
          userActs.note();
          onMessage?.(text, origin);
        }}
        onNavigationStateChange={(state) => {
          if (stage !== 'loading' && address.current !== state.url) userActs.note();
          address.current = state.url;
          onNavigationStateChange?.(state);
        }}
        onError={fail}
        onHttpError={(status) => status >= SERVER_ERROR && fail()}
        onLoadEnd={() => {
          // A failed load ends too.
          setStage((reached) => (reached === 'loading' ? 'shown' : reached));
          onLoadEnd?.();
        }}
      />
      {stage === 'loading' && <Spinner style={[StyleSheet.absoluteFill, styles.spinner]} />}
      {(stage === 'failed' || stage === 'asking') && (
        <View style={[StyleSheet.absoluteFill, styles.page]}>
          {stage === 'failed' ? <LoadFailure onRetry={retry} /> : <Spinner />}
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
