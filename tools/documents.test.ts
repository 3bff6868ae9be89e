/*
 * Sorts the members of the service documents by what their declared types allow, and keeps the
 * resulting names in a generated module. The sources are parsed once, when this module loads, and
 * both tests draw on that result. The first test compares the generated module with the types, or
 * rewrites it when run with `-u`. The second sends a text of digits through `readAnswer` under
 * each text member's name and pins down which come back as numbers.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { parseSync } from 'vite';
import { expect, test } from 'vitest';
import { readAnswer } from '#/services/documents/readAnswer';

/**
 * Ends in a slash, so a path below `src/` can simply be appended.
 */
const source = fileURLToPath(new URL('../src/', import.meta.url));

/** Whose types say what answers hold: the services' documents, and the records that these are made of. */
const documents = [
  /^services\/documents\/(?!readAnswer|needs|memberNames|live\/sportDetails)/,
  /^services\/.*([dD]ocuments?|[a-z]Answers|betDefinitions)\.ts$/,
  /^(live\/model\/scoreRecord|store\/content\/contentRecords|tracker\/model\/response)\.ts$/,
  /^rewards\/model\/(membershipContent|promotionRecord|rewardKinds)\.ts$/,
];

/** Of a parsed source file, with the fields that are read here. */
interface Node {
  type: string;
  key?: { name?: string };
  /**
   * On a member this is a wrapper around the type, hence the doubled `typeAnnotation` in
   * `readDocuments`; on an operator such as `readonly` it is the type itself.
   */
  typeAnnotation?: Node;
  elementType?: Node;
  types?: Node[];
}

const isNode = (value: unknown): value is Node => typeof value === 'object' && value !== null;

/**
 * Goes depth first. Arrays pass `isNode` too, but have no `type`: they are walked through without
 * being yielded.
 */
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
    // `readonly string[]` passes through here and gives "list" and "text".
    case 'TSTypeOperator':
      return kindsOf(type.typeAnnotation);
    case 'TSArrayType':
      return ['list', ...kindsOf(type.elementType)];
    // Adds nothing, so `number | null` is still purely a figure.
    case 'TSNullKeyword':
      return [];
    // Names of other types end here without being followed, as do literals, `undefined` and a
    // missing type.
    default:
      return ['other'];
  }
}

/** Of each member of the documents, what it is in each place where it stands. */
function readDocuments() {
  // One entry for each place: `id: number` in one document and `id: string` in another give
  // `[['figure'], ['text']]`.
  const members = new Map<string, string[][]>();
  for (const path of readdirSync(source, { recursive: true, encoding: 'utf8' })) {
    if (!/(?<!\.test)\.ts$/.test(path) || !documents.some((place) => place.test(path))) continue;
    const program = parseSync(path, readFileSync(source + path, 'utf8')).program as unknown as Node;
    for (const { type, key, typeAnnotation } of walk(program)) {
      // A member whose key is a quoted string has no `key.name` and is left out.
      if (type !== 'TSPropertySignature' || !key?.name) continue;
      members.set(key.name, [...(members.get(key.name) ?? []), kindsOf(typeAnnotation?.typeAnnotation)]);
    }
  }
  return [...members];
}

const members = readDocuments();
/**
 * Sorted, so the generated file doesn't depend on the order in which folders are read.
 */
const listNames = (isMeant: (places: string[][]) => boolean) =>
  members.flatMap(([name, places]) => (isMeant(places) ? name : [])).toSorted();

/** Figures in some documents, but just as well texts or records in others. */
const anything = ['id', 'link', 'number', 'status', 'value'];
/**
 * `every` holds for an empty list, so without the length check a member typed only `null` would be
 * a figure.
 */
const isFigure = (kinds: string[]) => kinds.length > 0 && kinds.every((kind) => kind === 'figure');
/**
 * A list counts whatever it holds, a text only without "other": `string | null` passes, `string |
 * undefined` doesn't.
 */
const isListOrText = (kinds: string[]) =>
  kinds.includes('list') || (kinds.includes('text') && !kinds.includes('other'));

const write = (name: string, members: readonly string[]) =>
  `export const ${name} = [\n${members.map((member) => `  '${member}',\n`).join('')}];\n`;

const command = 'npx vitest run --project unit tools/documents.test.ts -u';

test('answers are read for all that their types call a figure, a list or a text', async () => {
  // One place as a figure is enough here, while `listsAndTexts` asks for all places. A name that
  // is a figure in one and a text in another can therefore stand only among the figures.
  const figures = listNames((places) => places.some(isFigure)).filter((name) => !anything.includes(name));
  const file = [
    `// Made from the types of the documents by \`${command}\`.\n`,
    write('figures', figures),
    write(
      'listsAndTexts',
      listNames((places) => places.every(isListOrText)),
    ),
  ].join('\n');
  await expect(file, `The types have changed: \`${command}\``).toMatchFileSnapshot(
    '../src/services/documents/memberNames.ts',
  );
});

test('no text is read as a figure', () => {
  const isReadAsFigure = (name: string) =>
    readAnswer<Record<string, unknown>>({ [name]: '7' }, 'service', {} as never)[name] === 7;
  // A union of text and number doesn't count as a text: there, a figure is allowed.
  const texts = listNames((places) => places.some((kinds) => kinds.includes('text') && !kinds.includes('figure')));
  expect(texts.filter(isReadAsFigure), 'The operation that asks for such a text keeps it with `keptTexts`').toEqual([
    'displayOrder',
    'eventId',
    'eventIds',
    'value',
  ]);
});
