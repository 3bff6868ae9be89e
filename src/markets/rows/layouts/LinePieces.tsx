import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { AVB_EVENT } from '#/services/documents/content';
import { SelectionLogoImages } from '#/content-components/players/SelectionLogoImages';
import { StatsBox } from '#/content-components/scoreboards/StatsBox';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getCompetitionName } from '#/store/content/contentNames';
import { getMarket } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { Selection } from '../../selections/cell/Selection';
import { CompetitorNavigationEnabled, DisplayFullScreenWebMarketBottomBorder } from '../../model/layout/displayOptions';
import { SELECTION_WIDTH } from '../../model/layout/layoutKinds';
import type { MarketLayout, RunnerEntry } from '../../model/layout/layoutRecords';
import { DateLinkFooterLayoutCell } from '../footers/DateLinkFooterLayoutCell';
import { showMarketBottomBorder } from '../parts/borders';
import { WrapNativeInLinkWebInColumn } from '../parts/EventLink';
import { RewardAnnotation } from '../parts/RewardAnnotation';
import { RunnerNameColumn } from '../parts/RunnerNameColumn';
import type { BodyProps } from './bodyTypes';
import { COUNT_WIDTH, PICTURE_WIDTH, ROW_HEIGHT, ROW_SPACING } from './measures';

/** Markets on a whole competition have no event page. */
export const shouldShowEventLink = (marketLevel: string | undefined) => marketLevel === AVB_EVENT;

export const useMarketDetails = (marketId: string) => {
  const market = useStateSelector((state) => getMarket(state, marketId));
  const competitionName = useStateSelector((state) => getCompetitionName(state, market?.competitionId) ?? '');
  return { market, competitionName, marketLevel: market?.marketLevels?.[0] };
};

/** The price of one selection, in a column of its own. */
export const PriceCell = ({
  marketId,
  selectionId,
  label,
  selectionName,
  statsAnalyticsStatus,
  width = SELECTION_WIDTH,
}: {
  marketId: string;
  selectionId: number | undefined;
  label?: string;
  selectionName?: string;
  statsAnalyticsStatus?: string;
  width?: number | '100%';
}) => (
  <Box width={width} height={ROW_HEIGHT} shrink={width === '100%'}>
    {selectionId === undefined ? null : (
      <Selection
        marketId={marketId}
        selectionId={selectionId}
        activeAccessibilityLabel={label}
        selectionName={selectionName}
        statsAnalyticsStatus={statsAnalyticsStatus}
      />
    )}
  </Box>
);

interface RunnerLineProps {
  marketId: string;
  eventId?: number;
  competitionName: string;
  runner: RunnerEntry;
  logos?: { logo?: string; secondaryLogo?: string; playerNumber?: string | number; ranking?: number | string };
  stat?: string;
  /** Where more than one price stands beside the name. */
  columns?: number;
  children?: ReactNode;
}

/** Picture, name and price of one runner. */
export function RunnerLine({
  marketId,
  eventId,
  competitionName,
  runner,
  logos,
  stat,
  columns = 1,
  children,
}: RunnerLineProps) {
  const { width } = useWindowDimensions();
  const { spacing } = useStyleTheme();
  const besideName =
    2 * spacing.screenEdge +
    (logos?.logo ? PICTURE_WIDTH + spacing.smaller : 0) +
    (stat ? COUNT_WIDTH : 0) +
    columns * (SELECTION_WIDTH + spacing.siblingSpace);
  return (
    <Row height={ROW_HEIGHT} alignChildren="center" gap="siblingSpace">
      {logos?.logo ? (
        <SelectionLogoImages
          primaryLogoUrl={logos.secondaryLogo ? logos.logo : undefined}
          secondaryLogoUrl={logos.secondaryLogo ?? logos.logo}
          playerNumber={logos.playerNumber}
          playerName={runner.runnerName}
          selectionId={runner.selectionId}
          eventId={eventId}
          marketId={marketId}
          competitionName={competitionName}
          marginRight="smaller"
        />
      ) : null}
      {logos?.ranking ? (
        <Text fontSize="tinycopy" color="subCopy">
          {logos.ranking}
        </Text>
      ) : null}
      <RunnerNameColumn
        name={runner.runnerName}
        room={width - besideName}
        selectionId={runner.selectionId}
        competitionName={competitionName}
        eventId={eventId}
        marketId={marketId}
        isPlayerSelection={runner.isPlayerSelection}
      />
      <StatsBox stat={stat} />
      {children ?? <PriceCell marketId={marketId} selectionId={runner.selectionId} label={runner.runnerName} />}
    </Row>
  );
}

interface MarketBodyProps extends Pick<BodyProps<MarketLayout>, 'layoutConfig' | 'rewardAnnotation'> {
  marketId: string;
  eventId: number | undefined;
  competitors?: string;
  /** A market on a whole competition leads to that one's page. */
  leadsToCompetition?: boolean;
  /** Statistics that a press in the footer opens. */
  stats?: { isOpen: boolean; toggle(): void; content: ReactNode };
  /** Between the last line and the market's end or its date. */
  bottomSpace?: number;
  /** Lines and date part to fill it. */
  height?: number;
  children: ReactNode;
}

/** Around the lines of a market: the way to its event, the reward that fits it, and when it is played. */
export function MarketBody({
  layoutConfig,
  rewardAnnotation,
  marketId,
  eventId,
  competitors,
  leadsToCompetition = false,
  stats,
  bottomSpace = ROW_SPACING,
  height,
  children,
}: MarketBodyProps) {
  const { market, marketLevel } = useMarketDetails(marketId);
  const leadsOn = leadsToCompetition || shouldShowEventLink(marketLevel);
  const isLinked = leadsOn && layoutConfig.enableCompetitorNavigation.isEnabled;
  const { Enabled, Disabled } = CompetitorNavigationEnabled;
  const displayBottomBorder = layoutConfig.displayBottomBorder ?? DisplayFullScreenWebMarketBottomBorder.Show;
  const hasBorder = showMarketBottomBorder(displayBottomBorder).borderBottomWidth === 1;
  const body = (
    <WrapNativeInLinkWebInColumn
      eventId={eventId}
      marketLevel={marketLevel}
      inPlay={market?.inPlay}
      enableCompetitorNavigation={isLinked ? Enabled : Disabled}
      displayBottomBorder={displayBottomBorder}
      fill={height !== undefined}
      // A market is as high without its line.
      paddingBottom={hasBorder ? 0 : 1}
    >
      <Box
        paddingX="screenEdge"
        paddingTop={ROW_SPACING}
        paddingBottom={bottomSpace}
        gap={ROW_SPACING}
        fill={height !== undefined}
      >
        {children}
      </Box>
      {stats?.isOpen && (
        <Box paddingX="screenEdge" paddingTop={ROW_SPACING}>
          {stats.content}
        </Box>
      )}
      {rewardAnnotation && <RewardAnnotation {...rewardAnnotation} marginX="screenEdge" />}
      {layoutConfig.displayWithDate.shouldDisplayWithDate && eventId !== undefined && (
        <DateLinkFooterLayoutCell
          eventId={eventId}
          marketId={marketId}
          competitors={competitors}
          showLinkToEvent={leadsOn}
          isInLink={isLinked}
          showStatsLink={stats !== undefined}
          expandedStats={stats?.isOpen}
          toggleStatsExpansion={stats?.toggle}
        />
      )}
    </WrapNativeInLinkWebInColumn>
  );
  return height === undefined ? body : <Box height={height}>{body}</Box>;
}
