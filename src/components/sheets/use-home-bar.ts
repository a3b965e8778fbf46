import { isAndroid } from '@/helpers/system';
import { useInsets } from '../layout/use-insets';

/** The room a sheet's content leaves for an iPhone's home bar. Android's bar is the sheet's own business. */
export function useHomeBar() {
  const { bottom } = useInsets();
  return isAndroid() ? 0 : bottom;
}
