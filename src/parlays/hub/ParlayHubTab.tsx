import { useEffect, useEffectEvent } from 'react';
import { InterestedMarketsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { PageFailed } from '#/design-system/shared/page/PageFailed';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { List } from '#/design-system/sportsbook/lists/List';
import { Box } from '#/design-system/talvora';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import type { EventIdGroup, OpportunityFilterOptions } from '#/services/opportunities/opportunityDocuments';
import type { BettingOpportunitiesResult, BettingOpportunity } from '#/services/opportunities/popularCards';
import { BettingOpportunityType } from '#/services/opportunities/vocabulary';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getSelectedCompetitionFilterIds } from '../model/parlayHubSelectors';
import { parlayHubActions, TabKeys } from '../model/parlayHubSlice';
import { CardRow } from '../popular/CardRow';
import { mapMarketsAndSelections } from '../popular/popularCardParts';
import { useCardSheet } from '../popular/useCardSheet';
import { useGetBettingOpportunities } from '../popular/useGetBettingOpportunities';
import { BettingOpportunitiesEventGroup } from './BettingOpportunitiesEventGroup';

interface HubRow {
  key: string;
  cards: BettingOpportunity[];
  /** The game that all of them are on. */
  group?: EventIdGroup;
}

/** A row for each game, or for each card where they are on several. */
function listRows({ bettingOpportunities, eventIdGroups = [] }: BettingOpportunitiesResult): HubRow[] {
  const cards = bettingOpportunities ?? [];
  if (eventIdGroups.length === 0) return cards.map((card) => ({ key: card.bettingOpportunityId, cards: [card] }));
  return eventIdGroups
    .map((group) => ({
      key: String(group.eventId),
      cards: cards.filter(({ bettingOpportunityId }) => group.bettingOpportunityIds.includes(bettingOpportunityId)),
      group,
    }))
    .filter((row) => row.cards.length > 0);
}

/** The filters offer what the service names; if it names nothing, they stay as they are. */
function useFilterOptions(options: OpportunityFilterOptions | undefined, isAnswered: boolean) {
  const dispatch = useStoreDispatch();
  const isKnown = useStateSelector(({ parlayHub }) => parlayHub.filterOptions !== undefined);
  const received = options ?? (isAnswered && !isKnown ? { competition: [] } : undefined);
  const keepOptions = useEffectEvent(() => received && dispatch(parlayHubActions.setFilterOptions(received)));
  const isNew = received !== undefined;
  useEffect(() => {
    keepOptions();
  }, [options, isNew]);
}

/** One tab of the hub: its parlays as the service ranks them. */
export function ParlayHubTab({ tabKey }: { tabKey: string }) {
  const { selectedSportsFilter, selectedOddsFilter, selectedBetTypeFilter } = useStateSelector(
    ({ parlayHub }) => parlayHub,
  );
  const competitionIds = useStateSelector(getSelectedCompetitionFilterIds);
  const { data, isErrored, makeManualRequest } = useGetBettingOpportunities({
    hub: {
      bettingOpportunityType:
        tabKey === TabKeys.NEXT_TO_START ? BettingOpportunityType.NEXT_TO_START : selectedBetTypeFilter,
      eventTypeId: selectedSportsFilter === undefined ? undefined : Number(selectedSportsFilter),
      competitionIds,
      ...selectedOddsFilter,
    },
  });
  useFilterOptions(data?.filterOptions, data !== undefined || isErrored);
  const { drawCard, cardSheet } = useCardSheet();
  if (!data) return isErrored ? <PageFailed onRetry={() => void makeManualRequest()} /> : <FullScreenProgressView />;
  const rows = listRows(data);
  if (rows.length === 0) {
    return <ScreenEmptyState titleCopy="parlayHub.emptyTab.titleCopy" subtitleCopy="parlayHub.emptyTab.subtitleCopy" />;
  }
  const marketIds = rows.flatMap(({ cards }) => cards.flatMap(mapMarketsAndSelections)).map(({ marketId }) => marketId);
  return (
    <>
      <List
        items={rows}
        keyExtractor={({ key }) => key}
        itemRenderer={({ cards, group }) =>
          group ? (
            <BettingOpportunitiesEventGroup {...group} numberOfCards={cards.length}>
              <CardRow cards={cards} draw={drawCard} />
            </BettingOpportunitiesEventGroup>
          ) : (
            <Box pt="space3">
              <CardRow cards={cards} draw={drawCard} />
            </Box>
          )
        }
        footerComponent={<WrapperForResponsibleGamingMessageAndFooterMessage />}
        // Each row has several cards: those on screen come first, then those of a screen above and below.
        nativeInitialNumToRender={3}
        windowSize={3}
        fill
      />
      {cardSheet}
      <InterestedMarketsLifecycleHandler uniqueKey={`PARLAY-HUB-${tabKey}`} idsToFetch={marketIds} />
    </>
  );
}
