/*
 * Shares through the browser's share sheet, or through the clipboard where there is none, and
 * tells which.
 */
import { copyToClipboard } from './clipboard';

export type ShareContent = { message: string; title?: string; url?: string };

export type ShareOutcome = 'shared' | 'copied' | 'dismissed';

/** A browser without a share sheet copies the text. */
export async function share({ message, title, url }: ShareContent): Promise<ShareOutcome> {
  if (!navigator.share) {
    // A url that the message already contains is not added twice.
    await copyToClipboard(url && !message.includes(url) ? `${message} ${url}` : message);
    return 'copied';
  }
  // Any rejection counts as dismissed.
  return navigator.share({ text: message, title, url }).then(
    () => 'shared',
    () => 'dismissed',
  );
}
