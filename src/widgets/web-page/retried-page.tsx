import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/layout/load-failure';
import { Spinner } from '@/components/progress/spinners';
import { AppTheme } from '@/constants/app-theme';
import { WebView } from '@/platform/views/web-view';
import type { WebViewHandle, WebViewProps } from '@/platform/views/web-view-types';

/** A page that was not found says so itself. */
const SERVER_ERROR = 500;

/** A web page that can be asked for again when it does not arrive. */
export function RetriedPage({ ref, onLoadEnd, ...rest }: Omit<WebViewProps, 'onError' | 'onHttpError'>) {
  const page = useRef<WebViewHandle>(null);
  const [stage, setStage] = useState<'loading' | 'shown' | 'failed'>('loading');
  const fail = () => setStage('failed');

  function reload() {
    setStage('loading');
    page.current?.reload();
  }

  useImperativeHandle(ref, () => ({
    post: (data, origin) => page.current?.post(data, origin),
    goBack: () => page.current?.goBack(),
    reload,
  }));

  return (
    <View style={styles.page}>
      <WebView
        {...rest}
        ref={page}
        onError={fail}
        onHttpError={(status) => status >= SERVER_ERROR && fail()}
        onLoadEnd={() => {
          // A failed load ends too.
          setStage((reached) => (reached === 'failed' ? reached : 'shown'));
          onLoadEnd?.();
        }}
      />
      {stage === 'loading' && <Spinner style={[StyleSheet.absoluteFill, styles.spinner]} />}
      {stage === 'failed' && (
        <View style={[StyleSheet.absoluteFill, styles.page]}>
          <LoadFailure onRetry={reload} />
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
