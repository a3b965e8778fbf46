/*
 * Opens the system's share sheet and gives true only for its sharedAction.
 */
import { Share } from 'react-native';
import type { ShareContent } from './share';

export async function share(content: ShareContent): Promise<boolean> {
  const { action } = await Share.share(content);
  return action === Share.sharedAction;
}
