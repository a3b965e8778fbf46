import { isRTL } from '@/config/language';

/** "Monday, January 05", in the app language. */
export function formatDate(value: Date | string | number) {
  const date = new Date(value);
  const part = (options: Intl.DateTimeFormatOptions) =>
    date.toLocaleDateString(isRTL() ? 'ar' : 'en-gb', options);
  return `${part({ weekday: 'long' })}, ${part({ month: 'long' })} ${part({ day: '2-digit' })}`;
}
