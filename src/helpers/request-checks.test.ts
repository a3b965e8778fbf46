/*
 * Runs the reply checks on sample bodies and states which count as a refusal, an error list or a
 * usable connection. The main table pairs each status with three body shapes, so spelling, type
 * and position are all tested together.
 */
import {
  isErrorResponse,
  isNetworkAvailable,
  isRefusal,
  splashErrorReportDictionary,
} from './request-checks';

test.each([
  [true, 'wifi', true],
  [true, 'unknown', false],
  [true, 'none', false],
  [false, 'wifi', false],
])('connected %p over %p is online: %p', (isConnected, type, expected) => {
  expect(isNetworkAvailable({ isConnected, type })).toBe(expected);
});

test.each<[boolean, unknown[]]>([
  [true, ['fail', 'Failure', 'ERROR', false, 'Invalid Credentials.', 400, 401, '500']],
  [false, ['success', 200, '200', 201, 1, true, 'ok', '', null, undefined, 'Success.']],
])('as a refusal counts (%p) each status of %j', (expected, statuses) => {
  // In the second and third shapes a top-level 200 stands beside the status under test, so a good
  // outer status must not hide a bad inner one.
  const bodies = statuses.flatMap((said) => [
    { status: said },
    { status: 200, status_code: said },
    { status: 200, response: { status: said } },
  ]);
  // Collecting the bodies that disagree, and expecting none, makes a failure print exactly the
  // shapes at fault.
  expect(bodies.filter((body) => isRefusal(body) !== expected)).toEqual([]);
});

test('a refusal may stand in the place of the response, where a number is an id', () => {
  expect(['Invalid Credentials.', 'Success.', 500].map((response) => isRefusal({ response }))).toEqual([
    true,
    false,
    false,
  ]);
});

test.each([undefined, null, '', [], {}])('the body %j refuses nothing', (body) => {
  expect(isRefusal(body)).toBe(false);
});

test('only a list that begins with "error" is an error list', () => {
  expect([['error', 'x'], { status: 'fail' }, '', undefined].map(isErrorResponse)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test("a start-up failure is reported with its reply's status and body", () => {
  const error = { response: { status: 500, data: 'down' } };
  expect(splashErrorReportDictionary({ request: 'app-config', error })).toEqual({
    network_error: error,
    type: 'app-config',
    status: 500,
    data: 'down',
  });
  expect(splashErrorReportDictionary()).toEqual({});
});
