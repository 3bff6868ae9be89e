/** Never throws: a malformed escape leaves the text as it is, nothing gives the empty text. */
export function safeDecodeURIComponent(text: string | undefined): string {
  try {
    return decodeURIComponent(text ?? '');
  } catch {
    return text ?? '';
  }
}
