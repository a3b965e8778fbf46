/** Only the text "404" means a bad session here; the number does not. */
export function isInvalidCredentials(body: unknown) {
  const { status, response } = (body ?? {}) as { status?: unknown; response?: unknown };
  return response === 'Invalid Credentials.' || status === '404';
}
