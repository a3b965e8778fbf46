import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

// The first has no window to draw, and starts much faster.
const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];
const MAC_CHROME = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

export function findBrowser(): string | undefined {
  const path: string = process.env.PATH ?? '';
  const onPath = NAMES.flatMap((name) => path.split(delimiter).map((folder) => join(folder, name)));
  return [process.env.CHROMIUM_PATH, ...onPath, MAC_CHROME, chromium.executablePath()].find(
    (file) => file && existsSync(file),
  );
}

const ARGUMENTS = ['--disable-gpu', '--disable-quic'];

export const launchBrowser = (...more: string[]): Promise<Browser> =>
  chromium.launch({ executablePath: findBrowser(), args: [...ARGUMENTS, ...more] });

/**
 * For many side by side that see each page only for seconds: one process, which costs a third less, and no code
 * optimised for later. It has room for a single context. Only a browser without a window can run so.
 */
export function launchLeanBrowser() {
  const isOneProcess = /headless[-_]shell/.test(findBrowser() ?? '');
  return launchBrowser(
    '--js-flags=--no-opt --no-maglev',
    ...(isOneProcess ? ['--single-process', '--no-zygote'] : []),
  );
}
