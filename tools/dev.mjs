/*
 * Installs the packages before the development script that needs them starts.
 */
import { installPackages, node, run } from './run.mjs';

await installPackages();
await run(node, ['tools/dev.ts']);
