/*
 * Checks in a real browser layout that the height a list reserves for a popular card is the height
 * it takes. Builders make cards with long texts and large numbers, and a table pairs each card
 * with a placement. The exported check renders the whole table in one scroll view, waits for the
 * first card, then measures each box against what heightOfCardRow gives for the same card and
 * placement.
 */
import { ScrollView } from 'react-native';
import { expect } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { Box } from '#/design-system/sportsbook/layout/Box';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { type CardPlacement, heightOfCardRow } from '#/parlays/cards/cardHeights';
import { PopularCard } from '#/parlays/cards/PopularCard';
import { renderInApp } from './renderInApp';

type CardOf<Type> = Extract<BettingOpportunity, { type: Type }>;

/**
 * Market ids join the event and the index, so listLegs(3, 2) gives 2.0, 2.1 and 2.2. Legs of one
 * call differ by market alone; their selectionId is the same.
 */
const listLegs = (count: number, eventId = 1) =>
  Array.from({ length: count }, (_, index) => ({
    marketId: `${eventId}.${index}`,
    selectionId: 7,
    selectionName: 'The very long name of a selection that fits on no line',
    marketName: 'The equally long name of the market that this selection belongs to',
    handicap: -3.5,
    eventId,
    eventName: 'Ironhaven Marbles @ Ravensmoor Spires',
    americanOdds: 150,
    decimalOdds: 2.5,
    isSelectionEditable: true,
  }));
const base = {
  bettingOpportunityId: 'a',
  isPopular: true,
  placedCount: 1381,
  isEditable: true,
  narrative: 'When the favorites hold their nerve, four short prices make one that is really long, as long as this',
  toWin: 1234.5,
  winAmount: 1234.5,
  americanOdds: 12345,
  decimalOdds: 124.45,
  combinedAmericanOdds: 12345,
};
/**
 * The casts through unknown keep the compiler from checking these fixtures: a field that the card
 * comes to need has to be added here by hand.
 */
const parlay = (legs: number) =>
  ({ ...base, type: 'PARLAY', selections: listLegs(legs) }) as unknown as CardOf<'PARLAY'>;
const team = { color: '#aa0000', logo: 'data:,' };
const sameGame = (legs: number) =>
  ({
    ...base,
    type: 'SGP',
    eventName: 'Ironhaven Marbles @ Ravensmoor Spires',
    eventTime: '2030-01-01T00:00:00Z',
    homeTeam: { name: 'Ravensmoor Spires', ...team },
    awayTeam: { name: 'Ironhaven Marbles', ...team },
    selections: listLegs(legs),
  }) as unknown as CardOf<'SGP'>;
/**
 * Event 2 keeps the group's markets, 2.0 to 2.2, apart from the single leg 1.0 beside it in
 * `plus`.
 */
const group = { ...base, type: 'SGP', eventId: 2, eventName: 'Gales @ Quills', selections: listLegs(3, 2) };
const plus = {
  ...base,
  type: 'SGP_PLUS',
  selections: [{ ...listLegs(1)[0], type: 'PARLAY' }, group],
} as unknown as CardOf<'SGP_PLUS'>;

const alone = { isFirstItem: false, isLastItem: false, isHorizontallyDisplayed: false, isUnderItsEvent: false };
const inRow = { ...alone, isHorizontallyDisplayed: true };
/**
 * The flatMap doubles the table from eight entries to sixteen: each card comes again as manually
 * created and without its narrative. Names must stay unique, since they are both the React key and
 * the test id by which a box is found again.
 */
const cases: { name: string; card: BettingOpportunity; place: CardPlacement }[] = [
  { name: 'parlay', card: parlay(3), place: alone },
  { name: 'first and last parlay', card: parlay(2), place: { ...alone, isFirstItem: true, isLastItem: true } },
  { name: 'parlay in a row', card: parlay(2), place: inRow },
  { name: 'long parlay in a row', card: parlay(6), place: inRow },
  { name: 'same game', card: sameGame(3), place: alone },
  { name: 'same game on its page', card: sameGame(3), place: { ...alone, isUnderItsEvent: true } },
  { name: 'same game in a row', card: sameGame(5), place: { ...inRow, isUnderItsEvent: true } },
  { name: 'several games', card: plus, place: alone },
].flatMap((entry) => [
  entry,
  { ...entry, name: `${entry.name}, by hand`, card: { ...entry.card, isManuallyCreated: true, narrative: undefined } },
]);

/** Draws a card of every kind, on its own and in a row: each fills the room that its list reserves, and all of it fits. */
export async function expectCardsAsReserved() {
  const { screen } = await renderInApp(
    <ScrollView>
      {cases.map(({ name, card, place }) => (
        <Box key={name} testID={name} width={320}>
          <PopularCard card={card} position={1} {...place} />
        </Box>
      ))}
    </ScrollView>,
    { dependencies: { featureFlags: createTestFlags() } },
  );
  await expect.element(screen.getByTestId('parlay')).toBeInTheDocument();
  const differences = cases.flatMap(({ name, card, place }) => {
    const row = screen.getByTestId(name).element();
    const { height, bottom } = row.getBoundingClientRect();
    const reserved = heightOfCardRow(card, place);
    // The bottom edge of the button that reaches furthest down. With no button in the box this is
    // -Infinity, and the height alone decides.
    const lowest = Math.max(
      ...[...row.querySelectorAll('[role="button"]')].map((e) => e.getBoundingClientRect().bottom),
    );
    // Heights must agree exactly, and the lowest button must end more than 16 px above the bottom
    // of the box: with a bottom of 500, 483 passes and 484 does not. The message shows heights in
    // either case, so two equal numbers in it point to the buttons.
    return reserved === height && lowest < bottom - 16 ? [] : [`${name}: ${reserved} reserved, ${height} drawn`];
  });
  // Compared as a list, so that one failing run names each card that is off, not just the first.
  expect(differences).toEqual([]);
}
