/*
 * Puts together the quick bets of one event from the tabs that its neighbours build, then adds
 * live attachments for every market shown.
 */
import type { QuickBetsDocument } from '#/services/documents/live/quickBets';
import type { SportEvent, World } from '../../../world/worldTypes.ts';
import { leagueCodeOf } from '../leagues.ts';
import { attachLive } from '../players/playerMarkets.ts';
import { createGameTab, createPeriodsTab, createPlayersTab } from './gameTabs.ts';
import { createUpNextTabs } from './upNextTab.ts';

/** Whatever can be bet on this moment. Suspended markets stay: they open again soon. */
export function createQuickBets(world: World, event: SportEvent): QuickBetsDocument {
  // This order is the order of the tabs. Up-next may give no tab at all, so it is spread; the
  // others give one each, which is dropped if it has no markets.
  const tabs = [
    ...createUpNextTabs(world, event),
    createGameTab(world, event),
    createPlayersTab(world, event),
    createPeriodsTab(world, event),
  ].filter(({ markets }) => markets.length > 0);
  // One market can stand in several tabs or rows, such as a stepper with a row for each side, so
  // the set asks for its attachments once.
  const marketIds = new Set(tabs.flatMap(({ markets }) => markets.map(({ marketId }) => marketId)));
  return { comp: leagueCodeOf(event), tabs, attachments: attachLive(world, [...marketIds]) };
}
