import type { ImageSource } from 'expo-image';

/** A picture that ships with the app: the bundler makes it a number on phones and a record in the browser. */
export type ImageAsset = number | ImageSource;

/** Gives a table of `require`d pictures its type, keeping the names. */
export function assetTable<Name extends string>(
  table: Record<Name, ImageAsset>,
): Readonly<Record<Name, ImageAsset>> {
  return table;
}
