/*
 * Runs the filter row with a real store and follows one competition from the service's answer to
 * the ids it restricts to. The test plays the service by dispatching filter options itself, and
 * makes its choices through the sheet as a customer would. It also covers options that vanish and
 * return while a choice is stored.
 */
import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { QVBottomSheetModalProvider } from '#/design-system/sheets/bottomSheet';
import { renderInApp } from '#/testing/renderInApp';
import { getSelectedCompetitionFilterIds } from '../../model/parlayHubSelectors';
import { parlayHubActions } from '../../model/parlayHubSlice';
import { FiltersStickyWrapper } from './FiltersStickyWrapper';

test('the service’s competitions can be chosen beside the sports, one in place of the other', async () => {
  const filters = (
    <QVBottomSheetModalProvider>
      <FiltersStickyWrapper />
    </QVBottomSheetModalProvider>
  );
  const { screen, store } = await renderInApp(filters, { dependencies: { featureFlags: createTestFlags() } });
  // No options have been set yet, so the row starts with skeletons.
  await expect.element(screen.getByTestId('filter-skeleton').first()).toBeInTheDocument();
  // The option's own id differs from the ids it stands for, so the test can tell which of them the
  // selector returns.
  const competition = [{ id: '6423', competitionIds: [12, 13], text: 'Meridian League' }];
  store.dispatch(parlayHubActions.setFilterOptions({ competition }));

  const chosenIds = () => getSelectedCompetitionFilterIds(store.getState());
  await screen.getByRole('button', { name: 'Sport: All sports' }).click();
  // Eight options: all sports, the six sports and this competition, which comes last.
  await screen.getByRole('radio', { name: 'Option 8 of 8, Meridian League' }).click();
  await expect.element(screen.getByRole('button', { name: 'Sport: Meridian League' })).toBeVisible();
  expect(chosenIds()).toEqual([12, 13]);
  // An answer without them leaves nothing to ask for.
  store.dispatch(parlayHubActions.setFilterOptions({ competition: [] }));
  expect(chosenIds()).toBeUndefined();
  // The choice stayed in the store, so the returning option is shown as chosen again without
  // another press.
  store.dispatch(parlayHubActions.setFilterOptions({ competition }));

  await screen.getByRole('button', { name: 'Sport: Meridian League' }).click();
  await screen.getByRole('radio', { name: /Tennis/ }).click();
  await expect.element(screen.getByRole('button', { name: 'Sport: Tennis' })).toBeVisible();
  // Choosing a sport put the competition back to ALL, which is the id of no option here.
  expect(chosenIds()).toBeUndefined();
});
