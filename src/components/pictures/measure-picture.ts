import { Image } from 'expo-image';
import type { Size } from '@/constants/dimensions';

/** The size of a picture on a server; none when it cannot be read. */
export async function measurePicture(uri: string): Promise<Size | undefined> {
  try {
    const picture = await Image.loadAsync({ uri });
    const { width, height } = picture;
    picture.release();
    return width > 0 && height > 0 ? { width, height } : undefined;
  } catch {
    return undefined;
  }
}
