import { WIDE_WINDOW } from '#/design-system/sportsbook/display/listColumn';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getCompetitionName } from '#/store/content/contentNames';
import { createGetWasMarketPrice } from '#/store/maths/wasPrice';
import { getIsMarketInPlay, getMarket } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { getCurrentStat } from '#/live/model/currentStat';
import { useState } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';
import { shallowEqual } from 'react-redux';
import { isWeb } from '#/config/platform/platformChecks';
import { roomForText } from '#/config/theme/textScale';
import { DisplayEventDate } from '../../model/layout/displayOptions';
import {
  DEFAULT_ROW_HEIGHT,
  MAX_ENTITIES_LIMIT,
  SELECTION_WIDTH,
  SINGLE_SELECTION_MARKET_LAYOUT_CHUNK_SIZE,
} from '../../model/layout/layoutKinds';
import type {
  OddsBoostRunnerLayout,
  RunnerEntry,
  SingleSelectionLayout,
  VerticalLayout,
} from '../../model/layout/layoutRecords';
import { shouldShowMore } from '../../model/layout/toggleAllRows';
import { generateLogoAndRankingValues, selectTeamRankings } from './rankings';
import { ShowAllOfMarket } from '../footers/MarketToggleAll';
import { isShowingAButtonAndNotModal } from '../parts/ToggleMoreButton';
import type { BodyProps, HeightInput } from './bodyTypes';
import { MarketBody, PriceCell, RunnerLine } from './LinePieces';
import { ODDS_BOOST_BANNER_HEIGHT, OddsBoostBanner } from './OddsBoostBanner';
import { getNumberOfSelectionsOrRows, heightOfFooter, heightOfLines, ROW_HEIGHT, ROW_SPACING } from './measures';

// Markets that list their runners below each other. Each body stands beside the height that a list reckons for it.

interface ListedRunners {
  marketId: string;
  eventId?: number;
  competitionId?: number;
  runners: readonly RunnerEntry[];
  shouldDisplayRankings: boolean;
  /** Players with what they have done so far. */
  hasStats?: boolean;
  perLine?: number;
}

const noStats: readonly (number | null | undefined)[] = [];

/** While the game is on. Once one player has a count, the others say that they have none. */
function useCurrentStats({ marketId, eventId, runners, hasStats = false }: ListedRunners) {
  const stats = useStateSelector((state) => {
    if (!hasStats || !getIsMarketInPlay(state, marketId)) return noStats;
    return runners.map(({ selectionId }) => getCurrentStat(state, { eventId, marketId, selectionId }));
  }, shallowEqual);
  return stats.some((stat) => stat != null) ? stats.map((stat) => String(stat ?? '-')) : [];
}

function RunnerLines(props: ListedRunners) {
  const { marketId, eventId, competitionId, runners, shouldDisplayRankings, perLine = 1 } = props;
  const stats = useCurrentStats(props);
  const rankings = useStateSelector(selectTeamRankings);
  const competitionName = useStateSelector((state) => getCompetitionName(state, competitionId) ?? '');
  const logos = generateLogoAndRankingValues({ runners, rankings, shouldDisplayRankings });
  const lines = runners.map((runner, index) => (
    <RunnerLine
      key={`${runner.selectionId}-${marketId}`}
      marketId={marketId}
      eventId={eventId}
      competitionName={competitionName}
      runner={runner}
      logos={logos?.[index]}
      stat={stats[index]}
    />
  ));
  if (perLine === 1) return lines;
  return (
    <Row flexWrap="wrap" contentDistribution="space-between" style={{ rowGap: ROW_SPACING }}>
      {lines.map((line) => (
        <Box key={line.key} width={`${Math.floor(100 / perLine) - 2}%`}>
          {line}
        </Box>
      ))}
    </Row>
  );
}

