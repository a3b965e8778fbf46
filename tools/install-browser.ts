/*
 * Sees to it that the journeys have a browser: it tries one installer after another until
 * `findBrowser` finds one, and exits with 1 if none does.
 */
import { execSync } from 'node:child_process';
import { findBrowser } from '../e2e/support/browser.ts';

/**
 * The first entry is `false` for anyone but root, and the loop skips it.
 */
const installers = [
  process.getuid?.() === 0 && 'apt-get update -qq && apt-get install -y -qq chromium-headless-shell',
  'playwright-core install chromium',
];

for (const installer of installers) {
  if (!installer || findBrowser()) continue;
  console.log(`Installing a browser for the journeys: ${installer}`);
  try {
    execSync(installer, { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } });
  } catch {
    console.log('That did not work here.');
  }
}

if (!findBrowser()) {
  console.error('The journeys need Chromium or Chrome. Install one, or name it in CHROMIUM_PATH.');
  process.exit(1);
}
