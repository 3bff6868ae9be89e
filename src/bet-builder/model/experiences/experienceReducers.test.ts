import { expect, test } from 'vitest';
import type { BuilderSubCard } from '#/services/betBuilder/experienceDocuments';
import { INITIAL_OBP_STATE } from '../obpState';
import { obpActions, obpReducer } from '../obpSlice';

test('the new line of one player comes without a loss for another one who is still waited for', () => {
  const row = (id: string): BuilderSubCard => ({ id, selectedOptions: { lines: { value: 20 } } });
  const rows = ['card:2:p1', 'card:2:p10'].map(row);
  const card = { id: 'card:2:', subCards: Object.fromEntries(rows.map((subCard) => [subCard.id, subCard])) };
  const moveLine = ({ id }: BuilderSubCard) =>
    obpActions.updateSubCardSelectedOptions({
      cardId: card.id,
      subCard: { id, selectedOptions: { lines: { value: 25 } } },
      sportexEventId: '1',
    });
  const state = [
    obpActions.setInitialChapiExperience({ experience: { eventId: '1', content: { cards: { [card.id]: card } } } }),
    ...rows.map(moveLine),
    obpActions.setNewChapiSubCard({ response: { subCard: row('card:2:p1') }, eventId: '1', cardId: card.id }),
  ].reduce(obpReducer, INITIAL_OBP_STATE);
  expect(Object.keys(state.experiencesV2['1']?.kelvora.askedOptions ?? {})).toEqual(['card:2:p10']);
});

test('new cards don’t take the customer away from the one that was chosen, until that is gone', () => {
  const withCards = (...cards: string[]) => ({
    eventId: '1',
    content: { groups: { g: { id: 'g', type: 'OPPORTUNITY_FIRST', cards } } },
  });
  const change = (...cards: string[]) =>
    obpActions.setNewChapiStructure({ eventId: '1', structureResponse: withCards(...cards) });
  const chosen = [
    obpActions.setInitialChapiExperience({ experience: withCards('a', 'b') }),
    obpActions.setSelectedCardGroupPillV2({ eventId: '1', groupId: 'g', pillId: 'b' }),
    change('new', 'a', 'b'),
  ].reduce(obpReducer, INITIAL_OBP_STATE);
  const getPill = (state: typeof chosen) => state.experiencesV2['1']?.kelvora.cardGroups.g?.selectedPill;
  expect(getPill(chosen)).toBe('b');
  expect(getPill(obpReducer(chosen, change('new', 'a')))).toBe('new');
  const saysNothing = obpActions.setNewChapiStructure({ eventId: '1', structureResponse: { eventId: '1' } });
  expect(getPill(obpReducer(chosen, saysNothing))).toBe('b');
});
