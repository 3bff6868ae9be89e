const wordsOf = (text: string) => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

/** Whether each word of the query begins a word of the text: "port ald" finds "Port Alden Harbors". */
export function hasWords(text: string, query: string): boolean {
  const words = wordsOf(text);
  const asked = wordsOf(query);
  return asked.length > 0 && asked.every((part) => words.some((word) => word.startsWith(part)));
}

/** The beginnings of words that a query has matched, marked the way the search screen reads them. */
export function emphasise(text: string, query: string): string {
  const parts = wordsOf(query).toSorted((a, b) => b.length - a.length);
  if (parts.length === 0) return text;
  return text.replaceAll(new RegExp(`(?<![\\p{L}\\p{N}])(${parts.join('|')})`, 'giu'), '<em>$1</em>');
}
