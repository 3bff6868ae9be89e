import type { QuickBetsDocument, QuickBetsMarket } from '#/services/documents/live/quickBets';
import type { Market, SportEvent, World } from '../../world/worldTypes.ts';
import { findMainMarkets } from '../content/displays.ts';
import { leagueCodeOf } from './leagues.ts';
import { findPlayerMarkets } from './playerMarkets.ts';

const selectionsInShortList = 5;

function toQuickBetsMarket({ marketId, marketName, winners, runners }: Market): QuickBetsMarket {
  const isList = winners === 'any';
  return {
    key: marketId,
    marketId,
    marketName,
    type: isList ? 'SelectionList' : runners.length === 3 ? 'ThreeByOne' : 'TwoByOne',
    ...(isList && { displayLimit: selectionsInShortList }),
    selections: runners.map(({ selectionId, name }) => ({
      key: `${marketId}-${selectionId}`,
      selectionId,
      selectionName: name,
    })),
  };
}

/** Whatever can be bet on this moment. */
export function createQuickBets(world: World, event: SportEvent): QuickBetsDocument {
  const tabs = [
    { title: 'Game', markets: findMainMarkets(world, event) },
    { title: 'Players', markets: findPlayerMarkets(world, event) },
  ].map(({ title, markets }) => ({
    title,
    markets: markets.filter(({ status }) => status === 'OPEN').map(toQuickBetsMarket),
  }));
  return { comp: leagueCodeOf(event), tabs: tabs.filter(({ markets }) => markets.length > 0) };
}
