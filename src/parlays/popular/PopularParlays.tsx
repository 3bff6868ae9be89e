import { type ReactNode, useState } from 'react';
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { EventLabel } from '#/analytics/catalogue/vocabulary';
import { InterestedMarketsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { FoldedSection } from '#/content-components/headers/FoldedSection';
import { ContentHeader } from '#/content-components/headers/ContentHeader';
import { LinkRow } from '#/content-components/linkRows/LinkRow';
import { Pill } from '#/content-components/pills/Pill';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { useLastKnown } from '#/config/rendering/useLastKnown';
import { RouteNames } from '#/config/routes/routeNames';
import { Box } from '#/design-system/talvora';
import { useNavigation } from '#/navigation/router/useNavigation';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { BettingOpportunityType } from '#/services/opportunities/vocabulary';
import { drawCardUnderEvent } from '../cards/drawCardUnderEvent';
import { CardRow } from './CardRow';
import { ParlaysModule } from './parlaysModule';
import { mapMarketsAndSelections } from './popularCardParts';
import { useCardSheet } from './useCardSheet';
import { useGetBettingOpportunities } from './useGetBettingOpportunities';

/** A kind of cards that the customer can ask for. */
interface CardFilter {
  label: string;
  type: string;
  types?: readonly BettingOpportunityType[];
}

function CardFilters({ filters, selected, onSelect }: CardFiltersProps) {
  const { analytics } = useDependencies();
  return (
    <ScrollList
      data={filters}
      dataRenderer={(filter, index) => (
        <Box key={filter.type} ml={index === 0 ? 'space4' : 'space2'} pb="space3">
          <Pill
            label={filter.label}
            isActive={filter.type === selected}
            onPress={() => {
              const payload = { module: ModuleNames.HOMEPAGE, filterValue: filter.type };
              analytics.log(EventNames.POPULAR_PARLAYS_FILTER_APPLIED, payload);
              onSelect(filter);
            }}
          />
        </Box>
      )}
    />
  );
}
interface CardFiltersProps {
  filters: readonly CardFilter[];
  selected: string | undefined;
  onSelect(filter: CardFilter): void;
}

interface PopularParlaysProps {
  /** Of the game whose page they stand on. */
  eventId?: number;
  /** What the page is about; everything without them. */
  competitionIds?: readonly number[];
  Loading?: ReactNode;
}

const noCards: BettingOpportunity[] = [];
const { SGP, PARLAY } = BettingOpportunityType;

/** On a game's page they stand ahead of its markets, and only where the likeliest is an ordinary parlay. */
const belongToGame = ([first]: readonly BettingOpportunity[]) => first?.type === SGP || first?.type === PARLAY;

/** Ready-made bets that many have placed, side by side; on a game's page they are a press away. */
export function PopularParlays({ eventId, competitionIds, Loading }: PopularParlaysProps) {
  const { analytics } = useDependencies();
  const { navigate } = useNavigation();
  const [filter, setFilter] = useState<CardFilter>();
  const { data, isErrored, isLoading } = useGetBettingOpportunities({
    eventId,
    competitionIds,
    types: filter?.types,
    withFilters: true,
  });
  const { drawCard, cardSheet } = useCardSheet();
  const cards = data?.bettingOpportunities ?? noCards;
  const filters = (useLastKnown(data?.filters) ?? []) as readonly CardFilter[];
  const title = QVLocalisedString('bettingOpportunities.headerPopularParlay');
  // On a game's page their line is there from the start: what stands below it keeps its place.
  useWhenOpened(cards.length > 0 || undefined, () =>
    analytics.log(eventId ? EventNames.SGP_MODULE_VIEWED : EventNames.PARLAY_MODULE_VIEWED, {
      eventCategory: EventCategories.COUPON,
      module: ModuleNames.TRENDING_MODULE,
      eventLabel: eventId ? EventLabel.EVENT_POPULAR_SGP : EventLabel.POPULAR_PARLAY,
    }),
  );
  const isAwaited = eventId !== undefined && !data && !isErrored;
  if (!data && isLoading && !isAwaited) return Loading;
  // Without any card there is nothing to say; without one of the chosen kind there must be a way to the others.
  if (!filter && !isAwaited && (eventId ? !belongToGame(cards) : cards.length === 0)) return null;
  const content = (
    <>
      {filters.length > 1 && (
        <CardFilters filters={filters} selected={filter?.type ?? filters[0]?.type} onSelect={setFilter} />
      )}
      <CardRow cards={cards} draw={eventId ? drawCardUnderEvent : drawCard} />
      <LinkRow
        label={QVLocalisedString('bettingOpportunities.quickLink.title')}
        accessibilityRole="link"
        onClick={() => navigate(RouteNames.PARLAY_HUB)}
      />
      {cardSheet}
      <InterestedMarketsLifecycleHandler
        uniqueKey={`POPULAR-PARLAYS${eventId ?? ''}`}
        idsToFetch={cards.flatMap((card) => mapMarketsAndSelections(card).map(({ marketId }) => marketId))}
      />
    </>
  );
  return (
    <ParlaysModule value={eventId ? ModuleNames.EVENT_PAGE : ModuleNames.HOMEPAGE}>
      {eventId ? (
        <FoldedSection title={title}>{content}</FoldedSection>
      ) : (
        <Box bg="backgroundSurface" mb="space3">
          <ContentHeader title={title} />
          {content}
        </Box>
      )}
    </ParlaysModule>
  );
}
