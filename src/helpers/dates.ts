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

/** "Monday, Jan 05", "4:30 pm" and "Jan 5, 4 pm", in English in either language; empty for an unreadable time. */
export function formatAppointmentTime(dateTime: string) {
  const start = dayjs(dateTime);
  const write = (pattern: string) => (start.isValid() ? start.format(pattern) : '');
  const brief = write(start.minute() === 0 ? 'MMM D, h a' : 'MMM D, h:mm a');
  return { day: write('dddd, MMM DD'), time: write('h:mm a'), brief };
}
