import './check.mjs';
import { node, run } from './run.mjs';

await run('jest', ['--config', 'jest.phones.config.js']);
await run(node, ['--test', 'local-backend/**/*.test.ts']);

await run(node, ['tools/install-browser.ts']);
await run(node, ['tools/build.ts']);
await run(node, ['--test', '--test-concurrency=3', 'e2e/**/*.test.ts']);
