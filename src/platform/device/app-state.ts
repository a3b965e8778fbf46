import { AppState } from 'react-native';

export const appState = {
  isActive: () => AppState.currentState === 'active',

  /** Tells when the app comes to the front or leaves it. Returns the way to stop listening. */
  onChange(listener: (isActive: boolean) => void): () => void {
    const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
    return () => subscription?.remove();
  },
};
