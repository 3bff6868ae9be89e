import { Parser } from 'htmlparser2';

export interface HtmlElement {
  name: string;
  attributes: Readonly<Record<string, string | undefined>>;
  children: HtmlNode[];
  /** The document has none. */
  parent?: HtmlElement;
  /** Of an item: all ordered lists of a text are numbered as one. */
  number?: number;
}
export interface HtmlText {
  text: string;
  parent: HtmlElement;
}
export type HtmlNode = HtmlElement | HtmlText;

export const isElement = (node: HtmlNode): node is HtmlElement => 'name' in node;

/** Nothing of them may be shown, nor what they hold. */
const hiddenTags = ['script', 'style', 'iframe', 'object', 'template'];

/** Nobody writes lists within lists like that: what lies deeper would be more than the app can draw. */
const deepest = 50;

/** The elements and texts of a service's markup, without its comments and whatever could act by itself. */
export function parseHtmlTree(html: string): HtmlNode[] {
  const root: HtmlElement = { name: '', attributes: {}, children: [] };
  let open = root;
  let depth = 0;
  let itemCount = 0;
  const isHidden = (element: HtmlElement | undefined): boolean =>
    element !== undefined && (hiddenTags.includes(element.name) || isHidden(element.parent));

  const parser = new Parser({
    onopentag(name, attributes) {
      depth += 1;
      if (depth > deepest) return;
      const element: HtmlElement = { name, attributes, children: [], parent: open };
      if (name === 'li' && open.name === 'ol') element.number = ++itemCount;
      if (!isHidden(element)) open.children.push(element);
      open = element;
    },
    ontext(text) {
      if (depth > deepest || isHidden(open)) return;
      const last = open.children.at(-1);
      // The parser reports a text in pieces.
      if (last && !isElement(last)) last.text += text;
      else open.children.push({ text, parent: open });
    },
    onclosetag() {
      if (depth <= deepest) open = open.parent ?? root;
      depth -= 1;
    },
  });
  parser.end(html);
  return root.children;
}
