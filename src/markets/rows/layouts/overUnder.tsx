import { useWindowDimensions } from 'react-native';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Link } from '#/navigation/links/Link';
import { useEventURLCreator } from '#/navigation/urls/urlCreatorHooks';
import { getPlayerProps } from '#/live/model/liveRecordSelectors';
import { getEventName } from '#/store/content/contentNames';
import type { CachedMarket } from '#/store/content/contentRecords';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { getIsMarketInPlay, getMarket } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { SelectionLogoImages } from '#/content-components/players/SelectionLogoImages';
import { StatsBox } from '#/content-components/scoreboards/StatsBox';
import { getCurrentStat } from '#/live/model/currentStat';
import {
  CompetitorNavigationEnabled,
  DisplayEventDate,
  DisplayFullScreenWebMarketBottomBorder,
} from '../../model/layout/displayOptions';
import type { ExternalDoublesLayout, ExternalDoublesListLayout } from '../../model/layout/layoutRecords';
import { EXTERNAL_DOUBLE_SELECTION_COLUMN } from '../headers/MarketHeaderLayoutCell';
import { RowName } from '../parts/RowName';
import { RunnerNameColumn } from '../parts/RunnerNameColumn';
import type { BodyProps, HeightInput } from './bodyTypes';
import { MarketBody, PriceCell, useMarketDetails } from './LinePieces';
import { COUNT_WIDTH, heightOfFooter, PICTURE_WIDTH, ROW_HEIGHT, ROW_SPACING } from './measures';

// Totals: a name, then over and under.

/** An event that is named after its competition has nothing to say beside the market's name. */
export function getExternalDoubleMarketLayoutTitle(
  marketName: string,
  eventName: string,
  competitionName: string,
  marketTitleOverride?: string,
): string {
  if (marketTitleOverride) return marketTitleOverride;
  return eventName === competitionName ? marketName : eventName;
}

function describeSelections(name: string, marketName: string) {
  if (marketName.includes(name) || name.includes(marketName)) return name;
  return `${marketName}, ${name}`;
}

const labelsOf = ({ sbcLayoutData }: CachedMarket): ReadonlyMap<number, string> =>
  new Map(sbcLayoutData?.transformedRunners[0]?.map(({ selectionId, label }) => [selectionId, label]));

interface LineProps {
  layout: ExternalDoublesLayout;
  currentStats?: string;
  isWholeMarketLink: boolean;
  isNameLink: boolean;
}

function NameAndSelectionsRow({ layout, currentStats, isWholeMarketLink, isNameLink }: LineProps) {
  const { marketId, eventId, orderedRunners, marketTitleOverride } = layout;
  const { market, competitionName, marketLevel } = useMarketDetails(marketId);
  const eventName = useStateSelector((state) => getEventName(state, eventId)) ?? '';
  const eventLink = useEventURLCreator(eventId, marketLevel);
  const hasServiceLabels = useFeatureFlag(Flag.TOSCO_BRINDY_NEW_TENNIS_MARKET_LAYOUTS_TMG);
  const hasHeadShots = useFeatureFlag(Flag.SB_API_HEADSHOTS);
  const { width } = useWindowDimensions();
  const { spacing } = useStyleTheme();
  if (!market) return null;
  const { marketName = '', runners = [] } = market;
  const [first] = runners;
  const name = getExternalDoubleMarketLayoutTitle(marketName, eventName, competitionName, marketTitleOverride);
  const labels = hasServiceLabels ? labelsOf(market) : undefined;
  const hasPicture = hasHeadShots && first?.logo && first.secondaryLogo;
  const besideName = 2 * spacing.screenEdge + spacing.small + EXTERNAL_DOUBLE_SELECTION_COLUMN;
  const room = width - besideName - (hasPicture ? PICTURE_WIDTH : 0) - (currentStats ? COUNT_WIDTH : 0);
  const player = { selectionId: orderedRunners[0] ?? 0, eventId, marketId, competitionName };
  return (
    <Row height={ROW_HEIGHT} alignChildren="center">
      {hasPicture && (
        <SelectionLogoImages
          {...player}
          playerName={name}
          primaryLogoUrl={first.logo}
          secondaryLogoUrl={first.secondaryLogo}
          playerNumber={first.playerNumber}
        />
      )}
      <Row fill alignChildren="center" contentDistribution="space-between" paddingRight="small">
        {isNameLink ? (
          <Link {...eventLink} fill backgroundColor="plain">
            <RowName name={name} color="link" room={room} />
          </Link>
        ) : (
          <RunnerNameColumn
            {...player}
            name={name}
            room={room}
            color={isWholeMarketLink ? 'link' : 'copy'}
            isPlayerSelection={first?.isPlayerSelection}
          />
        )}
        <StatsBox stat={currentStats} />
      </Row>
      <Row width={EXTERNAL_DOUBLE_SELECTION_COLUMN} contentDistribution="space-between">
        {orderedRunners.map((selectionId, column) => (
          <PriceCell
            key={selectionId ?? `gap-${column}`}
            marketId={marketId}
            selectionId={selectionId}
            label={describeSelections(name, marketName)}
            selectionName={labels?.get(selectionId ?? 0)}
          />
        ))}
      </Row>
    </Row>
  );
}

