import dayjs from 'dayjs';
import { isRTL } from '@/config/language';

/** "Monday, January 05", in the app language. */
export function formatDate(value: Date | string | number) {
  // `new Date` reads a bare day as midnight UTC, which further west is the day before.
  const date = dayjs(value).toDate();
  const part = (options: Intl.DateTimeFormatOptions) =>
    date.toLocaleDateString(isRTL() ? 'ar' : 'en-gb', options);
  return `${part({ weekday: 'long' })}, ${part({ month: 'long' })} ${part({ day: '2-digit' })}`;
}

/** "Monday, Jan 05" and "4:30 pm", in English whatever the app language. Both are empty for an unreadable time. */
export function formatAppointmentTime(dateTime: string) {
  const start = dayjs(dateTime);
  const write = (pattern: string) => (start.isValid() ? start.format(pattern) : '');
  return { day: write('dddd, MMM DD'), time: write('h:mm a') };
}
