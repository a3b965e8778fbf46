import { installPackages, node, run } from './run.mjs';

await installPackages();
await run('tsc', ['--noEmit']);
await run('biome', ['ci', '--error-on-warnings']);
await run('depcruise', ['src', '--config', 'tools/import-rules.js']);
await run('jest');
await run('jest', ['--config', 'jest.phones.config.js']);
await run(node, ['--test', 'local-backend/**/*.test.ts']);

await run(node, ['tools/install-browser.ts']);
await run(node, ['tools/build.ts']);
await run(node, ['--test', '--test-concurrency=3', 'e2e/**/*.test.ts']);
