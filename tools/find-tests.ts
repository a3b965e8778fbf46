import { globSync, readFileSync } from 'node:fs';
import { mainWalks } from '../e2e/tour/main-walks.ts';
import { stops } from '../e2e/tour/stops.ts';

/** What a test is called: the text after `test(` or `journey(`, or after a table of cases. */
const TITLE = /(?:\b(?:test|journey|describe)|\]\)|\] as const\))\(\s*(['"`])(.+?)(?<!\\)\1/g;
const COMPUTED = /\$\{|%[sdj]|\$\w/;

/** The rest of a computed title stands somewhere in its file. */
function titlesIn(file: string) {
  if (file === 'e2e/tour.test.ts') return mainWalks.map(({ name }) => name);
  if (file.startsWith('e2e/phones/tour')) return stops.map(({ name }) => name);
  const source = readFileSync(file, 'utf8');
  return Array.from(source.matchAll(TITLE), ([, , title = '']) => (COMPUTED.test(title) ? source : title));
}

const escaped = (word: string) => word.replace(/\W/g, '\\$&');

/** The files whose path has all the words, and those in which a test's name has them, with a pattern for that name. */
export function findTests(files: string, words: string[]) {
  const name = words.map((word) => `(?=.*${escaped(word)})`).join('');
  const fits = (text: string) => words.every((word) => text.toLowerCase().includes(word.toLowerCase()));
  const all = globSync(files).sort();
  const byPath = all.filter((file) => fits(file.replace(/\.test\.tsx?$/, '')));
  const byName = all.filter((file) => !byPath.includes(file) && titlesIn(file).some(fits));
  return { byPath, byName, name };
}
