/*
 * Runs the subjects named on the command line, or all of them when none is named, and prints each
 * figure beside its limit. The app is built and one browser launched up front; each subject gets a
 * rig of its own over both, and they run one after another in the order of the table, whatever the
 * order of the arguments. A subject that throws is logged and turns the exit code to 1 while the
 * rest go on, whereas a figure above its limit is only marked in its row.
 */
import { launchBrowser } from '../../e2e/support/browser.ts';
import { buildForBrowser } from '../build.ts';
import type { Figure } from './figure.ts';
import { createRig, type Rig } from './rig.ts';
import { backend } from './subjects/backend.ts';
import { blocking } from './subjects/blocking.ts';
import { buyer } from './subjects/buyer.ts';
import { car } from './subjects/car.ts';
import { filter } from './subjects/filter.ts';
import { home } from './subjects/home.ts';
import { list } from './subjects/list.ts';
import { notifications } from './subjects/notifications.ts';
import { pricing } from './subjects/pricing.ts';
import { scrolling } from './subjects/scrolling.ts';
import { start } from './subjects/start.ts';
import { wizard } from './subjects/wizard.ts';

const subjects: Record<string, (rig: Rig) => Promise<Figure[]>> = {
  start,
  home,
  list,
  scrolling,
  filter,
  car,
  buyer,
  wizard,
  pricing,
  notifications,
  blocking,
  backend,
};

function print({ name, unit, value, limit, reference }: Figure) {
  const amount = (number: number) => `${number.toFixed(1)} ${unit}`;
  const columns = [
    `  ${name}`.padEnd(60),
    amount(value).padStart(10),
    `at most ${limit}`.padEnd(11),
    (value <= limit ? 'met' : 'MISSED').padEnd(6),
    reference ? `${reference.of}: ${amount(reference.value)}` : '',
  ];
  console.log(columns.join('  ').trimEnd());
}

const names = process.argv.slice(2);
// Comes before the build, so a misspelt name ends the run at once. Looking at own properties alone
// also turns down inherited names such as toString.
if (names.some((name) => !Object.hasOwn(subjects, name))) {
  console.error(`The subjects are: ${Object.keys(subjects).join(', ')}.`);
  process.exit(1);
}

const webRoot = buildForBrowser(process.env.WEB_BUILD);
const browser = await launchBrowser();
if (names.length === 0) console.log('Measuring. This takes about five minutes, and wants a quiet machine.');

for (const [name, measure] of Object.entries(subjects)) {
  if (names.length > 0 && !names.includes(name)) continue;
  console.log(name);
  try {
    (await measure(createRig(browser, webRoot))).forEach(print);
  } catch (failure) {
    console.error(failure);
    process.exitCode = 1;
  }
}
await browser.close();
