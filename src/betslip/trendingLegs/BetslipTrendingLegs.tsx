/*
 * Shows the legs that others add to a parlay like the customer's, as a row of cards. The hook
 * supplies the answer and its state, listLegs flattens the answer into distinct legs, and the
 * component picks what to draw. Legs take precedence over an error or the empty state, and the
 * loading layer lies over whatever is there. The box has one height in all these cases.
 */
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { BettingOpportunitiesResult } from '#/services/opportunities/popularCards';
import { TrendingLegCard } from './TrendingLegCard';
import type { BetslipBetLeg } from './trendingLegsSelectors';
import { useGetTrendingLegs } from './useGetTrendingLegs';

/**
 * Has to hold the cards, which set their own height in TrendingLegCard, along with the padding
 * below them.
 */
const HEIGHT = 144;

/** A card may have more than one selection, and two cards the same one. */
function listLegs(data: BettingOpportunitiesResult | undefined): BetslipBetLeg[] {
  // Keyed by market and selection, the same pair that serves as React key below, so keys stay
  // unique. Cards with 1-7 and 2-7, and with 1-7 again, give two legs, in the order in which they
  // were first met.
  const legs = new Map<string, BetslipBetLeg>();
  for (const opportunity of data?.bettingOpportunities ?? []) {
    // Opportunities of another type add no legs, so an answer may hold some and still lead to the
    // empty state.
    if (opportunity.type !== 'PARLAY') continue;
    for (const { eventId, marketId, selectionId } of opportunity.selections) {
      legs.set(`${marketId}-${selectionId}`, { eventId, marketId, selectionId });
    }
  }
  return [...legs.values()];
}

/**
 * Stands for an answer without legs as well as for nothing having been asked yet; an error gets
 * Failed instead.
 */
const BetslipTrendingLegsEmptyState = () => (
  <Column
    fill
    backgroundColor="plain"
    alignChildren="center"
    contentPosition="center"
    paddingX="small"
    paddingBottom="large"
  >
    <Text fontSize="title" fontVariation="bold" color="contentSubtle" paddingBottom="base">
      {QVLocalisedString('betSlipContainer.trendingLegs.emptyState.title')}
    </Text>
    <Text color="contentSubtle">{QVLocalisedString('betSlipContainer.trendingLegs.emptyState.subtitle')}</Text>
  </Column>
);

/**
 * Its button calls the hook's retry, which asks again with the legs that are on the betslip at
 * that time.
 */
const Failed = ({ onRetry }: { onRetry: () => void }) => (
  <Column fill alignChildren="center" contentPosition="center">
    <Text color="contentSubtle">{QVLocalisedString('betSlipContainer.trendingLegs.failed')}</Text>
    <Button type="secondary" text={QVLocalisedString('emptyState.networkError.tryAgain')} onInteraction={onRetry} />
  </Column>
);

/** Over what was there before, until the answer comes. */
const BetslipTrendingLegsLoading = () => (
  <>
    <Box absolute top={0} bottom={0} left={0} right={0} zIndex={1} backgroundColor="plain" opacity={0.8} />
    <Column
      absolute
      top={0}
      bottom={0}
      left={0}
      right={0}
      zIndex={2}
      alignChildren="center"
      contentPosition="center"
      paddingBottom="large"
    >
      <ProgressView />
    </Column>
  </>
);

/** Legs to add to the same game parlay, in a row that scrolls sideways. */
export function BetslipTrendingLegs() {
  const { data, error, isLoading, retry } = useGetTrendingLegs();
  const legs = listLegs(data);
  // The loading layer is positioned absolutely, so it covers the row without shifting it and
  // earlier cards stay visible underneath. While loading with no legs, neither the error nor the
  // empty state is drawn, only the layer.
  return (
    <Box height={HEIGHT} paddingBottom="base" backgroundColor="content">
      {legs.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <Row gap="siblingSpace" paddingX="screenEdge">
            {legs.map((leg) => (
              <TrendingLegCard key={`${leg.marketId}-${leg.selectionId}`} {...leg} />
            ))}
          </Row>
        </ScrollView>
      )}
      {legs.length === 0 && !isLoading && (error ? <Failed onRetry={retry} /> : <BetslipTrendingLegsEmptyState />)}
      {isLoading && <BetslipTrendingLegsLoading />}
    </Box>
  );
}
