import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { parseSync } from 'vite';
import { expect, test } from 'vitest';

const root = fileURLToPath(new URL('..', import.meta.url));
const guide = readFileSync(`${root}docs/SHELL.md`, 'utf8');

/** Of a parsed source file, with the fields that are read here. */
interface Node {
  type: string;
  name?: string;
  value?: unknown;
  id?: Node;
  key?: Node;
  callee?: Node;
  expression?: Node;
  typeName?: Node;
  literal?: Node;
  returnType?: { typeAnnotation: Node };
  typeArguments?: { params: Node[] };
  arguments?: Node[];
  params?: Node[];
  types?: Node[];
  members?: Node[];
  extends?: Node[];
  body?: Node & { body: Node[] };
}

const isNode = (value: unknown): value is Node => typeof value === 'object' && value !== null;

function* walk(node: Node): Generator<Node> {
  if (node.type) yield node;
  for (const child of Object.values(node)) if (isNode(child)) yield* walk(child);
}

const sources = readdirSync(`${root}src`, { recursive: true, encoding: 'utf8' })
  .filter((path) => /\.tsx?$/.test(path) && !/\.(test|web)\.|^testing/.test(path))
  .map((path) => ({ path, text: readFileSync(`${root}src/${path}`, 'utf8') }));

/** Those that speak with the shell. */
const files = sources
  .filter(({ text }) => /native(View|Module|Constants)|guardedModule/.test(text) || /interface \w+/.test(text))
  .map(({ path, text }) => [...walk(parseSync(path, text).program as unknown as Node)]);

const isInterface = ({ type }: Node) => type === 'TSInterfaceDeclaration';
const interfaces = new Map(files.flat().flatMap((node) => (isInterface(node) ? [[node.id?.name, node]] : [])));

/** The members of a type. A name is first looked for in the file where it is used. */
function membersOf(type: Node | undefined, file: readonly Node[]): Node[] {
  if (!type) return [];
  const [inner, omitted] = type.typeArguments?.params ?? [];
  const name = (type.typeName ?? type.expression)?.name;
  if (name === 'Partial') return membersOf(inner, file);
  if (name === 'Omit') {
    const names = (omitted?.types ?? [omitted]).map((literal) => literal?.literal?.value);
    return membersOf(inner, file).filter(({ key }) => !names.includes(key?.name));
  }
  if (type.members) return type.members;
  const found = file.find((node) => isInterface(node) && node.id?.name === name) ?? interfaces.get(name);
  return [...(found?.extends ?? []).flatMap((base) => membersOf(base, file)), ...(found?.body?.body ?? [])];
}

/** "check(what, why)", with a colon where it gives something; a property's and an event's name alone. */
function describe({ type, key, params = [], returnType }: Node, isOfView: boolean): string {
  if (isOfView || type !== 'TSMethodSignature') return String(key?.name);
  const gives = returnType?.typeAnnotation.typeName?.name === 'Promise';
  return `${key?.name}(${params.map(({ name }) => name).join(', ')})${gives ? ':' : ''}`;
}

/** What the code asks of each module and view that it names. */
function readCode() {
  const asked = new Map<string, Set<string>>();
  for (const file of files) {
    for (const { type, callee, typeArguments, arguments: [argument] = [] } of file) {
      const isAsking = /^(nativeView|nativeModule|nativeConstants|guardedModule)$/.test(callee?.name ?? '');
      if (type !== 'CallExpression' || !isAsking || typeof argument?.value !== 'string') continue;
      const isOfView = callee?.name === 'nativeView';
      const members = membersOf(typeArguments?.params[0], file).filter(
        ({ key }) => !/^(style|ref)$/.test(key?.name ?? ''),
      );
      // Of a method with two forms the last one is Android's.
      const described = new Map(members.map((member) => [member.key?.name, describe(member, isOfView)]));
      const known = asked.get(argument.value) ?? [];
      asked.set(argument.value, new Set([...known, ...described.values()]));
    }
  }
  return asked;
}

/** The same from the guide's tables. */
function readGuide() {
  const told = new Map<string, Set<string>>();
  let rows = new Set<string>();
  for (const row of guide.split('\n')) {
    if (!row) rows = new Set();
    const names = [...row.matchAll(/\*\*`(\w+)`\*\*/g)];
    if (names.length > 0) rows = new Set();
    for (const [, name = ''] of names) told.set(name, rows);
    const [, member, parameters, mark = ''] = /^\| `(\w+)(?:(\(.*?\))(:?))?/.exec(row) ?? [];
    if (member) rows.add(member + (parameters?.replace(/: \w+\??/g, '') ?? '') + mark);
  }
  return told;
}

const sort = (members: Iterable<string> = []) => [...members].toSorted();

test('whoever builds the shell finds all that the app asks of its modules and views, and nothing else', () => {
  const asked = [...readCode()];
  const told = readGuide();
  expect(asked.length).toBeGreaterThan(40);
  expect(
    Object.fromEntries(asked.map(([name]) => [name, sort(told.get(name))])),
    'docs/SHELL.md has other rows than the code asks for',
  ).toEqual(Object.fromEntries(asked.map(([name, members]) => [name, sort(members)])));
});

test('... and the events, the views that are named elsewhere, and the properties that the app starts with', () => {
  const listNames = (pattern: RegExp, isMeant: (source: { path: string; text: string }) => boolean) =>
    sources.filter(isMeant).flatMap(({ text }) => [...text.matchAll(pattern)].map(([, name = '']) => name));
  const names = [
    ...listNames(/\baddListener(?:<[^(]*>)?\(\s*'([\w-]+)'/g, ({ text }) => text.includes('safeNativeEventEmitter')),
    ...listNames(/_NATIVE_VIEW = '(\w+)'/g, () => true),
    ...listNames(/^ {2}(\w+)\?: string;/gm, ({ path }) => path.endsWith('launchTypes.ts')),
  ];
  expect(names.length).toBeGreaterThan(30);
  expect(
    names.filter((name) => !guide.includes(`\`${name}\``)),
    'Give each of these its line in docs/SHELL.md',
  ).toEqual([]);
});
