import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { startBackend } from '../../local-backend/server.ts';
import type { Region } from '../../src/platform/default-settings.ts';

/** Backends of one process, which share its code and the photos it has drawn. */
export function shareBackends() {
  let host: ChildProcess | undefined;

  return {
    /** Starts one more, on free ports. Ask for the next when it is there. */
    async open(webRoot: string): Promise<Record<Region, string>> {
      // Drawing photos takes half the memory so.
      host ??= fork(import.meta.filename, { env: { ...process.env, MALLOC_ARENA_MAX: '2' } });
      host.send(webRoot);
      const [addresses] = await once(host, 'message');
      return addresses;
    },
    close: () => host?.disconnect(),
  };
}

if (import.meta.main) {
  process.once('disconnect', () => process.exit());
  process.on('message', async (webRoot: string) => {
    const { uae, ksa } = await startBackend({ port: 0, webRoot });
    process.send?.({ uae, ksa });
  });
}
