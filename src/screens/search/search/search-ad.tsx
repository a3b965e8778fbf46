import type { ScreenProps } from '@/navigation/route-params';
import { SuggestionScreen } from '../make-model/suggestion-screen';
import { useSearchAd } from './use-search-ad';

/** The search for a make or model. */
export function SearchAd(props: ScreenProps<'search'>) {
  return <SuggestionScreen indentsModels hasClearButton {...useSearchAd(props)} />;
}
