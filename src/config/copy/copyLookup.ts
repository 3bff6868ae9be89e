/** Texts under dotted paths: a leaf is a text, everything else a group. */
export interface CopyTree {
  readonly [segment: string]: string | CopyTree;
}

/** A tree that has at least these texts. */
export type TreeWith<Texts> = CopyTree & {
  readonly [Segment in keyof Texts]: Texts[Segment] extends string ? string : TreeWith<Texts[Segment]>;
};

export type CopyParams = Readonly<Record<string, string | number | null | undefined>>;

/** Chooses one of several keys by a count. A text that shows the count takes it from the params like any other value. */
export interface PluralRequest<Key = string> {
  quantity: number;
  zero?: Key;
  one?: Key;
  other?: Key;
}

/** The keys of a tree's texts. */
export type TextKey<Tree> = {
  [Segment in keyof Tree & string]: Tree[Segment] extends string ? Segment : `${Segment}.${TextKey<Tree[Segment]>}`;
}[keyof Tree & string];

/** The keys of a tree's groups. */
export type GroupKey<Tree> = {
  [Segment in keyof Tree & string]: Tree[Segment] extends string
    ? never
    : Segment | `${Segment}.${GroupKey<Tree[Segment]>}`;
}[keyof Tree & string];

/** The group that a key names. */
export type GroupAt<Tree, Key> = Key extends keyof Tree
  ? Tree[Key]
  : Key extends `${infer Segment}.${infer Rest}`
    ? Segment extends keyof Tree
      ? GroupAt<Tree[Segment], Rest>
      : never
    : never;

/** Texts of remote configuration carry the same "{name}" placeholders as the app's own. */
export const fillPlaceholders = (text: string, params: CopyParams) =>
  text.replace(/\{(\w+)\}/g, (placeholder, name) =>
    Object.hasOwn(params, name) ? String(params[name] ?? '') : placeholder,
  );

/** Resolves keys over a tree. A key that names nothing comes back as it is, so that callers can tell a miss from a hit. */
export function getCopy(tree: CopyTree) {
  return (key: string | null | undefined, params: CopyParams = {}): string | CopyTree => {
    if (!key) return '';
    let node: string | CopyTree | undefined = tree;
    for (const segment of key.split('.')) {
      node = typeof node === 'object' && Object.hasOwn(node, segment) ? node[segment] : undefined;
      if (node === undefined) return key;
    }
    return typeof node === 'string' ? fillPlaceholders(node, params) : node;
  };
}

/** Resolves plural requests over a tree; one without a usable key gives the empty text. */
export function handlePlurals(tree: CopyTree) {
  const resolve = getCopy(tree);
  return ({ quantity, zero, one, other }: PluralRequest, params?: CopyParams) => {
    if (quantity === 0 && zero) return resolve(zero, params);
    if (quantity === 1 && one) return resolve(one, params);
    return resolve(other, params);
  };
}

/** The lookup over a tree, for keys and plural requests alike. No key gives the empty text. */
export function createLookup(tree: CopyTree) {
  const resolveKey = getCopy(tree);
  const resolvePlural = handlePlurals(tree);
  return (key: string | PluralRequest | null | undefined, params?: CopyParams) =>
    key && typeof key === 'object' ? resolvePlural(key, params) : resolveKey(key, params);
}
