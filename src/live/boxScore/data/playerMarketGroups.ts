import type { BoxScoreDocument, BoxScoreRow } from '#/services/documents/live/boxScore';
import type { PlayerMarketsDocument } from '#/services/documents/live/players';
import type { MarketGroupRow } from '../../widgets/MarketGroup';

export interface PlayerMarketGroup {
  key: string;
  label: string;
  markets: readonly MarketGroupRow[];
}

/** A player's line in a table, with the markets on them by kind. */
export interface EnrichedRow extends BoxScoreRow {
  marketGroups?: Readonly<Record<string, PlayerMarketGroup>>;
}

export type EnrichedGroups = Readonly<Record<string, readonly EnrichedRow[]>>;

/** In the order of the document's kinds; nothing for a player without markets. */
export function getEnrichedPlayerMarketGroups(
  markets: PlayerMarketsDocument | undefined,
  { id }: Pick<BoxScoreRow, 'id'>,
): EnrichedRow['marketGroups'] {
  const groups = (markets?.groups ?? []).flatMap(({ type, label = '' }) => {
    const found = markets?.groupMap?.[type]?.[id]?.markets?.slice(0, markets.displayLimit) ?? [];
    const rows = found.map(({ marketId, title = '', selections = [] }) => ({ marketId, title, selections }));
    return rows.length > 0 ? [[type, { key: type, label, markets: rows }] as const] : [];
  });
  return groups.length > 0 ? Object.fromEntries(groups) : undefined;
}

export function enrichBoxScoreGroups(
  groups: NonNullable<BoxScoreDocument['groups']>,
  markets: PlayerMarketsDocument | undefined,
): EnrichedGroups {
  const enrich = (row: BoxScoreRow) => ({ ...row, marketGroups: getEnrichedPlayerMarketGroups(markets, row) });
  return Object.fromEntries(Object.entries(groups).map(([key, rows]) => [key, rows.map(enrich)]));
}
