import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { isRTL } from '@/config/language';

/** "Monday, January 05", in the app language. */
export function formatDate(value: Date | string | number) {
  // `new Date` reads a bare day as midnight UTC, which further west is the day before.
  const date = dayjs(value).toDate();
  const part = (options: Intl.DateTimeFormatOptions) =>
    date.toLocaleDateString(isRTL() ? 'ar' : 'en-gb', options);
  return `${part({ weekday: 'long' })}, ${part({ month: 'long' })} ${part({ day: '2-digit' })}`;
}

/** "Monday, Jan 05", "4:30 pm" and "Jan 5, 4 pm", in English in either language; empty for an unreadable time. */
export function formatAppointmentTime(dateTime: string) {
  const start = dayjs(dateTime);
  const write = (pattern: string) => (start.isValid() ? start.format(pattern) : '');
  const brief = write(start.minute() === 0 ? 'MMM D, h a' : 'MMM D, h:mm a');
  return { day: write('dddd, MMM DD'), time: write('h:mm a'), brief };
}

/** "May 09", or with "D" "May 9"; the month in the app language. Empty for an unreadable day. */
export function formatShortDay(value: Date | string, dayPattern: 'D' | 'DD' = 'DD') {
  const day = dayjs(value);
  if (!day.isValid()) return '';
  const month = isRTL() ? day.toDate().toLocaleDateString('ar', { month: 'short' }) : day.format('MMM');
  return `${month} ${day.format(dayPattern)}`;
}

/** Reads the backend's "Mar 3, 2024", which the phones' own `Date` cannot. */
export function readShortDate(text = '') {
  dayjs.extend(customParseFormat);
  return dayjs(text, 'MMM D, YYYY').toDate();
}
