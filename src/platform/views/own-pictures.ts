import { Image, type ImageSource } from 'expo-image';

/** A browser fetches the app's own pictures when it first draws them, which may be without a connection. */
export function fetchAhead(pictures: readonly (ImageSource | number)[]) {
  void Image.prefetch(pictures.flatMap((picture) => (picture as ImageSource).uri ?? []));
}
