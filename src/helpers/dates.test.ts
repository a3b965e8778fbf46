/*
 * Checks each date wording in English and then in Arabic, from the same input.
 */
import { runAs } from '@test/run-as';
import { formatAppointmentTime, formatDate, formatShortDate, formatShortDay } from './dates';

// Each row holds a function, not a finished text, because the language is read when the formatter
// runs. On the full hour the brief form drops the minutes: 09:00 gives "9 am".
test.each([
  [() => formatDate('2026-12-30'), 'Wednesday, December 30', 'الأربعاء، 30 ديسمبر'],
  [() => formatAppointmentTime('2026-01-05 16:30').day, 'Monday, Jan 05', 'الاثنين، 5 يناير'],
  [() => formatAppointmentTime('2026-01-05 16:30').time, '4:30 pm', '4:30 م'],
  [() => formatAppointmentTime('2026-01-05 09:00').brief, 'Jan 5, 9 am', '5 يناير، 9 ص'],
  [() => formatShortDay('2026-05-09'), 'May 09', '9 مايو'],
  [() => formatShortDate('Mar 05, 2027'), 'Mar 05, 2027', '5 مارس 2027'],
  [() => formatShortDate('soon'), 'soon', 'soon'],
])('%s reads "%s" and «%s»', (write, english, arabic) => {
  runAs();
  expect(write()).toBe(english);
  runAs({ language: 'ar' });
  expect(write()).toBe(arabic);
});
