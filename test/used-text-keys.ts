import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseSync, types as t, traverse } from '@babel/core';

const SOURCE = join(__dirname, '../src');

const TRANSLATORS = /^(translate|useTranslation)$/;
const KEY_FIELDS = /^(t_key|trans|(text|title|label|heading|message|placeholder|\w*[tT]ranslation)Key)$/;
// These hold either a key or finished words; only a key is written in snake case.
const TEXT_FIELDS = /^(text|title|subtitle|label|heading|header|desc|description|placeholder)$/;
const SNAKE_CASE = /^[a-z][a-z0-9]*(_[a-z0-9]+)+$/;

/** The texts that an expression can come out as, as far as they are written in it. */
function literals(node: t.Node | null | undefined): string[] {
  if (t.isStringLiteral(node)) return [node.value];
  if (t.isJSXText(node)) return [node.value.trim()];
  if (t.isJSXExpressionContainer(node)) return literals(node.expression);
  if (t.isConditionalExpression(node)) return [node.consequent, node.alternate].flatMap(literals);
  if (t.isLogicalExpression(node)) return [node.left, node.right].flatMap(literals);
  return [];
}

function keysOfField(name: t.Node, value: t.Node | null | undefined) {
  if (!t.isIdentifier(name) && !t.isJSXIdentifier(name)) return [];
  if (KEY_FIELDS.test(name.name)) return literals(value);
  return TEXT_FIELDS.test(name.name) ? literals(value).filter((text) => SNAKE_CASE.test(text)) : [];
}

function keysOfElement({ openingElement, children }: t.JSXElement) {
  const attribute = (name: string) =>
    openingElement.attributes.find(
      (node): node is t.JSXAttribute => t.isJSXAttribute(node) && t.isJSXIdentifier(node.name, { name }),
    );
  // A computed `isDynamic` may be false, and the content then finished words.
  if (attribute('isDynamic')?.value !== null) return [];
  return [attribute('title')?.value, ...children].flatMap(literals);
}

/** The translation keys written out in a piece of source. Keys that are put together at run time escape it. */
export function textKeysIn(code: string, filename: string) {
  const keys: string[] = [];
  const tree = parseSync(code, {
    filename,
    configFile: false,
    babelrc: false,
    parserOpts: { plugins: filename.endsWith('.tsx') ? ['typescript', 'jsx'] : ['typescript'] },
  });
  if (!tree) throw new Error(`Could not read ${filename}`);
  traverse(tree, {
    enter({ node }) {
      if (t.isCallExpression(node) && t.isIdentifier(node.callee) && TRANSLATORS.test(node.callee.name)) {
        keys.push(...literals(node.arguments[0]));
      }
      if (t.isObjectProperty(node)) keys.push(...keysOfField(node.key, node.value));
      if (t.isJSXAttribute(node)) keys.push(...keysOfField(node.name, node.value));
      if (t.isJSXElement(node)) keys.push(...keysOfElement(node));
    },
  });
  return [...new Set(keys)].filter(Boolean);
}

export function usedTextKeys() {
  return globSync('**/*.{ts,tsx}', { cwd: SOURCE })
    .filter((file) => !/\.(test|d)\.tsx?$/.test(file))
    .flatMap((file) =>
      textKeysIn(readFileSync(join(SOURCE, file), 'utf8'), file).map((key) => ({ file, key })),
    );
}
