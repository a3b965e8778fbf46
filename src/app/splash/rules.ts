import type { ComponentType } from 'react';

/** The splash is on screen for at least this long. */
export const SPLASH_MS = 2000;

export type SplashState = {
  /** Missing until its code has arrived. */
  App?: ComponentType<{ environment?: string }>;
  isLoading: boolean;
  /** The splash has been on screen for its least time. */
  isShownLongEnough: boolean;
  failure?: 'network' | 'backend';
  /** What the language step found; undefined until it has run. */
  next?: 'language-choice' | 'tracking-intro' | 'app';
};

export const INITIAL_STATE: SplashState = { isLoading: true, isShownLongEnough: false };

export function chooseView({ App, isLoading, isShownLongEnough, failure, next }: SplashState) {
  if (next === 'language-choice') return next;
  return isLoading || failure || !isShownLongEnough || !next || !App ? 'splash' : next;
}

export const FAILURE_TEXTS = {
  network: { title: 'network_error_title', description: 'no_internet_connection_label' },
  backend: { title: 'error', description: 'generic_error_message' },
};
