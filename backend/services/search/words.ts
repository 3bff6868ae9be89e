const wordsOf = (text: string) => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

/** Between two teams, or around one. */
const LINKING = new Set(['v', 'vs', 'at', 'and', 'the', 'game']);

/** Whether each word of the query begins a word of the text: "port ald" finds "Port Alden Harbors". */
export function hasWords(text: string, query: string): boolean {
  const words = wordsOf(text);
  const all = wordsOf(query);
  const telling = all.filter((word) => !LINKING.has(word));
  const asked = telling.length > 0 ? telling : all;
  return asked.length > 0 && asked.every((part) => words.some((word) => word.startsWith(part)));
}

/** The beginnings of words that a query has matched, marked the way the search screen reads them. */
export function emphasise(text: string, query: string): string {
  const parts = wordsOf(query).toSorted((a, b) => b.length - a.length);
  if (parts.length === 0) return text;
  return text.replaceAll(new RegExp(`(?<![\\p{L}\\p{N}])(${parts.join('|')})`, 'giu'), '<em>$1</em>');
}

/** Whether one letter too many, too few, wrong or in its neighbour's place keeps the one from beginning the other. */
function isOneSlipFrom(word: string, asked: string): boolean {
  let same = 0;
  while (same < asked.length && asked[same] === word[same]) same += 1;
  const [ofWord, ofAsked] = [word.slice(same), asked.slice(same)];
  const swapped = `${ofAsked[1]}${ofAsked[0]}${ofAsked.slice(2)}`;
  return (
    ofWord.startsWith(ofAsked.slice(1)) ||
    ofWord.slice(1).startsWith(ofAsked) ||
    ofWord.slice(1).startsWith(ofAsked.slice(1)) ||
    ofWord.startsWith(swapped)
  );
}

/** Shorter words are one slip from too many others. */
const LEAST_LETTERS = 5;

/** The query with each word that begins none of the names turned into the one that was meant, if there is one. */
export function correctSlips(query: string, names: readonly string[]): string {
  const words = [...new Set(names.flatMap(wordsOf))];
  const correct = (asked: string) =>
    asked.length < LEAST_LETTERS || words.some((word) => word.startsWith(asked))
      ? asked
      : (words
          .filter((word) => isOneSlipFrom(word, asked))
          .toSorted((a, b) => Math.abs(a.length - asked.length) - Math.abs(b.length - asked.length))[0] ?? asked);
  return wordsOf(query).map(correct).join(' ');
}
