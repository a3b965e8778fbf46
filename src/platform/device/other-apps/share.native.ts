/*
 * Opens the system's share sheet and reduces its result to shared or dismissed.
 */
import { Share } from 'react-native';
import type { ShareContent, ShareOutcome } from './share';

export async function share(content: ShareContent): Promise<ShareOutcome> {
  const { action } = await Share.share(content);
  return action === Share.sharedAction ? 'shared' : 'dismissed';
}
