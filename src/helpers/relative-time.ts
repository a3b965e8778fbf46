import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { isRTL } from '@/config/language';

/** Arabic has a form for two, one for three to ten, and one for more; the library's own locale has only one. */
const counted = (two: string, few: string, many: string) => (count: number) =>
  count === 2 ? two : `${count} ${count <= 10 ? few : many}`;

const ARABIC = {
  name: 'ar-relative',
  relativeTime: {
    future: 'بعد %s',
    past: 'قبل %s',
    s: 'ثوانٍ',
    m: 'دقيقة',
    mm: counted('دقيقتين', 'دقائق', 'دقيقة'),
    h: 'ساعة',
    hh: counted('ساعتين', 'ساعات', 'ساعة'),
    d: 'يوم',
    dd: counted('يومين', 'أيام', 'يومًا'),
    M: 'شهر',
    MM: counted('شهرين', 'أشهر', 'شهرًا'),
    y: 'سنة',
    yy: counted('سنتين', 'سنوات', 'سنة'),
  },
} as unknown as ILocale;

/** "2 hours ago", for a time of the device's zone. A clock that is behind the backend's shows no future. */
export function timeAgo(stamp: string | null | undefined) {
  const time = dayjs(stamp || null);
  if (!time.isValid()) return '';
  dayjs.extend(relativeTime);
  const now = dayjs();
  return (time.isAfter(now) ? now : time).locale(isRTL() ? ARABIC : 'en').from(now);
}
