import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { parseSync } from 'vite';
import { expect, test } from 'vitest';
import { readAnswer } from '#/services/documents/readAnswer';

const services = fileURLToPath(new URL('../src/services/', import.meta.url));

/** Of a parsed source file, with the fields that are read here. */
interface Node {
  type: string;
  key?: { name?: string };
  typeAnnotation?: Node;
  elementType?: Node;
  types?: Node[];
}

const isNode = (value: unknown): value is Node => typeof value === 'object' && value !== null;

function* walk(node: Node): Generator<Node> {
  if (node.type) yield node;
  for (const child of Object.values(node)) if (isNode(child)) yield* walk(child);
}

/** All that a type allows: "figure", "text", "list", "other". A list counts as what it holds, too. */
function kindsOf(type: Node | undefined): string[] {
  switch (type?.type) {
    case 'TSNumberKeyword':
      return ['figure'];
    case 'TSStringKeyword':
      return ['text'];
    case 'TSUnionType':
      return (type.types ?? []).flatMap(kindsOf);
    case 'TSTypeOperator':
      return kindsOf(type.typeAnnotation);
    case 'TSArrayType':
      return ['list', ...kindsOf(type.elementType)];
    case 'TSNullKeyword':
      return [];
    default:
      return ['other'];
  }
}

/** Of each member of the services' documents, what it is in each place where it stands. */
function readDocuments() {
  const members = new Map<string, string[][]>();
  const isDocument = (path: string) =>
    /^documents\/(?!readAnswer|needs|live\/sportDetails)|([dD]ocuments|[a-z]Answers)\.ts$/.test(path);
  for (const path of readdirSync(services, { recursive: true, encoding: 'utf8' })) {
    if (!isDocument(path) || !/(?<!\.test)\.ts$/.test(path)) continue;
    const program = parseSync(path, readFileSync(services + path, 'utf8')).program as unknown as Node;
    for (const { type, key, typeAnnotation } of walk(program)) {
      if (type !== 'TSPropertySignature' || !key?.name) continue;
      members.set(key.name, [...(members.get(key.name) ?? []), kindsOf(typeAnnotation?.typeAnnotation)]);
    }
  }
  return [...members];
}

const readMember = (name: string, value: unknown) =>
  readAnswer<Record<string, unknown>>({ [name]: value }, 'service', {} as never)[name];
const isReadAsFigure = (name: string) => readMember(name, '7') === 7;

test('what documents call a figure or a list is read as one, and no text for a figure', () => {
  const members = readDocuments();
  const listNames = (isMeant: (name: string, places: string[][]) => boolean) =>
    members.filter(([name, places]) => isMeant(name, places)).map(([name]) => name);
  expect(members.length).toBeGreaterThan(500);
  expect(
    {
      figures: listNames((name, places) => places.flat().every((kind) => kind === 'figure') && !isReadAsFigure(name)),
      lists: listNames(
        (name, places) => places.every((kinds) => kinds.includes('list')) && readMember(name, {}) !== undefined,
      ),
    },
    'Add these to the names in src/services/documents/readAnswer.ts',
  ).toEqual({ figures: [], lists: [] });

  const isText = (kinds: string[]) => kinds.includes('text') && !kinds.includes('figure');
  expect(
    listNames((name, places) => places.some(isText) && isReadAsFigure(name)).toSorted(),
    'The operation that asks for such a text keeps it with `keptTexts`',
  ).toEqual(['displayOrder', 'eventId', 'eventIds', 'value']);
});
