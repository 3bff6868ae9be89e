import type { Analytics } from '#/analytics/analyticsTypes';
import { EventNames, ModuleNames } from '#/analytics';
import { EventLabel } from '#/analytics/catalogue/vocabulary';
import { getSportName } from '#/store/content/contentNames';
import { getMarket } from '#/store/content/marketSelectors';
import type { RootState } from '#/store/storeTypes';
import type { EditableSelection, EditedBet } from '../model/parlayHubSlice';

const labels = { PARLAY: EventLabel.POPULAR_PARLAY, SGP: EventLabel.POPULAR_SGP } as const;

export const labelOf = (kind: EditedBet['kind']) => labels[kind];

type EditingEvent = 'EDIT_SELECTIONS_MARKET_SELECTED' | 'EDIT_SELECTIONS_MARKET_UPDATED';

/** A leg was opened, or another runner took its place. Says nothing of a market that the app doesn't hold. */
export function logEditing(
  { log }: Pick<Analytics, 'log'>,
  event: EditingEvent,
  state: RootState,
  kind: EditedBet['kind'],
  { marketId, selectionId, selectionName }: Pick<EditableSelection, 'marketId' | 'selectionId' | 'selectionName'>,
) {
  const market = getMarket(state, marketId);
  if (!market) return;
  const { competitionId: competition, marketName, eventId, inPlay } = market;
  log(EventNames[event], {
    module: ModuleNames.EDIT_SELECTIONS,
    eventLabel: labelOf(kind),
    competition,
    sport: getSportName(state, market.eventTypeId),
    marketName,
    marketId,
    eventId,
    selectionName,
    selectionId,
    inPlay,
  });
}
