import { Linking } from 'react-native';
import type { IncomingLinks } from './incoming-links';

export const incomingLinks: IncomingLinks = {
  getLaunchURL: async () => (await Linking.getInitialURL()) ?? null,

  // The system keeps it for as long as the process lives.
  forgetLaunchURL() {},

  onURL(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
