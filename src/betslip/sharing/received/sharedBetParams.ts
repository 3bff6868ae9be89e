import { safeDecodeURIComponent } from '#/config/urls/safeDecode';
import type { RunnerReference } from '#/markets/selections/references/fetchMarkets';

/** The query of a link to a bet, as the router hands it over: "marketId[0]" for a list, its brackets maybe escaped. */
export type SharedBetParams = Readonly<Record<string, unknown>>;

const toText = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Who shared the bet: the id is made of theirs and a hash of the markets. */
export function describeSharer({ shareBetId, shareCode }: SharedBetParams) {
  const [socialSharerAccountId, marketIdHash] = toText(shareBetId)?.split('_') ?? [];
  return { shareBetId: toText(shareBetId), shareCode: toText(shareCode), socialSharerAccountId, marketIdHash };
}

/** No bet has hundreds of selections; a list of millions would hold the app up. */
const listKey = /^(.+)\[(\d{1,2})\]$/;

/** All values of a name by their places. A plain one, and one that the app itself gives as a list, count, too. */
function valuesOf(params: SharedBetParams, name: string): string[] {
  const values: string[] = [];
  for (const [key, value] of Object.entries(params)) {
    const [, listName, position] = listKey.exec(safeDecodeURIComponent(key)) ?? [];
    if (listName === name) values[Number(position)] = String(value);
    else if (key === name) values.push(...[value].flat().map(String));
  }
  return values;
}

/** The selections that a link names. One without a whole selection id could be any other: it is left out. */
export function getSelectionsFromParams(params: SharedBetParams): RunnerReference[] {
  const selectionIds = valuesOf(params, 'selectionId');
  return valuesOf(params, 'marketId').flatMap((marketId, i) => {
    const selectionId = Number(selectionIds[i]);
    return marketId && Number.isInteger(selectionId) && selectionId > 0 ? [{ marketId, selectionId }] : [];
  });
}
