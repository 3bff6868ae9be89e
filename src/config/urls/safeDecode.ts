/** Never throws: a malformed escape leaves the text as it is, nothing gives the empty text. */
export function safeDecodeURIComponent(text: string | undefined, onError?: (error: unknown) => void): string {
  try {
    return decodeURIComponent(text ?? '');
  } catch (error) {
    onError?.(error);
    return text ?? '';
  }
}
