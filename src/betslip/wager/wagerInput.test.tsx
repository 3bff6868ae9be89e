import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { appStateActions } from '#/navigation/model/appStateSlice';
import { BetStateId } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { renderInApp } from '#/testing/renderInApp';
import { BetNowSource } from '../model/betNowSource';
import { betslipActions } from '../model/betslipSlice';
import { BetNow } from '../placeButton/BetNow';
import { PlaceBetButtonState } from '../placeButton/placeBetButtonState';
import { WagerInputField } from './WagerInputField';

const betKey = { id: BetStateId.SINGLE, marketSelectionId: '42.1-7' } as const;
const getWager = ({ betslip }: RootState) => betslip.selections['42.1-7']?.entryValue.WAGER;

function Field() {
  const dispatch = useStoreDispatch();
  const wager = useStateSelector(getWager);
  return (
    <WagerInputField
      betKey={betKey}
      value={wager?.stringFormattedValue ?? ''}
      wagerErrorText={wager?.error}
      decimalOdds={3}
      changeBetField={(payload) => dispatch(betslipActions.changeBetFieldByUser(payload))}
      focusBetField={(payload) => dispatch(betslipActions.focusInputField(payload))}
    />
  );
}

const getButton = () => ({
  placeBetState: PlaceBetButtonState.PLACE_BET,
  title: 'Place bet',
  isDisabled: false,
  showProgress: false,
});

async function open() {
  const featureFlags = createTestFlags();
  const app = await renderInApp(
    <>
      <Field />
      <BetNow source={BetNowSource.MAIN_BETSLIP} getButton={getButton} />
    </>,
    { dependencies: { featureFlags } },
  );
  app.store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '42.1', selectionId: 7 }] }));
  return { ...app, field: app.screen.getByRole('textbox', { name: 'Wager' }) };
}

test.each([
  ['$1,000 ', '1,000', 1000],
  ['.5', '0.5', 0.5],
  ['12.50', '12.50', 12.5],
  ['12.345', '12.34', 12.34],
  ['-5', '', undefined],
])('%j is written as %j', async (pasted, shown, amount) => {
  const { field, store } = await open();
  await field.fill(pasted);
  await expect.element(field).toHaveValue(shown);
  await expect.poll(() => getWager(store.getState())?.decimal).toBe(amount);
  await expect.element(field).toHaveValue(shown);
});

test('a press places the amount that the field shows, however fast it comes', async () => {
  const { field, screen, store } = await open();
  await field.fill('50');
  await screen.getByRole('button', { name: 'Place bet' }).click();
  expect(getWager(store.getState())?.decimal).toBe(50);
});

test('what is wrong with the amount takes the place of its title', async () => {
  const { field, screen } = await open();
  await field.fill('0');
  await expect.element(screen.getByText(/Minimum|valid/)).toBeVisible();
});

test('an amount is on the betslip before the app has left the screen', async () => {
  const { field, store } = await open();
  await field.fill('7');
  store.dispatch(appStateActions.updateAppState('background'));
  expect(getWager(store.getState())?.decimal).toBe(7);
});
