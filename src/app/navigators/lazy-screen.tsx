import { type ComponentType, type FunctionComponent, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { ScreenFailure } from './screen-failure';

export type LazyScreen = FunctionComponent & { preload(): Promise<boolean> };

/**
 * A screen whose code is fetched when it is first needed. React's own `lazy` would hold even a fetched screen
 * back behind its fallback for 300 ms, and never tries a failed fetch again.
 */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>): LazyScreen {
  let Loaded: ComponentType<Props> | undefined;

  async function preload() {
    Loaded ??= await load().catch(() => undefined);
    return Loaded !== undefined;
  }

  function Screen(props: object) {
    const [status, setStatus] = useState<'loading' | 'failed' | 'ready'>(Loaded ? 'ready' : 'loading');
    useEffect(() => {
      if (status === 'loading') preload().then((isLoaded) => setStatus(isLoaded ? 'ready' : 'failed'));
    }, [status]);

    if (Loaded) return <Loaded {...(props as Props)} />;
    if (status === 'failed') return <ScreenFailure onRetry={() => setStatus('loading')} />;
    return <ActivityIndicator color={AppTheme.colors.primary_500} style={styles.spinner} />;
  }

  return Object.assign(Screen, { preload });
}

const styles = StyleSheet.create({ spinner: { flex: 1 } });
