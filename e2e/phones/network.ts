/*
 * Lets the app under test reach a real server by putting Node's own fetch, and a small
 * XMLHttpRequest built on it, on the global object. Opening a request and setting its headers only
 * collects data; sending hands it all to fetch and then calls the handlers.
 */
import { runInThisContext } from 'node:vm';

/** Node's own, which the preset has replaced with one that goes nowhere. */
const fetch: typeof globalThis.fetch = runInThisContext('fetch');

/** As much of it as the search client uses. */
class XMLHttpRequest {
  static OPENED = 1;
  readonly OPENED = 1;
  readyState = 0;
  status = 0;
  responseText = '';
  onload?: () => void;
  onerror?: () => void;
  onreadystatechange?: () => void;
  #request = { url: '', method: 'GET', headers: {} as Record<string, string> };

  open(method: string, url: string) {
    // Starts with no headers, so they have to be set after this call.
    this.#request = { url, method, headers: {} };
  }

  setRequestHeader(name: string, value: string) {
    this.#request.headers[name] = value;
  }

  getAllResponseHeaders = () => '';

  abort() {}

  async send(body?: string) {
    try {
      const reply = await fetch(this.#request.url, { ...this.#request, body });
      // An HTTP error such as 500 lands here as well, since fetch rejects only when no response
      // comes.
      Object.assign(this, { status: reply.status, responseText: await reply.text(), readyState: 4 });
    } catch {
      return this.onerror?.();
    }
    this.onreadystatechange?.();
    this.onload?.();
  }
}

export function connectToTheNetwork() {
  for (const [name, value] of Object.entries({ fetch, XMLHttpRequest })) {
    Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
  }
}
