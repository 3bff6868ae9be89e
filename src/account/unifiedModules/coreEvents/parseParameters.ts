/** What a core event carries: the shell sends a JSON text. An empty record when there is nothing to read. */
export function parseParameters(data: unknown): unknown {
  if (data == null || data === '') return {};
  if (typeof data !== 'string') return data;
  try {
    return JSON.parse(data) as unknown;
  } catch {
    return {};
  }
}
