/** The highlight and what stands before it: what follows is left out. A highlight that isn't in the text is empty. */
export function getHighlightedText(text: string | undefined, highlight: string | undefined) {
  if (!text || !highlight) return null;
  const start = text.indexOf(highlight);
  return start < 0 ? { beforeHighlight: text, highlight: '' } : { beforeHighlight: text.slice(0, start), highlight };
}
