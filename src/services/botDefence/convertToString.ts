/** The text that the shell gets for any answer body. */
export function convertToString(value: unknown): string {
  if (value == null) return '';
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}
