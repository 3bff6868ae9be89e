/*
 * Builds the quick bets of one event as up to four tabs: the batters, the game, the players and
 * the parts of the game. Most markets go through one plain conversion, while the batters' tab
 * shapes its entries itself to group them by player. The tabs are built in the order in which they
 * are shown, and empty ones fall out only at the end. All market ids are gathered from them to
 * fetch the live attachments.
 */
import type { QuickBetsDocument, QuickBetsMarket } from '#/services/documents/live/quickBets';
import type { Market, Runner, SportEvent, World } from '../../world/worldTypes.ts';
import { findMainMarkets } from '../content/displays.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { badgeOf, jerseyOf } from '../wire/pictures.ts';
import { battingOrderFrom } from './battingOrder.ts';
import { listStatistics } from './boxScore.ts';
import { leagueCodeOf } from './leagues.ts';
import { attachLive, findPlayerMarkets, titleOf } from './playerMarkets.ts';

/**
 * The document's tabs are optional, so undefined has to be removed before the element type can be
 * read.
 */
type Tab = NonNullable<QuickBetsDocument['tabs']>[number];

/**
 * Goes out as the display limit of a list. The selections themselves aren't cut to this number.
 */
const selectionsInShortList = 5;
const battersUp = 3;

/**
 * The key joins both ids, so one selection id under two markets still gives two different keys.
 */
const toSelections = ({ marketId }: Market, runners: readonly Runner[]) =>
  runners.map(({ selectionId, name }) => ({
    key: `${marketId}-${selectionId}`,
    selectionId,
    selectionName: name,
  }));

function toQuickBetsMarket(market: Market): QuickBetsMarket {
  const { marketId, marketName, winners, runners } = market;
  // Whatever has more than one possible winner becomes a list, however few its runners. Of the
  // others, three runners take three columns and any other number takes two.
  const isList = winners !== 'one';
  return {
    key: marketId,
    marketId,
    marketName,
    type: isList ? 'SelectionList' : runners.length === 3 ? 'ThreeByOne' : 'TwoByOne',
    ...(isList && { displayLimit: selectionsInShortList }),
    selections: toSelections(market, runners),
  };
}

/** The markets on who bats now and on the next ones, those of one batter under one header. */
function createBatterUpTab(world: World, event: SportEvent): Tab[] {
  const { atBat, possession } = event.score;
  const team = possession && event[possession];
  // Three outs end the half-inning, so the batters of this side are no longer next. The tab is
  // also left out while nobody is at bat or no side has possession.
  if (!atBat || !team || atBat.outs === 3) return [];
  // The tags further down go by position in this list, so it has to start with the batter now at
  // the plate.
  const next = battingOrderFrom(team, atBat.batterId).slice(0, battersUp);
  const playerMarkets = findPlayerMarkets(world, event);

  // Going by batter first and by market second keeps the entries of one batter next to each other,
  // which share an aggregate key.
  const markets = next.flatMap(({ playerId, name, number }, index) =>
    playerMarkets.flatMap((market): QuickBetsMarket[] => {
      // A market on many players is cut down to this batter's runners. A single one is shown as
      // "Yes", because the header already names the player; two or more, such as both sides of a
      // line, keep their names.
      const own = market.runners.filter((runner) => runner.playerId === playerId);
      if (own.length === 0) return [];
      const picture = jerseyOf(team, number);
      const stats = listStatistics(event, playerId);
      return [
        {
          key: `${playerId}-${market.marketId}`,
          aggregateKey: `batter-${playerId}`,
          marketId: market.marketId,
          marketName: market.marketName,
          marketLabel: titleOf(market),
          type: own.length === 1 ? 'AnyByOneCompact' : 'TwoByOneWithLabel',
          logo: badgeOf(team),
          player: { name, image: picture, onDeck: index === 1, inHole: index === 2 },
          marketHeader: {
            title: name,
            logo: picture,
            sublogo: badgeOf(team),
            tagTitle: ['At Bat', 'On Deck', 'In Hole'][index],
            isInteractable: true,
          },
          options: { useNewPlayerHeader: true, isCollapsable: true },
          ...(stats.length > 0 && { statsBar: { stats: [stats] } }),
          selections: toSelections(market, own).map((selection) => ({
            ...selection,
            shortSelectionName: own.length === 1 ? 'Yes' : selection.selectionName,
          })),
        },
      ];
    }),
  );
  return [{ title: 'Batter Up', markets }];
}

/** "1-2" for the first half of four quarters, "1" for the first; nothing for the whole game. */
function partOf({ runners: [runner] }: Market): string | undefined {
  // Only the first runner is looked at, so the runners of one market have to be about the same
  // periods.
  const quantity = runner?.claim?.quantity;
  const periods = quantity && 'periods' in quantity ? quantity.periods : undefined;
  // The set folds equal ends together: periods [1, 1] give "1" and [1, 2] give "1-2".
  return periods && [...new Set(periods)].join('-');
}

/** The markets on parts of the game, with a filter for each part. */
function createPeriodsTab(world: World, event: SportEvent): Tab {
  const markets = findOpenMarkets(world, event.marketIds).filter((market) => partOf(market) !== undefined);
  // A set keeps the order of insertion, so the filters follow the order in which their parts first
  // occur among the markets.
  const filters = [...new Set(markets.flatMap((market) => partOf(market) ?? []))].map((part) => {
    const ofPart = markets.filter((market) => partOf(market) === part);
    // A filter names selections and not markets, so every runner of each market of the part is
    // listed.
    const selectionIds = ofPart.flatMap(({ runners }) => runners.map(({ selectionId }) => selectionId));
    return { key: part, label: part, timePeriod: 'Period', selectionIds };
  });
  return { title: 'Periods', markets: markets.map(toQuickBetsMarket), filters };
}

/** Whatever can be bet on this moment. Suspended markets stay: they open again soon. */
export function createQuickBets(world: World, event: SportEvent): QuickBetsDocument {
  const tabs = [
    ...createBatterUpTab(world, event),
    { title: 'Game', markets: findMainMarkets(world, event).map(toQuickBetsMarket) },
    { title: 'Players', markets: findPlayerMarkets(world, event).map(toQuickBetsMarket) },
    createPeriodsTab(world, event),
  ];
  // A player's market can stand under both the batters and the players, hence the set below that
  // passes each id once.
  const marketIds = tabs.flatMap(({ markets }) => markets.map(({ marketId }) => marketId));
  return {
    comp: leagueCodeOf(event),
    tabs: tabs.filter(({ markets }) => markets.length > 0),
    attachments: attachLive(world, [...new Set(marketIds)]),
  };
}
