import { isErrorResponse, isNetworkAvailable, splashErrorReportDictionary } from './request-checks';

test.each([
  [true, 'wifi', true],
  [true, 'unknown', false],
  [true, 'none', false],
  [false, 'wifi', false],
])('connected %p over %p is online: %p', (isConnected, type, expected) => {
  expect(isNetworkAvailable({ isConnected, type })).toBe(expected);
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
