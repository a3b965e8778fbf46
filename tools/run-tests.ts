import { spawn } from 'node:child_process';
import { setPriority } from 'node:os';
import { text } from 'node:stream/consumers';
import { findTests } from './find-tests.ts';

/** Runs these files, or only the tests in them whose name matches, and tells whether all passed. */
type Runner = (files: string[], name?: string) => Promise<boolean>;

async function run(command: string, ...args: string[]) {
  const child = spawn(command, args, { stdio: 'inherit' });
  return new Promise<boolean>((resolve) => child.on('close', (status) => resolve(status === 0)));
}

const reports: string[] = [];

/** Gives way to what runs beside it, which takes longer, and reports when all have ended. */
async function runAside(command: string, ...args: string[]) {
  const child = spawn(command, args, { stdio: ['inherit', 'pipe', 'pipe'] });
  if (child.pid) setPriority(child.pid, 5);
  const ended = new Promise<boolean>((resolve) => child.on('close', (status) => resolve(status === 0)));
  reports.push(...(await Promise.all([text(child.stdout), text(child.stderr)])));
  return ended;
}

const jest =
  (start: typeof run, config: string): Runner =>
  (files, name) =>
    start('jest', '--config', config, ...(name ? ['-t', name] : []), '--runTestsByPath', ...files);

const backendTests: Runner = (files, name) =>
  run('node', '--test', '--test-force-exit', ...(name ? [`--test-name-pattern=/${name}/i`] : []), ...files);

const inBrowser: Runner = async (files, name) =>
  (await run('node', 'tools/install-browser.ts')) &&
  (await run('node', 'tools/build.ts')) &&
  (await run('node', 'tools/browser-tests.ts', ...(name ? ['--name', name] : []), ...files));

type Kind = [files: string, Runner];

const unitTests: Kind = ['src/**/*.test.{ts,tsx}', jest(run, 'jest.config.js')];
const phonesWalk: Kind = ['e2e/phones/*.test.tsx', jest(runAside, 'jest.phones.config.js')];

const words = process.argv.slice(2);
let isFound = false;

async function runKind([files, runner]: Kind) {
  const { byPath, byName, name } = findTests(files, words);
  const hasPassed = [
    byPath.length === 0 || (await runner(byPath)),
    byName.length === 0 || (await runner(byName, name)),
  ];
  if (hasPassed.includes(false)) process.exitCode = 1;
  isFound ||= byPath.length + byName.length > 0;
}

// Without words the check has run the unit tests.
if (words.length > 0) await runKind(unitTests);

// Each alone would leave cores idle: both sides often wait.
await Promise.all([
  runKind(phonesWalk),
  runKind(['local-backend/**/*.test.ts', backendTests]).then(() => runKind(['e2e/**/*.test.ts', inBrowser])),
]);
process.stdout.write(reports.join(''));

if (!isFound) {
  console.error(`No test has "${words.join(' ')}" in its file or name.`);
  process.exitCode = 1;
}
