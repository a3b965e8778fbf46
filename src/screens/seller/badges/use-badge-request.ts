import { useNavigation } from '@react-navigation/native';
import { translate } from '@/config/translate';
import { usePublishedAd } from '@/store/use-published-ad';

/** Waits for a badge's request and then for the record that shows it. It fails if either does. */
export function useBadgeRequest() {
  const { reload } = usePublishedAd();
  const navigation = useNavigation();

  /** `onSuccess` shows it on the badge's screen. Elsewhere the seller is told in the words that this gives. */
  return async (request: Promise<void>, onSuccess: () => void) => {
    await request;
    if (!(await reload())) throw new Error('The ad could not be reloaded');
    if (!navigation.isFocused()) return translate('badge_applied_success');
    onSuccess();
    return undefined;
  };
}
