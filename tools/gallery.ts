import { spawnBackend } from '../test/spawn-backend.ts';
import { buildForBrowser } from './build.ts';

/** The page of all components: a build of its own, so that none of it is in the app's bundle. */
export const buildGallery = () => buildForBrowser('.build/gallery', 'e2e/gallery/entry.tsx');

if (import.meta.main) {
  const { uae, ksa, stop } = await spawnBackend(buildGallery());
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, stop);
  console.log(`The gallery is open. Ctrl-C closes it.\n\n  UAE  ${uae}\n  KSA  ${ksa}\n`);
}
