/*
 * Installs the packages first, then runs each check in turn.
 */
import { installPackages, run } from './run.mjs';

await installPackages();
await run('tsc', ['--noEmit']);
await run('biome', ['ci', '--error-on-warnings']);
await run('depcruise', ['src', '--config', 'tools/import-rules.js']);
await run('jest');
