import { Image } from 'expo-image';
import type { Size } from '@/constants/dimensions';
import { askForPicture } from './ask-for-picture';

/** The size of a picture on a server. It fails when that cannot be read. */
export async function measurePicture(uri: string): Promise<Size> {
  const picture = await Image.loadAsync({ uri }).catch(async () => {
    throw Object.assign(new Error('The picture has not come'), { response: await askForPicture(uri) });
  });
  const { width, height } = picture;
  picture.release();
  if (width > 0 && height > 0) return { width, height };
  throw new Error('The picture has no size');
}
