import { File } from 'expo-file-system';
import type { LocalFile } from './form-file';

export async function appendFile(
  form: FormData,
  field: string,
  { uri, name, type }: LocalFile,
): Promise<void> {
  // Expo's fetch takes a part that can give its bytes, but not React Native's `{ uri }`.
  const part = { name, type, bytes: () => new File(uri).bytes() };
  form.append(field, part as unknown as Blob);
}