interface ExternalDoubleProps extends BodyProps<ExternalDoublesLayout> {
  /** Other lines of the list have a count: this one says so if it has none. */
  isAmongCounts?: boolean;
}

export function ExternalDoubleMarketLayout({ isAmongCounts = false, ...props }: ExternalDoubleProps) {
  const { layout, layoutConfig } = props;
  const isLinked = layoutConfig.enableCompetitorNavigation.isEnabled;
  const hasStats = layoutConfig.displayLiveStats.shouldDisplayLiveStats;
  // A player's count is told while the game is on.
  const count = useStateSelector((state) =>
    hasStats && getIsMarketInPlay(state, layout.marketId) ? getCurrentStat(state, layout) : undefined,
  );
  const isKnown = useStateSelector(
    (state) => getMarket(state, layout.marketId) !== undefined && getEventCMSContent(state, layout) !== undefined,
  );
  if (!isKnown) return null;
  return (
    <MarketBody
      {...props}
      marketId={layout.marketId}
      eventId={layout.eventId}
      leadsToCompetition
      bottomSpace={ROW_SPACING - 1}
    >
      <NameAndSelectionsRow
        layout={layout}
        currentStats={count == null && !isAmongCounts ? undefined : String(count ?? '-')}
        isWholeMarketLink={isLinked && isNative}
        isNameLink={isLinked && !isNative}
      />
    </MarketBody>
  );
}

export const calcExternalDoublesLayoutRowHeight = ({ hasDate, hasReward }: HeightInput<ExternalDoublesLayout>) =>
  ROW_SPACING + ROW_HEIGHT + ROW_SPACING + heightOfFooter(hasDate, hasReward);

const shownRows = ({ externalDoubleRows, entitiesLimit }: ExternalDoublesListLayout, isShowingAll: boolean) =>
  isShowingAll || !entitiesLimit ? externalDoubleRows : externalDoubleRows.slice(0, entitiesLimit);

export function ExternalDoubleMarketLayoutList(props: BodyProps<ExternalDoublesListLayout>) {
  const { layout, isShowingAll, layoutConfig, rewardAnnotation } = props;
  const { externalDoubleRows, eventId } = layout;
  const hasCounts = useStateSelector((state) => {
    if (!layoutConfig.displayLiveStats.shouldDisplayLiveStats) return false;
    const counts = getPlayerProps(state, { eventId }) ?? {};
    return externalDoubleRows.some(({ marketId }) => marketId in counts && getIsMarketInPlay(state, marketId));
  });
  const rows = shownRows(layout, isShowingAll);
  // The reward stands once, and only where the list has reckoned with it.
  const hasReward = isShowingAll || !layout.entitiesLimit || externalDoubleRows.length < layout.entitiesLimit;
  return (
    <Column>
      {rows.map((row, index) => {
        const isLast = index === rows.length - 1;
        const { HideCompletely, Show } = DisplayFullScreenWebMarketBottomBorder;
        const lineConfig = {
          ...layoutConfig,
          // A player's name opens the player's card; the date below the last line leads to the game.
          enableCompetitorNavigation: CompetitorNavigationEnabled.Disabled,
          displayWithDate: isLast ? layoutConfig.displayWithDate : new DisplayEventDate(false),
          displayBottomBorder: isLast ? Show : HideCompletely,
        };
        return (
          <ExternalDoubleMarketLayout
            key={`external-doubles-market-list-item-${row.marketId}-${row.orderedRunners.join(',')}`}
            {...props}
            layout={row}
            layoutConfig={lineConfig}
            rewardAnnotation={isLast && hasReward ? rewardAnnotation : undefined}
            isAmongCounts={hasCounts}
          />
        );
      })}
    </Column>
  );
}

export function calcExternalDoublesLayoutListHeight({
  layout: { externalDoubleRows, entitiesLimit },
  isShowingAll,
  hasDate,
  hasReward,
}: HeightInput<ExternalDoublesListLayout>) {
  const line = ROW_SPACING + ROW_HEIGHT + ROW_SPACING;
  const count = externalDoubleRows.length;
  if (isShowingAll || !entitiesLimit || count < entitiesLimit) return line * count + heightOfFooter(hasDate, hasReward);
  return line * entitiesLimit + heightOfFooter(hasDate, false);
}
