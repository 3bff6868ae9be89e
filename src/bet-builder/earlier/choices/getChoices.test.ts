/*
 * Runs getChoicesThunk against a real store with a stubbed service, to hold the rule that answers
 * are matched to legs by place. The card is laid out in the state first, then its choices are
 * asked for, and at the end the stored list is read back.
 */
import { configureStore } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import type { GraphExperience } from '#/services/betBuilder/graphExperience';
import { obpActions } from '../../model/obpSlice';
import { getChoicesThunk } from './getChoices';

test('a leg without a choice keeps its place: no other leg’s bet is sold there', async () => {
  vi.stubGlobal('QVFeatureFlags', createTestFlags({}));
  const choice = { id: 'c', choiceTemplateId: '2+', status: 'ACTIVE', description: '', sportexEventId: '1' };
  // One answer for each leg that is asked for: none for 'anytime', choice c for '2+'.
  const createChoicesFromOptions = vi.fn(() => ({ promise: Promise.resolve([undefined, choice]) }));
  const store = configureStore({
    reducer: rootReducer,
    middleware: (getDefault) =>
      getDefault({ thunk: { extraArgument: { methods: { CTS: { createChoicesFromOptions } } } } }),
  });
  const dispatch = store.dispatch as (action: unknown) => unknown;
  // The first leg has no template, and the card has no options to lend it one, so it isn't sent.
  // The others keep their index as position.
  const choiceStructure = [{ label: 'First' }, { template: 'anytime' }, { template: '2+' }];
  const card = { id: 'scorers', type: 'TOUCHDOWNS', displayOrder: 1, choiceStructure };
  const experience = { sportexEventId: '1', content: { cards: [card] } } as unknown as GraphExperience;
  const experienceKey = '1-Kelvora';
  dispatch(obpActions.setSelectedOptionsForNewCards({ experience, experienceKey }));
  const cardsWithChanges = [{ cardKey: 'CARD_scorers', newOptions: {} }];
  await dispatch(getChoicesThunk({ experience, experienceKey, cardsWithChanges }));
  expect(createChoicesFromOptions).toHaveBeenCalledWith([
    expect.objectContaining({ choiceTemplateId: 'anytime', position: '1' }),
    expect.objectContaining({ choiceTemplateId: '2+', position: '2' }),
  ]);
  const { choicesForCard } = store.getState().obp.experiences[experienceKey] ?? {};
  // Leg 0 was never asked for and leg 1 got no answer. Were empty places dropped, c would stand at
  // place 0.
  expect(choicesForCard?.CARD_scorers?.choices).toEqual([undefined, undefined, 'c']);
});
