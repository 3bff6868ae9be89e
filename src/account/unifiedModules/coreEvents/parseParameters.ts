/** What a core event's text holds; an empty record when it can't be read. */
export function parseParameters(text: unknown): unknown {
  if (typeof text !== 'string' || !text) return {};
  try {
    return JSON.parse(text) as unknown;
  } catch {
    return {};
  }
}
