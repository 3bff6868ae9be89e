import { useState } from 'react';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { getEventName } from '#/store/content/contentNames';
import { getIsMarketInPlay } from '#/store/content/marketSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerHandicap } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { getSeparatorIconName } from '#/content-components/scoreboards/otherSportsAndPlacedBets/CompetitorSeparator';
import { MAX_ENTITIES_LIMIT } from '../../model/layout/layoutKinds';
import type { MarketLayoutDisplayConfig } from '../../model/layout/layoutDisplayConfig';
import type {
  ExternalTriplesLayout,
  GamelinesLayout,
  HeadToHeadLayout,
  OrderedRunner,
  WinTieWinLayout,
} from '../../model/layout/layoutRecords';
import { getRankingBySelectionId, selectTeamRankings } from './rankings';
import { getMarketLayoutSeparatorType } from '../../model/selectors/eventTitles';
import { createMapMarketsToGameLines, type GameLine } from '../../model/selectors/gameLines';
import { getStatsAnalyticsStatus } from '../../model/statistics/couponStats';
import { getEventHasStats } from '../../model/statistics/statisticsSlices';
import { createTeamAndMarketLabel, createTwoCompetitorsLabel } from '../../selections/cell/selectionLabels';
import { CouponStats } from '../../statistics/CouponStats';
import { WrapWebInLinkNativeInColumn } from '../parts/EventLink';
import { NAME_PART, SideName } from './SideName';
import type { BodyProps, HeightInput } from './bodyTypes';
import { MarketBody, PriceCell, useMarketDetails } from './LinePieces';
import { getNumberOfSelectionsOrRows, heightOfFooter, heightOfLines, ROW_HEIGHT, ROW_SPACING } from './measures';

// One event a row: its sides on the left, their prices on the right.

const getScoredEventId = ({ enableLiveScores }: MarketLayoutDisplayConfig, inPlay: boolean, eventId?: number) =>
  inPlay && enableLiveScores.shouldDisplayLiveScores ? eventId : undefined;

/** The layout tells how it was when the list came: the game may have begun since. */
const useIsInPlay = (marketId: string) => useStateSelector((state) => getIsMarketInPlay(state, marketId));

/** Win, draw or lose: three prices in a line behind the names of the sides. */
export function WinTieWinMarketLayout(props: BodyProps<WinTieWinLayout>) {
  const { layout, layoutConfig } = props;
  const { market, orderedRunners, eventId } = layout;
  const { marketLevel } = useMarketDetails(market.marketId);
  const inPlay = useIsInPlay(market.marketId);
  const sides = orderedRunners.filter((_runner, index) => index !== 1);
  const hasLogos = layoutConfig.displayLogos.shouldDisplayLogos && sides.every(({ logo }) => logo);
  return (
    <MarketBody {...props} marketId={market.marketId} eventId={eventId} competitors={namesOf(sides)}>
      <Row height={ROW_HEIGHT} alignChildren="center">
        <WrapWebInLinkNativeInColumn
          eventId={eventId}
          marketLevel={marketLevel}
          inPlay={inPlay}
          enableCompetitorNavigation={layoutConfig.enableCompetitorNavigation}
        >
          {sides.map(({ runnerName = '', logo }) => (
            <SideName
              key={runnerName}
              name={runnerName}
              logo={hasLogos ? logo : undefined}
              scoredEventId={getScoredEventId(layoutConfig, inPlay, eventId)}
              fittedNames={sides.map(({ runnerName: side = '' }) => side)}
            />
          ))}
        </WrapWebInLinkNativeInColumn>
        <Row width={`${100 - NAME_PART}%`} gap="siblingSpace">
          {orderedRunners.map(({ selectionId, runnerName }) => (
            <PriceCell
              key={selectionId}
              marketId={market.marketId}
              selectionId={selectionId}
              label={runnerName}
              width="100%"
            />
          ))}
        </Row>
      </Row>
    </MarketBody>
  );
}

