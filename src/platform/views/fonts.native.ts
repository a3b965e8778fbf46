/*
 * Registers the whole font table and reports when waiting is over.
 */
import { useFonts } from 'expo-font';
import { fontFiles } from './font-files';

export function useFontsReady(): boolean {
  const [isLoaded, failure] = useFonts(fontFiles);
  // A failure counts as ready too, or the caller would wait forever.
  return isLoaded || failure !== null;
}
