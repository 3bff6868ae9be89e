import type { ReactElement } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { InterestedMarketsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { EventList } from '#/markets/list/EventList';
import type { ListedItem } from '#/markets/list/listItems';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { useToggleShowAllSelectionsAndIsMarketShowingAllSelections } from '#/markets/list/useShowAllSelections';
import { getInitialExpandedMarketNames, useToggleHeaderIdExpansion } from '#/markets/list/useToggleHeaderIdExpansion';
import { RewardAnnotation, type GetRewardAnnotation } from '#/markets/rows/parts/RewardAnnotation';
import type { ContentRow, FeatureRow } from '#/markets/model/rows/contentRows';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import { FoldedParlays } from '#/parlays/popular/FoldedParlays';
import { PagePromotions } from '#/rewards/promotions/carousel/PagePromotions';
import { RewardsSheet } from '#/rewards/sheet/RewardsSheet';
import { useGetRewardRestrictions } from '#/rewards/sheet/useGetRewardRestrictions';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { getCompetitionName } from '#/store/content/contentNames';
import { getEventCompetitionId, getEventTypeId } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { getEventRecord } from '../model/eventRecordSelectors';
import { EventPulse } from '../pulse/EventPulse';
import { isLongTailSport } from '../screen/isNewEventPage';
import { usePlaceBelowHeader } from '../screen/usePlaceBelowHeader';
import { QuickBetsPart } from '../quickBets/QuickBetsPart';
import { EVENT_MARKET_DISPLAY_OPTIONS } from './eventMarketDisplayOptions';
import { EventSeoFooter } from './EventSeoFooter';
import { KelvoraLauncher } from './KelvoraLauncher';

/** The rows of an event's tabs that are no markets. */
function drawEventRow(row: FeatureRow): ReactElement | null {
  switch (row.type) {
    case EventContentDisplayTypes.Pulse:
      return <EventPulse eventId={Number(row.eventId)} listKey={row.id} />;
    case EventContentDisplayTypes.Kelvora:
      return <KelvoraLauncher eventId={Number(row.eventId)} />;
    default:
      return null;
  }
}

interface MarketsTabProps {
  eventId: number;
  tabId: string;
  isInPlay: boolean;
  /** Its markets could not be had. */
  hasFailed: boolean;
  retry(): void;
}

const noRows: ContentRow[] = [];
const isQuickBets = ({ type }: ContentRow) => type === EventContentDisplayTypes.QuickBets;
const isLoading = (rows: readonly ContentRow[]) =>
  rows.some(({ type }) => type === EventContentDisplayTypes.UnresolvedMarketName);

/** One tab of a game's markets, of which the first is open. */
export function MarketsTab({ eventId, tabId, isInPlay, hasFailed, retry }: MarketsTabProps) {
  const tab = useStateSelector((state) => {
    const record = getEventRecord(state, { eventId });
    const title = record?.tabs.tabRecords.find(({ id }) => id === tabId)?.title;
    return record?.displayDataPerPill[title ?? ''];
  });
  const marketBlurbs = useStateSelector((state) => getEventRecord(state, { eventId })?.marketBlurbs);
  const eventTypeId = useStateSelector((state) => getEventTypeId(state, { eventId }));
  const isFirstTab = useStateSelector((state) => getEventRecord(state, { eventId })?.defaultTab === tabId);
  const rows = tab?.listData ?? noRows;
  const isAskedForBySelections = useFeatureFlag(Flag.TRAVOK_ONLY_FETCH_SMP_VISIBLE_MARKETS);
  const place = usePlaceBelowHeader<ListedItem>();
  const competition = useStateSelector((state) => getCompetitionName(state, getEventCompetitionId(state, { eventId })));
  const { rewardsSheet, getRewardAnnotationCopyFromRestrictions } = useGetRewardRestrictions({ competition });
  // What is good for the whole game is said once, above its markets.
  const reward = getRewardAnnotationCopyFromRestrictions({ eventIds: [eventId] });
  const getRewardAnnotationOfMarkets: GetRewardAnnotation = ({ marketIds }) =>
    getRewardAnnotationCopyFromRestrictions({ marketIds });
  const settings = {
    getRewardAnnotationCopyFromRestrictions: getRewardAnnotationOfMarkets,
    ...useToggleHeaderIdExpansion(rows, getInitialExpandedMarketNames),
    ...useToggleShowAllSelectionsAndIsMarketShowingAllSelections(),
    marketBlurbs,
    layoutConfig: EVENT_MARKET_DISPLAY_OPTIONS,
    drawFeatureRow: drawEventRow,
  };
  if (rows.some(isQuickBets)) return <QuickBetsPart eventId={eventId} />;
  if (!tab || isLoading(rows)) return hasFailed ? <PageFailed onRetry={retry} /> : <MarketListSkeleton />;
  return (
    <>
      <EventList
        {...place}
        rows={rows}
        settings={settings}
        headerComponent={
          <>
            {!isInPlay && eventTypeId && (
              <PagePromotions
                eventTypeId={eventTypeId}
                foldedTitle={QVLocalisedString('event.promotions')}
                foldedGround={isLongTailSport(eventTypeId) ? undefined : 'scoreboardBackground'}
              />
            )}
            {reward && (
              <Column paddingX="screenEdge" backgroundColor="content">
                <RewardAnnotation {...reward} />
              </Column>
            )}
            {isFirstTab && <FoldedParlays eventId={eventId} />}
          </>
        }
        footerComponent={
          <>
            <EventSeoFooter eventId={eventId} />
            {rows.length > 0 && <WrapperForResponsibleGamingMessageAndFooterMessage />}
          </>
        }
      />
      <RewardsSheet {...rewardsSheet} />
      <InterestedMarketsLifecycleHandler
        uniqueKey={String(eventId)}
        // A market without any price has no selections yet that would ask for it.
        idsToFetch={isAskedForBySelections ? tab.marketsMissingPrices : tab.allMarketIds}
        disabledInterestedIdsFetch={isAskedForBySelections && tab.marketsMissingPrices.length === 0}
      />
    </>
  );
}
