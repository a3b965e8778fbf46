/*
 * Installs what is missing, builds the app and serves that build.
 */
import { installPackages, node, run } from './run.mjs';

await installPackages();
await run(node, ['tools/build.ts']);
await run(node, ['local-backend/main.ts'], { WEB_BUILD: '.build/web' });
