import type { SearchResponse } from '#/services/search/searchDocuments';

/** The result under which a market stands, with its position from 1. Of several, the last. */
export function findSelectedResult({ results }: SearchResponse, marketId: string) {
  const index = results.findLastIndex(({ display }) =>
    display.some(({ rows }) => rows?.[0]?.marketIds?.includes(marketId)),
  );
  const result = results[index];
  return result && { result, position: index + 1 };
}
