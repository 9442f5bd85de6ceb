import path from 'node:path';

import ts from 'typescript';

import { root } from './setup.mjs';

/** They draw what they hold as text. Of the others that do, the types take nothing but text. */
const TEXTS = ['Text', 'Heading', 'Line', 'MemberRow'];

const { BigIntLike, NumberLike, StringLike } = ts.TypeFlags;
const partsOf = (type) => (type.isUnion() ? type.types : [type]);
const isText = (part) => Boolean(part.flags & (NumberLike | StringLike)) && part.value !== '';

/** A browser draws text anywhere; a phone ends the app when it stands outside a text. */
function rawText() {
  const settings = ts.getParsedCommandLineOfConfigFile(
    path.join(root, 'tsconfig.json'),
    {},
    ts.sys,
  );
  const app = ts.createProgram(settings.fileNames, settings.options);
  const types = app.getTypeChecker();
  const found = [];

  /** Only what React can draw at all has this part: such a value is handed through. */
  const isHandedThrough = (type) => partsOf(type).some(({ flags }) => flags & BigIntLike);
  const isRaw = (child) => {
    if (ts.isJsxText(child)) return !child.containsOnlyTriviaWhiteSpaces;
    if (!ts.isJsxExpression(child) || !child.expression) return false;
    const { expression } = child;
    const type = types.getTypeAtLocation(expression);
    return !isHandedThrough(type) && partsOf(type).some(isText);
  };
  const takesOnlyText = (element) => {
    const props = types.getContextualType(element.openingElement.attributes);
    const children = props && types.getPropertyOfType(types.getNonNullableType(props), 'children');
    const type = children && types.getNonNullableType(types.getTypeOfSymbol(children));
    return Boolean(type) && partsOf(type).every(isText);
  };

  const look = (file, node, inText) => {
    let holdsText = inText;
    if (ts.isJsxElement(node))
      holdsText = TEXTS.includes(node.openingElement.tagName.getText()) || takesOnlyText(node);
    else if (ts.isJsxAttribute(node) || ts.isFunctionLike(node)) holdsText = false;
    if (!holdsText && (ts.isJsxElement(node) || ts.isJsxFragment(node)))
      for (const child of node.children.filter(isRaw)) {
        const { line } = file.getLineAndCharacterOfPosition(child.getStart());
        found.push(`${path.relative(root, file.fileName)}:${line + 1} ${child.getText().trim()}`);
      }
    ts.forEachChild(node, (part) => look(file, part, holdsText));
  };
  for (const file of app.getSourceFiles())
    if (
      /\/src\/.*\.tsx$/.test(file.fileName) &&
      !/\.(test|web)\.tsx$|node_modules/.test(file.fileName)
    )
      look(file, file, false);
  return found;
}

const found = rawText();
if (found.length) console.error(`Text outside a text:\n${found.join('\n')}`);
process.exit(found.length ? 1 : 0);
