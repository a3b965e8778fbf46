import { spawnSync } from 'node:child_process';
import { findTests } from './find-tests.ts';

/** Runs these files, or only the tests in them whose name matches. */
type Runner = (files: string[], name?: string) => void;

function run(command: string, ...args: string[]) {
  const { status } = spawnSync(command, args, { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}

const jest =
  (config: string): Runner =>
  (files, name) =>
    run('jest', '--config', config, ...(name ? ['-t', name] : []), '--runTestsByPath', ...files);

const inBrowser: Runner = (files, name) => {
  run('node', 'tools/install-browser.ts');
  run('node', 'tools/build.ts');
  run('node', 'tools/browser-tests.ts', ...(name ? ['--name', name] : []), ...files);
};

const KINDS: [files: string, Runner][] = [
  ['src/**/*.test.{ts,tsx}', jest('jest.config.js')],
  ['e2e/phones/*.test.tsx', jest('jest.phones.config.js')],
  [
    'local-backend/**/*.test.ts',
    (files, name) =>
      run(
        'node',
        '--test',
        '--test-force-exit',
        ...(name ? [`--test-name-pattern=/${name}/i`] : []),
        ...files,
      ),
  ],
  ['e2e/**/*.test.ts', inBrowser],
];

const words = process.argv.slice(2);
let isFound = false;

// Without words the check has run the unit tests.
for (const [files, runner] of words.length > 0 ? KINDS : KINDS.slice(1)) {
  const { byPath, byName, name } = findTests(files, words);
  if (byPath.length > 0) runner(byPath);
  if (byName.length > 0) runner(byName, name);
  isFound ||= byPath.length + byName.length > 0;
}
if (!isFound) {
  console.error(`No test has "${words.join(' ')}" in its file or name.`);
  process.exit(1);
}
