import { Image } from 'expo-image';
import type { Size } from '@/constants/dimensions';

/** The size of a picture on a server. It fails when that cannot be read. */
export async function measurePicture(uri: string): Promise<Size> {
  const picture = await Image.loadAsync({ uri });
  const { width, height } = picture;
  picture.release();
  if (width > 0 && height > 0) return { width, height };
  throw new Error('The picture has no size');
}
