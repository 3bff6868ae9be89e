/*
 * Shows a player's recent games for one statistic, with the markets that can be bet on for it. The
 * open tab picks a group of markets, and the first market of that group after sorting is the
 * primary one. That market settles which performances are counted, which line the graph gets and
 * which entry of the list shows event details. The choice of games is separate state, so it
 * survives a change of tab.
 */
import { useState } from 'react';
import { BodyText, Box, Flex, HeaderText } from '#/design-system/talvora';
import type { PlayerCardMarket, PlayerCardPlayer, PlayerPastEvent } from '#/services/documents/live/playerProps';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getMarket } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { EventDetails, PlayerMarketGroup } from '../modal/playerRecords';
import { getDisplayTypeTitle, L5_STAT_CARD_DISPLAY_TYPE_DEFAULT, type StatCardDisplayType } from './displayTypes';
import { PffSplitsDropdown } from './PffSplitsDropdown';
import { PlayerLastFiveStatCardTabs } from './PlayerLastFiveStatCardTabs';
import { RecentGamesGraph } from './RecentGamesGraph';
import { StatCardMarketList } from './StatCardMarketList';

/** The games with what the player did in them that markets of this type count; none if there is nothing of it at all. */
function filterPffPastEventsByMarketType(
  marketType: string | undefined,
  pastEvents: readonly PlayerPastEvent[] = [],
): PlayerPastEvent[] {
  // Builds new event objects, so the player's data stays as it was. Without a market type nothing
  // matches.
  const filtered = pastEvents.map((event) => ({
    ...event,
    performances: (event.performances ?? []).filter(
      ({ marketTypes }) => marketType !== undefined && marketTypes?.includes(marketType),
    ),
  }));
  // All or nothing: if one of five games has a match, all five are returned, and the other four
  // have no performances and count as 0 in the graph. If none has a match, the result is empty and
  // the card shows its "unavailable" text.
  return filtered.some(({ performances }) => performances.length > 0) ? filtered : [];
}

interface PlayerLastFiveStatCardProps {
  player: PlayerCardPlayer;
  /** A tab for each. */
  marketGroups: readonly PlayerMarketGroup[];
  /** Of the market in which the customer has pressed the player: its tab is open at first. */
  marketType: string | undefined;
  eventDetails: EventDetails | undefined;
  eventId: number | undefined;
  analyticsModule: string;
}

const hasType = (marketType: string | undefined) => (market: PlayerCardMarket) => market.marketType === marketType;

/** Statistics and markets with a line come first: the games can be compared with it. */
const byLine = (first: PlayerCardMarket, second: PlayerCardMarket) => countSides(second) - countSides(first);
/**
 * A market without selections counts as 0 sides.
 */
const countSides = ({ selections = [] }: PlayerCardMarket) => selections.length;
/**
 * A group has a line if one of its markets has at least two selections. A market with a single
 * selection does not count.
 */
const hasLine = ({ markets }: PlayerMarketGroup) => markets.some((market) => countSides(market) > 1);

/**
 * The line as it stands now: selecting from the store redraws the card when it moves.
 */
const usePresentLine = (market: PlayerCardMarket | undefined) =>
  useStateSelector(({ cache }) => {
    const [selection] = market?.selections ?? [];
    // The value in the cache wins over the one that came with the market: 25.5 there and 24.5 here
    // gives 25.5. A handicap of 0 is kept, and without a selection the result is 0, for which the
    // graph shows no legend.
    return selection ? (cache.runnerInfos[getRunnerId(selection)]?.handicap ?? selection.handicap ?? 0) : 0;
  });

/** How the player did in recent games, one statistic at a time, and what can be bet on it now. */
export function PlayerLastFiveStatCard({
  player,
  marketGroups,
  marketType,
  eventDetails,
  eventId,
  analyticsModule,
}: PlayerLastFiveStatCardProps) {
  const [displayType, setDisplayType] = useState<StatCardDisplayType>(L5_STAT_CARD_DISPLAY_TYPE_DEFAULT);
  // Worked out at the first render only; a later change of marketType does not move the tab.
  // Undefined if no group has the type, and then the first group is shown.
  const [activeTab, setActiveTab] = useState(
    () => marketGroups.find(({ markets }) => markets.some(hasType(marketType)))?.pill,
  );
  // A sorted copy, as the prop is readonly. The sort is stable, so groups A, B, C of which only B
  // has a line become B, A, C.
  const groups = marketGroups.toSorted((first, second) => Number(hasLine(second)) - Number(hasLine(first)));
  // A tab goes with its last market.
  const group = groups.find(({ pill }) => pill === activeTab) ?? groups[0];
  const markets = group?.markets.toSorted(byLine) ?? [];
  // Undefined when there are no groups or the group is empty; the code below allows for that.
  const [primary] = markets;
  const line = usePresentLine(primary);
  const hasSameGameParlays = useStateSelector((state) => getMarket(state, primary?.marketId ?? '')?.hasSGM ?? false);

  const { pastEvents, pff } = player;
  // The split has its own list of games. If it is absent, the filter falls back on an empty list.
  const shownEvents = displayType === L5_STAT_CARD_DISPLAY_TYPE_DEFAULT ? pastEvents : pff?.pastEvents;
  const games = filterPffPastEventsByMarketType(primary?.marketType, shownEvents);
  return (
    <Box bg="backgroundSurface" borderRadius="borderRadius040" py="space4">
      <Flex align="center" justify="space-between" gap="space2" px="space4">
        <HeaderText size="sm" color="contentStrong">
          {QVLocalisedString('playerCard.stats.recentPerformance')}
        </HeaderText>
        {pff?.pastEvents ? (
          <PffSplitsDropdown
            pffComparedDefenseType={pff.comparedDefenseType}
            pffComparedTeam={pff.comparedTeam}
            selectedOption={displayType}
            toggleAction={setDisplayType}
          />
        ) : (
          <BodyText color="contentSubtle">{getDisplayTypeTitle(displayType)}</BodyText>
        )}
      </Flex>
      <PlayerLastFiveStatCardTabs
        activeTab={group?.pill}
        setActiveTab={setActiveTab}
        tabOptions={groups.map(({ pill }) => ({ label: pill }))}
      />
      {games.length > 0 ? (
        <RecentGamesGraph pastEvents={games} line={line} title={group?.pill ?? ''} />
      ) : (
        <BodyText color="contentSubtle" textAlign="center" p="space4">
          {QVLocalisedString('playerCard.stats.unavailable')}
        </BodyText>
      )}
      <StatCardMarketList
        eventDetails={eventDetails}
        eventId={eventId}
        analyticsModule={analyticsModule}
        markets={markets.map((market) => ({
          market,
          isPrimary: market === primary,
          enableSgp: market === primary && hasSameGameParlays,
          showEventInfo: market === primary,
        }))}
      />
    </Box>
  );
}
