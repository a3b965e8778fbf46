// Plain Node 20 and no packages: this runs before anything is installed.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const tools = join(root, 'node_modules/.bin');

/** The project's own Node, which runs TypeScript as it is. */
export const node = join(tools, 'node');

/** Runs a command in the project's folder, passes signals on to it, and ends this process if it fails. */
export async function run(command, args = [], env = {}) {
  const child = spawn(command, args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...env, PATH: `${tools}${delimiter}${process.env.PATH}` },
  });
  const signals = ['SIGINT', 'SIGTERM', 'SIGHUP'];
  let wasStopped = false;
  const passOn = (signal) => {
    wasStopped = true;
    child.kill(signal);
  };
  for (const signal of signals) process.on(signal, passOn);

  const code = await new Promise((resolve) => {
    child.once('exit', resolve);
    child.once('error', (error) => {
      console.error(`Could not run ${command}: ${error.message}`);
      resolve(1);
    });
  });
  for (const signal of signals) process.off(signal, passOn);
  if (code !== 0 || wasStopped) process.exit(code ?? 130);
}

export async function installPackages() {
  const stamp = join(root, 'node_modules/.installed-lock');
  const wanted = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  if (existsSync(node) && existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;

  console.log('Installing packages. The first time, this takes about a minute…');
  await run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund', '--loglevel=error']);
  writeFileSync(stamp, wanted);
}
