import { EventTypeId } from '#/config/sports/eventTypeId';
import type { MarketBlurbs } from '#/services/documents/pages/pageDocuments';
import type { World } from '../../world/worldTypes.ts';

const regularTime = ['Settled on 90 minutes plus stoppage time. Extra time does not count.'];

/** What editors remark on kinds of bets, by competition. */
export const listRemarks = ({ competitions }: World): MarketBlurbs => ({
  markets: {},
  competitions: Object.fromEntries(
    [...competitions.values()]
      .filter(({ eventTypeId }) => eventTypeId === EventTypeId.FOOTBALL)
      .map(({ competitionId }) => [competitionId, { WIN_DRAW_WIN: regularTime }]),
  ),
});
