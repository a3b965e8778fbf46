import { run } from 'node:test';
import { spec } from 'node:test/reporters';
import { parseArgs } from 'node:util';
import { BROWSER_PHONES } from './capacity.ts';

const { positionals: files, values } = parseArgs({
  allowPositionals: true,
  options: { name: { type: 'string' }, phones: { type: 'string', default: String(BROWSER_PHONES) } },
});

// All in this process, so that the phones are shared by the tests of every file.
run({
  files,
  isolation: 'none',
  concurrency: Number(values.phones),
  testNamePatterns: values.name && new RegExp(values.name, 'i'),
})
  .on('test:fail', () => {
    process.exitCode = 1;
  })
  .compose(new spec())
  .pipe(process.stdout);
