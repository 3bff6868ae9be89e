/**
 * For a log. The client's own error holds the whole request, and its headers the session: of such an error only what
 * went wrong is told.
 */
export function describeFailure(error: unknown): string {
  if (typeof error !== 'object' || error === null) return JSON.stringify(error) ?? String(error);
  const { name, message, code, status, config } = error as Record<string, unknown>;
  const isOfRequest = config !== undefined || error instanceof Error;
  return JSON.stringify(isOfRequest ? { name, message, code, status } : error);
}
