import { type ReactNode, useDeferredValue, useState } from 'react';
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { EventLabel } from '#/analytics/catalogue/vocabulary';
import { ContentHeader } from '#/content-components/headers/ContentHeader';
import { Pill } from '#/content-components/pills/Pill';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { useWhenSeen } from '#/analytics/screens/useWhenSeen';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useLastKnown } from '#/config/rendering/useLastKnown';
import { Box } from '#/design-system/talvora';
import type { BettingOpportunitySource, BettingOpportunityType } from '#/services/opportunities/vocabulary';
import { HubLink, ParlayRow } from './ParlayRow';
import { useCardSheet } from './useCardSheet';
import { useGetBettingOpportunities } from './useGetBettingOpportunities';

/** A kind of cards that the customer can ask for. */
interface CardFilter {
  label: string;
  type: string;
  types?: readonly BettingOpportunityType[];
  /** Made by editors, or by what customers bet on; both without it. */
  source?: readonly BettingOpportunitySource[];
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
  /** What the page is about; everything without them. */
  competitionIds?: readonly number[];
  Loading: ReactNode;
}

/** Ready-made bets that many have placed, side by side, of the kind that the customer chooses. */
export function PopularParlays({ competitionIds, Loading }: PopularParlaysProps) {
  const { analytics } = useDependencies();
  const [filter, setFilter] = useState<CardFilter>();
  const { types, source } = filter ?? {};
  const wanted = { competitionIds, types, source, withFilters: true };
  const { data: latest, isLoading, makeManualRequest } = useGetBettingOpportunities(wanted);
  // Who scrolls or presses meanwhile doesn't wait for so many cards.
  const data = useDeferredValue(latest);
  const cards = data?.bettingOpportunities ?? [];
  const { drawCard, cardSheet } = useCardSheet(cards);
  const filters = (useLastKnown(data?.filters) ?? []) as readonly CardFilter[];
  useWhenSeen(cards.length > 0 || undefined, () =>
    analytics.log(EventNames.PARLAY_MODULE_VIEWED, {
      eventCategory: EventCategories.COUPON,
      module: ModuleNames.TRENDING_MODULE,
      eventLabel: EventLabel.POPULAR_PARLAY,
    }),
  );
  if (!data && (latest || isLoading)) return Loading;
  // Without any card there is nothing to say; without one of the chosen kind there must be a way to the others.
  if (!filter && cards.length === 0) return null;
  return (
    <Box bg="backgroundSurface" mb="space3">
      <ContentHeader title={QVLocalisedString('bettingOpportunities.headerPopularParlay')} />
      {filters.length > 1 && (
        <CardFilters filters={filters} selected={filter?.type ?? filters[0]?.type} onSelect={setFilter} />
      )}
      <ParlayRow cards={cards} draw={drawCard} makeManualRequest={makeManualRequest} />
      <HubLink text={QVLocalisedString('bettingOpportunities.quickLink.title')} />
      {cardSheet}
    </Box>
  );
}
