import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

export type PhotoSource = 'camera' | 'gallery';

export type PickerSettings = { maxFiles: number; quality: number; maxWidth: number; maxHeight: number };

export type PickedPhoto = { path: string; mime: string; modificationDate: string };

async function shrink(
  { uri, width, height }: ImagePickerAsset,
  settings: PickerSettings,
): Promise<PickedPhoto> {
  const scale = Math.min(settings.maxWidth / width, settings.maxHeight / height);
  const context = ImageManipulator.manipulate(uri);
  try {
    // With one side given the other follows, also for a photo that is stored lying on its side.
    if (scale < 1) context.resize({ width: Math.max(Math.floor(width * scale), 1) });
    const image = await context.renderAsync();
    const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: settings.quality });
    image.release();
    return { path: saved.uri, mime: 'image/jpeg', modificationDate: String(Date.now()) };
  } finally {
    context.release();
  }
}

/** The system's gallery needs no permission: it hands over only what the user picks. */
async function launch(source: PhotoSource, selectionLimit: number) {
  if (source === 'gallery') {
    return launchImageLibraryAsync({ mediaTypes: 'images', allowsMultipleSelection: true, selectionLimit });
  }
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new Error('No permission to use the camera');
  return launchCameraAsync({ mediaTypes: 'images' });
}

/** Gives no photos when the user backs out. A file that cannot be read is passed over. */
export async function pickPhotos(source: PhotoSource, settings: PickerSettings): Promise<PickedPhoto[]> {
  const { assets } = await launch(source, settings.maxFiles);
  const photos: PickedPhoto[] = [];
  // One after the other: a phone has no room for fifteen whole photos at once.
  for (const asset of assets?.slice(0, settings.maxFiles) ?? []) {
    const photo = await shrink(asset, settings).catch(() => undefined);
    if (photo) photos.push(photo);
  }
  return photos;
}
