import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { isRTL } from '@/config/language';

/** "Monday, January 05", «الاثنين، 5 يناير». */
export function formatDate(value: Date | string | number) {
  // `new Date` reads a bare day as midnight UTC, which further west is the day before.
  const day = dayjs(value);
  if (isRTL()) return `${arabicPart(day, { weekday: 'long' })}، ${formatArabicDay(day)}`;
  const part = (options: Intl.DateTimeFormatOptions) => day.toDate().toLocaleDateString('en-gb', options);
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
  return { day: formatDate(dateTime), time, brief: `${date}، ${hour}` };
}

/** "May 09", or with "D" "May 9", and in Arabic "9 مايو". Empty for an unreadable day. */
export function formatShortDay(value: Date | string, dayPattern: 'D' | 'DD' = 'DD') {
  const day = dayjs(value);
  if (!day.isValid()) return '';
  return isRTL() ? formatArabicDay(day) : day.format(`MMM ${dayPattern}`);
}

const arabicPart = (day: Dayjs, part: Intl.DateTimeFormatOptions) =>
  day.toDate().toLocaleDateString('ar', part);

const formatArabicDay = (day: Dayjs) => `${day.date()} ${arabicPart(day, { month: 'long' })}`;

/** The backend's "Mar 05, 2027", in Arabic «5 مارس 2027». One that cannot be read stays. */
export function formatShortDate(text = '') {
  const day = dayjs(readShortDate(text));
  return isRTL() && day.isValid() ? `${formatArabicDay(day)} ${day.year()}` : text;
}

/** Reads the backend's "Mar 3, 2024", which the phones' own `Date` cannot. */
export function readShortDate(text = '') {
  dayjs.extend(customParseFormat);
  return dayjs(text, 'MMM D, YYYY').toDate();
}
