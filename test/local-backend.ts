import { defaultSettings, type Region } from '@/platform/default-settings';
import { settings } from '@/platform/settings';
import { type RunningBackend, spawnBackend } from './spawn-backend';
import { steer } from './steer';

/** Runs the local backend for this test file, points the settings at it and resets it before each test. */
export function useLocalBackend(region: Region = 'uae') {
  let starting: Promise<RunningBackend>;
  let running: RunningBackend;
  const backend = steer(() => running[region]);

  beforeAll(async () => {
    starting = spawnBackend();
    running = await starting;
    Object.assign(settings, defaultSettings(region, running[region]));
  });
  beforeEach(() => backend.reset());
  // Also one that came too late for its test, or jest would wait for it for ever.
  afterAll(async () => (await starting).stop());

  return backend;
}
