import { Parser } from 'htmlparser2';

/** A piece of text in one style. */
export interface TextRun {
  text: string;
  isBold: boolean;
  isItalic: boolean;
  /** Always of the scheme https. */
  href: string | undefined;
}

const boldTags = ['b', 'strong'];
const italicTags = ['i', 'em'];
const unreadTags = ['script', 'style'];

/** Reads a short list of inline tags; of any other tag the text alone remains. */
export function parseHtmlRuns(html: string): TextRun[] {
  const runs: TextRun[] = [];
  const open: { tag: string; href?: string }[] = [];
  const isInside = (tags: readonly string[]) => open.some(({ tag }) => tags.includes(tag));

  function add(text: string) {
    if (!text || isInside(unreadTags)) return;
    const href = open.findLast((element) => element.href)?.href;
    const run = { text, isBold: isInside(boldTags), isItalic: isInside(italicTags), href };
    const last = runs.at(-1);
    const isContinued = last && last.isBold === run.isBold && last.isItalic === run.isItalic && last.href === href;
    // The parser reports a text in pieces.
    if (isContinued) last.text += text;
    else runs.push(run);
  }
  const isAtLineStart = () => runs.length === 0 || runs.at(-1)?.text.endsWith('\n');
  const breakLine = () => !isAtLineStart() && add('\n');

  const parser = new Parser({
    onopentag(tag, { href = '' }) {
      if (tag === 'br') add('\n');
      if (tag === 'p') breakLine();
      open.push({ tag, ...(tag === 'a' && /^https:\/\//i.test(href) && { href }) });
    },
    ontext(text) {
      const oneLine = text.replace(/\s+/g, ' ');
      add(isAtLineStart() ? oneLine.trimStart() : oneLine);
    },
    onclosetag(tag) {
      if (open.at(-1)?.tag === tag) open.pop();
      if (tag === 'p') breakLine();
    },
  });
  parser.end(html);

  const last = runs.at(-1);
  if (last) last.text = last.text.trimEnd();
  return runs.filter(({ text }) => text);
}
