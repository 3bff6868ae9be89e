import { useEffect, useEffectEvent } from 'react';
import { InterestedMarketsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { List } from '#/design-system/sportsbook/lists/List';
import { Box } from '#/design-system/talvora';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import type { EventIdGroup, OpportunityFilterOptions } from '#/services/opportunities/opportunityDocuments';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { BettingOpportunityType } from '#/services/opportunities/vocabulary';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getSelectedCompetitionFilterIds } from '../model/parlayHubSelectors';
import { parlayHubActions, TabKeys } from '../model/parlayHubSlice';
import { PopularCardList } from '../cards/PopularCardList';
import { mapMarketsAndSelections } from '../popular/popularCardParts';
import { useGetBettingOpportunities } from '../popular/useGetBettingOpportunities';
import { useMovedLines } from '../popular/useMovedLines';
import { BettingOpportunitiesEventGroup } from './BettingOpportunitiesEventGroup';

const footer = <WrapperForResponsibleGamingMessageAndFooterMessage />;

/** The cards on each game. */
const listGroups = (cards: readonly BettingOpportunity[], eventIdGroups: readonly EventIdGroup[]) =>
  eventIdGroups
    .map((group) => ({
      ...group,
      cards: cards.filter(({ bettingOpportunityId }) => group.bettingOpportunityIds.includes(bettingOpportunityId)),
    }))
    .filter((group) => group.cards.length > 0);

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
  const { data, isErrored, isOutdated, makeManualRequest } = useGetBettingOpportunities({
    hub: {
      bettingOpportunityType:
        tabKey === TabKeys.NEXT_TO_START ? BettingOpportunityType.NEXT_TO_START : selectedBetTypeFilter,
      eventTypeId: selectedSportsFilter === undefined ? undefined : Number(selectedSportsFilter),
      competitionIds,
      ...selectedOddsFilter,
    },
  });
  useMovedLines(data?.bettingOpportunities ?? [], makeManualRequest);
  useFilterOptions(data?.filterOptions, data !== undefined || isErrored);
  // Cards of another sport would pass for the chosen one's.
  if (isOutdated) return <FullScreenProgressView />;
  if (!data) return isErrored ? <FailedPage onRetry={() => void makeManualRequest()} /> : <FullScreenProgressView />;
  const { bettingOpportunities: cards, eventIdGroups = [] } = data;
  if (!cards?.length) {
    return <ScreenEmptyState titleCopy="parlayHub.emptyTab.titleCopy" subtitleCopy="parlayHub.emptyTab.subtitleCopy" />;
  }
  const groups = tabKey === TabKeys.NEXT_TO_START ? listGroups(cards, eventIdGroups) : [];
  const marketIds = cards.flatMap(mapMarketsAndSelections).map(({ marketId }) => marketId);
  return (
    <>
      {groups.length > 0 ? (
        <List
          items={groups}
          keyExtractor={({ eventId }) => String(eventId)}
          itemRenderer={(group) => (
            <BettingOpportunitiesEventGroup {...group} indexInTab={(card) => cards.indexOf(card)} />
          )}
          headerComponent={<Box pt="space3" />}
          footerComponent={footer}
          // Each row has several cards: those on screen come first, then those of a screen above and below.
          nativeInitialNumToRender={3}
          windowSize={3}
          fill
        />
      ) : (
        <PopularCardList cards={cards} footerComponent={footer} />
      )}
      <InterestedMarketsLifecycleHandler uniqueKey={`PARLAY-HUB-${tabKey}`} idsToFetch={marketIds} />
    </>
  );
}