const shownRunners = (
  { runners, entitiesLimit = MAX_ENTITIES_LIMIT }: SingleSelectionLayout | VerticalLayout,
  isShowingAll: boolean,
) =>
  runners.slice(
    0,
    getNumberOfSelectionsOrRows({ isShowingAll, maxSelections: entitiesLimit, runnersLength: runners.length }),
  );

/** On the web a long market comes in several cells, each with the runners from its place on. */
function runnersOfCell(layout: SingleSelectionLayout, isShowingAll: boolean) {
  const shown = shownRunners(layout, isShowingAll);
  if (!isWeb) return { runners: shown, isLast: true };
  const start = layout.cellIndex * SINGLE_SELECTION_MARKET_LAYOUT_CHUNK_SIZE;
  const end = start + SINGLE_SELECTION_MARKET_LAYOUT_CHUNK_SIZE;
  return { runners: shown.slice(start, end), isLast: end >= shown.length };
}

/** Where a line would be wider than the eye follows, some markets have two runners to a line. */
const runnersPerLine = ({ canBeMultiColumn }: SingleSelectionLayout, windowWidth: number) =>
  canBeMultiColumn && windowWidth >= WIDE_WINDOW ? 2 : 1;

export function SingleSelectionMarketLayout(props: BodyProps<SingleSelectionLayout>) {
  const { layout, isShowingAll, layoutConfig } = props;
  const { displayRankings, displayLiveStats } = layoutConfig;
  const { runners, isLast } = runnersOfCell(layout, isShowingAll);
  const perLine = runnersPerLine(layout, useWindowDimensions().width);
  const isKnown = useStateSelector((state) => getMarket(state, layout.marketId) !== undefined);
  if (!isKnown || runners.length === 0) return null;
  const cellConfig = isLast ? layoutConfig : { ...layoutConfig, displayWithDate: DisplayEventDate.NoDate };
  return (
    <MarketBody {...props} layoutConfig={cellConfig} marketId={layout.marketId} eventId={layout.eventId}>
      <RunnerLines
        {...layout}
        runners={runners}
        perLine={perLine}
        shouldDisplayRankings={displayRankings.shouldDisplayRankings}
        hasStats={displayLiveStats.shouldDisplayLiveStats && layout.shouldDisplayStatsInRunner !== false}
      />
    </MarketBody>
  );
}

export function calculateSingleSelectionLayoutRowHeight({
  layout,
  isShowingAll,
  hasDate,
}: HeightInput<SingleSelectionLayout>) {
  const { runners, isLast } = runnersOfCell(layout, isShowingAll);
  if (runners.length === 0) return 0;
  const lines = Math.ceil(runners.length / runnersPerLine(layout, Dimensions.get('window').width));
  return heightOfLines(lines) + heightOfFooter(hasDate && isLast, false) + 1;
}

const VERTICAL_TITLE_HEIGHT = roomForText(40);
/** What the button that ends a long market leaves of it. */
const VERTICAL_TITLE_LINE = 30;
const VERTICAL_END = 13;
const VERTICAL_DATE_HEIGHT = roomForText(40);

/** A market with its name above its runners, and a button for the others below them. */
export function VerticalMarketLayout(props: BodyProps<VerticalLayout>) {
  const { layout, isShowingAll, layoutConfig } = props;
  const { runners, entitiesLimit = MAX_ENTITIES_LIMIT } = layout;
  const hasMore = !isShowingAll && shouldShowMore(runners.length, entitiesLimit);
  const hasDate = layoutConfig.displayWithDate.shouldDisplayWithDate;
  const height = calculateVerticalMarketLayoutRowHeight({ layout, isShowingAll, hasDate, layoutConfig });
  return (
    <MarketBody {...props} marketId={layout.marketId} eventId={layout.eventId} height={height}>
      <Row height={VERTICAL_TITLE_LINE} alignChildren="center">
        <Text fontVariation="bold" numberOfLines={1} accessibilityRole="header">
          {layout.marketName}
        </Text>
      </Row>
      <RunnerLines
        {...layout}
        runners={shownRunners(layout, isShowingAll)}
        shouldDisplayRankings={layoutConfig.displayRankings.shouldDisplayRankings}
      />
      {hasMore && <ShowAllOfMarket {...props} isLastElement />}
    </MarketBody>
  );
}

