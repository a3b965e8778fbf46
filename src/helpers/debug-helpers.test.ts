/*
 * Checks what reaches the crash reporter and the console, and that neither sees a token. Reports
 * are read back from the crash journal. Other tests make the reporter fail or throw, to show that
 * the caller goes on and that failures do not set off an endless chain of reports.
 */
import { crashJournal } from '@/platform/services/crash-journal';
import { crashReporter } from '@/platform/services/crash-reporter';
import { logData, logErrorOnBugsnag } from './debug-helpers';

afterEach(() => jest.restoreAllMocks());

test('leaves a breadcrumb without credentials, then a report named by the type', () => {
  logErrorOnBugsnag('Could not open /a?token=abc', 'MANUAL_LOG', { carId: 7, authToken: 'abc' });
  expect(crashJournal.entries).toEqual([
    {
      kind: 'breadcrumb',
      message: 'Could not open /a?token=[redacted]',
      metadata: { type: 'MANUAL_LOG', carId: 7 },
    },
    expect.objectContaining({ kind: 'report', message: 'MANUAL_LOG' }),
  ]);
});

test('a report that cannot be sent is followed by exactly one more', () => {
  // Every report is answered with `false`. The second one, about the failure, is sent without a
  // callback, so the count stops at two.
  const notify = jest.spyOn(crashReporter, 'notify').mockImplementation((_, onSent) => onSent?.(false));
  logErrorOnBugsnag('Title', 'MANUAL_LOG');
  expect(notify).toHaveBeenCalledTimes(2);
});

test('a reporter that throws is reported instead of failing the caller', () => {
  jest.spyOn(crashReporter, 'leaveBreadcrumb').mockImplementation(() => {
    throw new Error('Not started');
  });
  logErrorOnBugsnag('Title', 'MANUAL_LOG');
  // The breadcrumb throws before the report named MANUAL_LOG is sent, so the journal holds only
  // the reporter's own error.
  expect(crashJournal.entries).toMatchObject([{ kind: 'report', message: 'Not started' }]);
});

test('the log speaks only while one develops, and never of credentials', () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  logData('Sign-in failed', { phone: '1', token: 'abc' });
  expect(log).not.toHaveBeenCalled();

  // `restoreAllMocks` after each test also puts this flag back.
  jest.replaceProperty(globalThis as unknown as { __DEV__: boolean }, '__DEV__', true);
  logData('Sign-in failed', { phone: '1', token: 'abc' });
  logData('Could not open', new TypeError('/a?token=abc'));
  expect(log.mock.calls).toEqual([
    ['Sign-in failed', { phone: '1' }],
    ['Could not open', expect.objectContaining({ name: 'TypeError', message: '/a?token=[redacted]' })],
  ]);
});