const namesOf = (sides: readonly OrderedRunner[]) => sides.map(({ runnerName }) => runnerName).join(', ');

export const calculateWinTieWinLayoutRowHeight = ({ hasDate, hasReward }: HeightInput<WinTieWinLayout>) =>
  heightOfLines(1) + heightOfFooter(hasDate, hasReward) + 1;

/** One side below the other, each with its price. */
export function HeadToHeadMarketLayout(props: BodyProps<HeadToHeadLayout>) {
  const { market, orderedRunners, eventId } = props.layout;
  const inPlay = useIsInPlay(market.marketId);
  const hasLogos = props.layoutConfig.displayLogos.shouldDisplayLogos && orderedRunners.every(({ logo }) => logo);
  // With a line a side may lose its game and still win the bet.
  const hasLine = useStateSelector(({ cache }) =>
    orderedRunners.some(({ selectionId = 0 }) =>
      getRunnerHandicap(cache, { marketSelectionId: getRunnerId({ marketId: market.marketId, selectionId }) }),
    ),
  );
  return (
    <MarketBody {...props} marketId={market.marketId} eventId={eventId} competitors={namesOf(orderedRunners)}>
      {orderedRunners.map(({ selectionId, runnerName = '', logo }) => (
        <Row key={selectionId} height={ROW_HEIGHT} alignChildren="center" contentDistribution="space-between">
          <SideName
            name={runnerName}
            logo={hasLogos ? logo : undefined}
            scoredEventId={getScoredEventId(props.layoutConfig, inPlay, eventId)}
          />
          <PriceCell
            marketId={market.marketId}
            selectionId={selectionId}
            label={
              hasLine
                ? runnerName
                : QVLocalisedString('markets.headToHead.playerSelectionAccessibilityLabel', { playerName: runnerName })
            }
            width={80}
          />
        </Row>
      ))}
    </MarketBody>
  );
}

export const calculateHeadToHeadLayoutRowHeight = ({ hasDate, hasReward }: HeightInput<HeadToHeadLayout>) =>
  heightOfLines(2) + heightOfFooter(hasDate, hasReward) + 1;

/** Before a game there may be more to know of its teams than their prices. */
function useGameStats(
  { layout: { eventId }, layoutConfig }: BodyProps<GamelinesLayout>,
  lines: readonly GameLine[],
  inPlay: boolean,
) {
  const [isOpen, setIsOpen] = useState(false);
  const hasStats = useStateSelector((state) => getEventHasStats(state, { eventId }));
  const [first, second] = lines;
  const isOffered = hasStats && layoutConfig.displayStatsButton.shouldDisplayStatsButton && !inPlay;
  if (!isOffered || eventId === undefined || !first || !second) return undefined;
  const content = <CouponStats eventId={eventId} teams={[first, second]} />;
  return { isOpen, toggle: () => setIsOpen(!isOpen), content };
}

/** Names the game for its total: a list is full of them, and "Over" alone may be of any. */
function useGameLabel({ eventId }: GamelinesLayout, [first, second]: readonly GameLine[]) {
  const separator = useStateSelector((state) => getMarketLayoutSeparatorType(state, { eventId }));
  const { iconLabelCopy } = getSeparatorIconName(separator);
  if (!iconLabelCopy || !first || !second) return undefined;
  const teams = createTwoCompetitorsLabel(QVLocalisedString(iconLabelCopy), first.name, second.name);
  return (marketName: string) => createTeamAndMarketLabel(teams, marketName);
}

