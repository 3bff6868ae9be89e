import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { createTestFlags } from '#/config/flags/testFlags';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { obpActions } from '../../model/obpSlice';
import ExpandableOBPPlayerModalScreen from './ExpandableOBPPlayerModalScreen';

test('who swipes a bet away can place the next one', async () => {
  const unanswered = () => ({ promise: new Promise(() => {}), cancelToken: { cancel: () => {} } });
  const { store } = await renderInApp(
    <OnlyScreen>
      <ExpandableOBPPlayerModalScreen />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags({ ZEP_USE_CHAPI: true }),
        methods: { QIB: { getCombinationQuoteForChoices: unanswered }, CHAPI: { getEventsStatusDelta: unanswered } },
      },
    },
  );
  const choices = { win: { id: 'win', sportexEventId: '1', description: 'Foxes win', status: 'ACTIVE' } };
  store.dispatch(obpActions.setStoreKey({ experienceKey: '1-Kelvora', isGlobalBetslipEnabled: true }));
  store.dispatch(obpActions.setInitialChapiExperience({ experience: { eventId: '1' }, choices }));
  const select = () => store.dispatch(obpActions.selectChoiceByUser({ choiceId: 'win', storeKey: 'global' }));
  const betslip = page.getByRole('button', { name: /go to Kelvora betslip/ });

  select();
  await expect.element(betslip).toBeInViewport();
  const row = page.getByTestId('betslipListCellAnimatedDeletionWrapper');
  await row.dropTo(row, { sourcePosition: { x: 300, y: 10 }, targetPosition: { x: 5, y: 10 }, steps: 20 });
  await expect.poll(() => store.getState().obp.selectedChoices.global).toEqual([]);
  select();
  await expect.element(betslip).toBeInViewport();
});