/** As high as its limit even with fewer runners: rows side by side end on one line. */
export function calculateVerticalMarketLayoutRowHeight({
  layout: { runners, entitiesLimit = MAX_ENTITIES_LIMIT },
  isShowingAll,
  hasDate,
  layoutConfig,
}: Omit<HeightInput<VerticalLayout>, 'hasReward'>) {
  const hasMore = !isShowingAll && shouldShowMore(runners.length, entitiesLimit);
  const border = isShowingAButtonAndNotModal(isShowingAll, hasMore, layoutConfig.displayBottomBorder) ? 2 : 1;
  const lines = isShowingAll ? Math.max(entitiesLimit, runners.length) : entitiesLimit;
  return (
    VERTICAL_TITLE_HEIGHT +
    lines * (ROW_HEIGHT + ROW_SPACING) +
    DEFAULT_ROW_HEIGHT +
    border +
    (hasDate ? VERTICAL_DATE_HEIGHT : 0) +
    VERTICAL_END
  );
}

/** What a boosted selection cost before. */
export function WasValue({ marketId, selectionId }: { marketId: string; selectionId: number }) {
  const [getWasPrice] = useState(createGetWasMarketPrice);
  const wasValue = useStateSelector((state) => {
    const market = getMarket(state, marketId);
    const { currentOddsDisplayType } = state.session;
    return market && getWasPrice({ ...market, currentOddsDisplayType }, selectionId);
  });
  const label = wasValue
    ? QVLocalisedString('markets.oddsBoost.wasTextAccessibilityLabel.available', { wasValue })
    : QVLocalisedString('markets.oddsBoost.wasTextAccessibilityLabel.unavailable');
  return (
    <Text
      width={SELECTION_WIDTH}
      textAlign="center"
      color="subCopy"
      fontSize={wasValue ? 'tinycopy' : 'heading'}
      accessibilityLabel={label}
    >
      {wasValue ?? '-'}
    </Text>
  );
}

/** One boosted selection a cell: what it cost, and what it costs now. The first cell names the columns. */
export function OddsBoostRunnerMarketLayout(props: BodyProps<OddsBoostRunnerLayout>) {
  const { layout, isShowingAll } = props;
  const { marketId, eventId, cellIndex, runners, entitiesLimit = MAX_ENTITIES_LIMIT } = layout;
  const competitionName = useStateSelector((state) => getCompetitionName(state, layout.competitionId) ?? '');
  if (!isShowingAll && cellIndex >= entitiesLimit) return null;
  return (
    <MarketBody {...props} marketId={marketId} eventId={eventId}>
      {cellIndex === 0 && <OddsBoostBanner />}
      {runners.slice(0, 1).map((runner) => (
        <RunnerLine
          key={runner.selectionId}
          marketId={marketId}
          eventId={eventId}
          competitionName={competitionName}
          runner={runner}
          columns={2}
        >
          <WasValue marketId={marketId} selectionId={runner.selectionId} />
          <PriceCell marketId={marketId} selectionId={runner.selectionId} label={runner.runnerName} />
        </RunnerLine>
      ))}
    </MarketBody>
  );
}

export function calculateOddsBoostRunnerLayoutRowHeight({
  layout: { cellIndex, entitiesLimit = MAX_ENTITIES_LIMIT },
  isShowingAll,
  hasDate,
  hasReward,
}: HeightInput<OddsBoostRunnerLayout>) {
  if (!isShowingAll && cellIndex >= entitiesLimit) return 0;
  const heading = cellIndex === 0 ? ODDS_BOOST_BANNER_HEIGHT + ROW_SPACING : 0;
  return heading + heightOfLines(1) + heightOfFooter(hasDate, hasReward) + 1;
}