/** Spread, winner and total of a game: a line for each team, a column for each market. */
export function GamelinesMarketLayout(props: BodyProps<GamelinesLayout>) {
  const { layout, layoutConfig } = props;
  const { eventId, orderedMarketIds, defaultMarket } = layout;
  const [mapMarkets] = useState(createMapMarketsToGameLines);
  const lines = useStateSelector((state) => mapMarkets(state, { eventId, orderedMarketIds }));
  const { market, marketLevel } = useMarketDetails(defaultMarket.marketId);
  const eventName = useStateSelector((state) => getEventName(state, eventId));
  const hasLogos = layoutConfig.displayLogos.shouldDisplayLogos && lines.every(({ logo }) => logo);
  const inPlay = useIsInPlay(defaultMarket.marketId);
  const stats = useGameStats(props, lines, inPlay);
  const labelOfGame = useGameLabel(layout, lines);
  const rankings = useStateSelector((state) =>
    layoutConfig.displayRankings.shouldDisplayRankings ? selectTeamRankings(state) : undefined,
  );
  return (
    <MarketBody
      {...props}
      marketId={defaultMarket.marketId}
      eventId={eventId}
      competitors={eventName}
      stats={stats}
      bottomSpace={layoutConfig.displayWithDate.shouldDisplayWithDate ? 1 : ROW_SPACING + 1}
    >
      {lines.map(({ name, logo, pitcherName, selectionId: teamId, selections }, line) => (
        <Row key={name || line} height={ROW_HEIGHT} alignChildren="center">
          <WrapWebInLinkNativeInColumn
            eventId={eventId}
            marketLevel={marketLevel}
            inPlay={inPlay}
            enableCompetitorNavigation={layoutConfig.enableCompetitorNavigation}
          >
            <SideName
              name={name}
              logo={hasLogos ? logo : undefined}
              note={pitcherName}
              ranking={getRankingBySelectionId(teamId, rankings, true, market?.competitionId)}
              scoredEventId={getScoredEventId(layoutConfig, inPlay, eventId)}
              fittedNames={lines.map((side) => side.name)}
            />
          </WrapWebInLinkNativeInColumn>
          <Row width={`${100 - NAME_PART}%`} gap="siblingSpace">
            {selections.map(({ marketId, selectionId, gameMarketName }) => (
              <PriceCell
                key={marketId}
                marketId={marketId}
                selectionId={selectionId}
                label={gameMarketName && labelOfGame?.(gameMarketName)}
                statsAnalyticsStatus={getStatsAnalyticsStatus(stats !== undefined, stats?.isOpen ?? false)}
                width="100%"
              />
            ))}
          </Row>
        </Row>
      ))}
    </MarketBody>
  );
}

export const calculateGamelinesLayoutRowHeight = ({ hasDate, hasReward }: HeightInput<GamelinesLayout>) =>
  ROW_SPACING +
  (ROW_HEIGHT + ROW_SPACING + ROW_HEIGHT + 2) +
  (hasDate ? 0 : ROW_SPACING) +
  heightOfFooter(hasDate, hasReward);

/** Rows of three selections under the names of their columns. */
export function ExternalTriplesMarketLayout(props: BodyProps<ExternalTriplesLayout>) {
  const { layout, isShowingAll } = props;
  const { marketId, orderedRunners } = layout;
  const rows = Array.from({ length: countOfTriples(layout, isShowingAll) }, (_, row) =>
    orderedRunners.slice(row * 3, row * 3 + 3),
  );
  return (
    <MarketBody {...props} marketId={marketId} eventId={layout.eventId}>
      {rows.map((row, index) => (
        <Row key={index} height={ROW_HEIGHT} gap="siblingSpace">
          {row.map((selectionId, column) => (
            <PriceCell key={selectionId ?? column} marketId={marketId} selectionId={selectionId} width="100%" />
          ))}
        </Row>
      ))}
    </MarketBody>
  );
}

const countOfTriples = ({ maxRows }: ExternalTriplesLayout, isShowingAll: boolean) =>
  getNumberOfSelectionsOrRows({ isShowingAll, maxSelections: MAX_ENTITIES_LIMIT, runnersLength: maxRows });

export const calculateExternalTriplesLayoutRowHeight = ({
  layout,
  isShowingAll,
  hasDate,
  hasReward,
}: HeightInput<ExternalTriplesLayout>) =>
  heightOfLines(countOfTriples(layout, isShowingAll)) + heightOfFooter(hasDate, hasReward) + 1;
