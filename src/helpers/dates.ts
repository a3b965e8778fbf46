import dayjs, { type Dayjs } from 'dayjs';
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

/** "4:30 pm", in the app language. */
export function formatClock(time: Dayjs, pattern: 'h' | 'h:mm' = 'h:mm') {
  if (!isRTL()) return time.format(`${pattern} a`);
  return `${time.format(pattern)} ${time.hour() < 12 ? 'ص' : 'م'}`;
}

/** "Monday, Jan 05", "4:30 pm" and "Jan 5, 4 pm", in the app language; empty for an unreadable time. */
export function formatAppointmentTime(dateTime: string) {
  const start = dayjs(dateTime);
  if (!start.isValid()) return { day: '', time: '', brief: '' };
  const time = formatClock(start);
  const hour = start.minute() === 0 ? formatClock(start, 'h') : time;
  if (!isRTL())
    return { day: start.format('dddd, MMM DD'), time, brief: `${start.format('MMM D')}, ${hour}` };

  const date = formatArabicDay(start);
  const weekday = start.toDate().toLocaleDateString('ar', { weekday: 'long' });
  return { day: `${weekday}، ${date}`, time, brief: `${date}، ${hour}` };
}

/** "May 09", or with "D" "May 9", and in Arabic "9 مايو". Empty for an unreadable day. */
export function formatShortDay(value: Date | string, dayPattern: 'D' | 'DD' = 'DD') {
  const day = dayjs(value);
  if (!day.isValid()) return '';
  return isRTL() ? formatArabicDay(day) : day.format(`MMM ${dayPattern}`);
}

function formatArabicDay(day: Dayjs) {
  return `${day.date()} ${day.toDate().toLocaleDateString('ar', { month: 'long' })}`;
}

/** Reads the backend's "Mar 3, 2024", which the phones' own `Date` cannot. */
export function readShortDate(text = '') {
  dayjs.extend(customParseFormat);
  return dayjs(text, 'MMM D, YYYY').toDate();
}
