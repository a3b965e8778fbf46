/*
 * Exports the app for the browser into a folder, and skips that when a hash of the sources matches
 * the one stored there. A new build is made and compressed in a folder of its own, and replaces
 * the old one only after it has succeeded.
 */
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { cpSync, existsSync, globSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';

const SOURCES = [
  'src/**/*.*',
  'public/*',
  'index.ts',
  'app.config.ts',
  'metro.config.cjs',
  'package-lock.json',
  'patches/*',
];

function fingerprint(patterns: string[]) {
  const hash = createHash('sha256');
  // Sorted, so that the same files give the same hash in any order of listing. Names are hashed
  // too, so a renamed file counts as a change, while tests do not.
  for (const file of globSync(patterns, { exclude: ['**/*.test.*'] }).sort()) {
    hash.update(file).update(readFileSync(file));
  }
  return hash.digest('hex');
}

/** Once, not at every start of the app. */
function compressScripts(folder: string) {
  for (const file of globSync(`${folder}/_expo/**/*.{js,css}`))
    writeFileSync(`${file}.gz`, gzipSync(readFileSync(file)));
}

/** Builds the app, or another entry, for the browser. Does nothing when the sources are as they were. */
export function buildForBrowser(folder = '.build/web', entry?: string): string {
  const stamp = join(folder, '.fingerprint');
  const wanted = fingerprint(entry ? [...SOURCES, `${dirname(entry)}/**/*.*`] : SOURCES);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return folder;

  console.log('Building for the browser…');
  // A build that fails half-way leaves the last good one in place.
  const stage = `.build/stage-${process.pid}`;
  const expo = ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', stage];
  const { status, stdout, stderr } = spawnSync(process.execPath, expo, {
    encoding: 'utf8',
    env: {
      ...process.env,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      CI: '1',
      OTHER_ENTRY: entry && resolve(entry),
    },
  });
  if (status === 0) {
    compressScripts(stage);
    rmSync(folder, { recursive: true, force: true });
    cpSync(stage, folder, { recursive: true });
    // Written last: if the copying breaks off, there is no stamp and the next call builds again.
    writeFileSync(stamp, wanted);
  }
  // Removed after a failure too, hence before the error is thrown.
  rmSync(stage, { recursive: true, force: true });
  if (status !== 0) throw new Error(`The build failed.\n${stdout}${stderr}`);
  return folder;
}

if (import.meta.main) buildForBrowser(process.argv[2], process.argv[3]);
