import { copyToClipboard } from './clipboard';

export type ShareContent = { message: string; title?: string; url?: string };

/** Resolves with whether the user shared it. A browser without a share sheet copies the text. */
export async function share({ message, title, url }: ShareContent): Promise<boolean> {
  if (!navigator.share) {
    await copyToClipboard(url && !message.includes(url) ? `${message} ${url}` : message);
    return true;
  }
  return navigator.share({ text: message, title, url }).then(
    () => true,
    () => false,
  );
}
