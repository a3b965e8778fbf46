import { refusal } from '../http.ts';

export type SearchRecord = { readonly [attribute: string]: unknown };
export type Test = (record: SearchRecord) => boolean;

/** Entries must all hold; of an inner list, one. */
type FilterList = (string | string[])[];

export type Filters = {
  filters?: string;
  facetFilters?: FilterList;
  numericFilters?: FilterList;
  tagFilters?: FilterList;
};

const NAME = String.raw`([A-Za-z_][\w.]*)`;
const NUMBER = String.raw`(-?\d+(?:\.\d+)?)`;
const COMPARISON = new RegExp(`^${NAME} *(<=|>=|!=|=|<|>) *${NUMBER}$`);
const RANGE = new RegExp(`^${NAME}: *${NUMBER} +TO +${NUMBER}$`);
/** In `filters` a value is one word, or stands in quotes; in `facetFilters` it is all after the colon. */
const WORD_FACET = new RegExp(String.raw`^${NAME}:(?:([\p{L}\p{N}_.-]+)|"([^"]+)")$`, 'u');
const LISTED_FACET = new RegExp(`^${NAME}:(.+)$`);

const comparisons: Record<string, (value: number, bound: number) => boolean> = {
  '=': (value, bound) => value === bound,
  '!=': (value, bound) => value !== bound,
  '<': (value, bound) => value < bound,
  '<=': (value, bound) => value <= bound,
  '>': (value, bound) => value > bound,
  '>=': (value, bound) => value >= bound,
};

const allOf =
  (tests: Test[]): Test =>
  (record) =>
    tests.every((test) => test(record));

const anyOf =
  (tests: Test[]): Test =>
  (record) =>
    tests.some((test) => test(record));

/** A number in a text counts; a record without the attribute never passes. */
function numberTest(name: string, holds: (value: number) => boolean): Test {
  return (record) => {
    const value = record[name];
    const number = typeof value === 'string' ? Number.parseFloat(value) : value;
    return typeof number === 'number' && !Number.isNaN(number) && holds(number);
  };
}

function readNumeric(text: string): Test | undefined {
  const [, ranged, low, high] = RANGE.exec(text) ?? [];
  if (ranged) return numberTest(ranged, (value) => value >= Number(low) && value <= Number(high));

  const [, name, operator = '', bound] = COMPARISON.exec(text) ?? [];
  const compare = comparisons[operator];
  return name && compare ? numberTest(name, (value) => compare(value, Number(bound))) : undefined;
}

function readFacet(text: string, form: RegExp): Test | undefined {
  const [, name, plain, quoted] = form.exec(text) ?? [];
  const wanted = (plain ?? quoted)?.toLowerCase();
  if (!name) return undefined;
  return (record) => record[name] !== undefined && String(record[name]).toLowerCase() === wanted;
}

function tagTest(tag: string): Test {
  return ({ _tags }) => Array.isArray(_tags) && _tags.includes(tag);
}

function malformed(parameter: keyof Filters, text: string): never {
  throw refusal(400, `${parameter}: unexpected ${text ? `"${text}"` : 'end'}`);
}

/** The service knows only ANDs of ORs: OR binds tighter than AND, and brackets can hold nothing but ORs. */
function readExpression(expression: string): Test {
  const tokens = expression
    .split(/([()]|(?<![^ ()])(?:AND|OR)(?![^ ()]))/)
    .map((token) => token.trim())
    .filter(Boolean);
  if (tokens.length === 0) return () => true;

  const take = (token: string) => tokens[0] === token && tokens.shift();

  function joinedBy(keyword: string, read: () => Test) {
    const tests = [read()];
    while (take(keyword)) tests.push(read());
    return tests;
  }

  function readItem(): Test {
    if (take('(')) {
      const group = readGroup();
      return take(')') ? group : malformed('filters', tokens[0] ?? '');
    }
    const atom = tokens.shift() ?? '';
    return readNumeric(atom) ?? readFacet(atom, WORD_FACET) ?? malformed('filters', atom);
  }

  const readGroup = () => anyOf(joinedBy('OR', readItem));

  const groups = joinedBy('AND', readGroup);
  return tokens[0] === undefined ? allOf(groups) : malformed('filters', tokens[0]);
}

/** An empty inner list asks for nothing. */
function readList(list: FilterList, read: (text: string) => Test): Test {
  const groups = list.map((entry) => [entry].flat()).filter((group) => group.length > 0);
  return allOf(groups.map((group) => anyOf(group.map(read))));
}

/** The test that all four parameters make together. A malformed one is refused, never read as "no hits". */
export function readFilters({
  filters = '',
  facetFilters = [],
  numericFilters = [],
  tagFilters = [],
}: Filters) {
  return allOf([
    readExpression(filters),
    readList(facetFilters, (text) => readFacet(text, LISTED_FACET) ?? malformed('facetFilters', text)),
    readList(numericFilters, (text) => readNumeric(text) ?? malformed('numericFilters', text)),
    readList(tagFilters, tagTest),
  ]);
}
