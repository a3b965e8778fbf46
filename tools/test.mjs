/*
 * Runs the tests that match the words; without words, the check first.
 */
import { installPackages, node, run } from './run.mjs';

const words = process.argv.slice(2);

await installPackages();
if (words.length === 0) await import('./check.mjs');
await run(node, ['tools/run-tests.ts', ...words]);
