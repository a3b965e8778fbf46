import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';
import type { Readable } from 'node:stream';

export type RunningBackend = { uae: string; ksa: string; stop(): Promise<void> };

/** Starts the local backend in a process of its own, on free ports. */
export function spawnBackend(webRoot?: string): Promise<RunningBackend> {
  const child = spawn(process.execPath, ['local-backend/main.ts'], {
    // Drawing photos takes half the memory so, where many run side by side.
    env: { ...process.env, PORT: '0', WEB_BUILD: webRoot, MALLOC_ARENA_MAX: '2' },
    // By the last it learns when this process has ended, however it did.
    stdio: ['ignore', 'pipe', 'inherit', 'ipc'],
  });
  const ended = new Promise<void>((resolve) => child.once('close', () => resolve()));
  // Wait for this: a jest worker cannot end before its child has.
  function stop() {
    child.kill();
    return ended;
  }
  const addresses: Record<string, string> = {};

  return new Promise((resolve, reject) => {
    child.once('exit', (code) => reject(new Error(`The local backend ended with ${code}`)));
    createInterface({ input: child.stdout as Readable }).on('line', (line) => {
      const [, edition, address] = /(UAE|KSA)\s+(http\S+)/.exec(line) ?? [];
      if (edition && address) addresses[edition] = address;
      const { UAE: uae, KSA: ksa } = addresses;
      if (uae && ksa) resolve({ uae, ksa, stop });
    });
  });
}
