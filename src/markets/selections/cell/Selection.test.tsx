import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { NavigationContext } from '@react-navigation/native';
import { SUBSCRIBE_MARKET } from '#/betslip/model/marketSubscription/marketSubscriptionMiddleware';
import { Flag } from '#/config/flags/flag';
import type { FlagValues } from '#/config/flags/flagTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { marketOf, oddsOf, openMarkets } from '#/testing/marketRecords';
import { renderInApp } from '#/testing/renderInApp';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { SET_USER_SELECTIONS_LIMIT } from '#/store/session/sessionActions';
import { Selection } from './Selection';

const navigation = { isFocused: () => true, addListener: () => () => undefined } as never;
const analytics = { log: () => undefined, getCurrentScreenParams: () => undefined };

async function show(flags: FlagValues = {}) {
  const drawn = await renderInApp(
    <NavigationContext value={navigation}>
      <Selection marketId="1" selectionId={7} />
    </NavigationContext>,
    { dependencies: { analytics, featureFlags: createTestFlags(flags) } },
  );
  const { store, screen } = drawn;
  const price = (americanOdds: number, runnerStatus = 'ACTIVE') =>
    openMarkets(
      store,
      marketOf('1', {
        selectionId: 7,
        runnerName: 'Bears',
        winRunnerOdds: oddsOf(americanOdds),
        runnerStatus,
      } as never),
    );
  const isSelected = () => screen.getByRole('button').element().getAttribute('aria-pressed') === 'true';
  return { ...drawn, price, isSelected };
}

test('a runner shows a dash, its price, then a lock as the services tell', async () => {
  const { screen, price } = await show();
  await expect.element(screen.getByText('--')).toBeVisible();
  price(150);
  await expect.element(screen.getByRole('button', { name: 'Moneyline, Bears, +150 Odds' })).toBeVisible();
  price(150, 'SUSPENDED');
  await expect.element(screen.getByRole('button', { name: 'Bears, selection unavailable' })).toBeDisabled();
});

test('a market that has closed is asked for again once a newer document offers it', async () => {
  const { store, screen, price } = await show({ [Flag.TRAVOK_ONLY_FETCH_SMP_VISIBLE_MARKETS]: true });
  const onAsked = vi.fn();
  store.observe(SUBSCRIBE_MARKET).subscribe(onAsked);
  price(150);
  store.dispatch(receiveMarkets({ markets: {}, marketsIdsToRemove: ['1'] }, true, ReceiveMarketSource.SMP));
  await expect.element(screen.getByRole('button', { name: 'Bears, selection unavailable' })).toBeDisabled();
  expect(onAsked).not.toHaveBeenCalled();
  price(150);
  await expect.poll(() => onAsked.mock.calls.length).toBe(1);
});

const parlay = [
  { americanOdds: 450, decimalOdds: 5.5 },
  { americanOdds: 450, decimalOdds: 5.5, hasPadlock: true },
  { americanOdds: 500, decimalOdds: 6, oddsChange: 'INCREASE' },
] as const;

function Parlay() {
  const [step, setStep] = useState(0);
  return (
    <NavigationContext value={navigation}>
      <Selection marketId="" runners={[{ marketId: '1', selectionId: 7 }]} {...parlay[step]} />
      <button onClick={() => setStep(step + 1)}>Next</button>
    </NavigationContext>
  );
}

test('a price that is another one after a lock is marked', async () => {
  const { screen } = await renderInApp(<Parlay />, { dependencies: { analytics, featureFlags: createTestFlags() } });
  const drawings = () => screen.container.querySelectorAll('svg').length;
  await expect.element(screen.getByText('+450')).toBeVisible();
  expect(drawings()).toBe(0);
  const next = screen.getByRole('button', { name: 'Next' });
  await next.click();
  await expect.element(screen.getByText('+450')).not.toBeInTheDocument();
  await next.click();
  await expect.element(screen.getByText('+500')).toBeVisible();
  expect(drawings()).toBe(1);
});

test('the side of a total is told with its line, once', async () => {
  const { screen, store } = await show();
  const over = { selectionId: 7, runnerName: 'Over', handicap: 45.5, runnerStatus: 'ACTIVE' };
  openMarkets(store, marketOf('1', { ...over, winRunnerOdds: oddsOf(-110) } as never));
  await expect.element(screen.getByRole('button', { name: 'Moneyline, Over 45.5, -110 Odds' })).toBeVisible();
});

test('a press turns the look with the betslip; a refused one turns it back', async () => {
  const { screen, store, price, isSelected } = await show();
  price(-110);
  await screen.getByRole('button').click();
  expect(Object.keys(store.getState().betslip.selections)).toEqual(['1-7']);
  await expect.poll(isSelected).toBe(true);
  await screen.getByRole('button').click();
  expect(Object.keys(store.getState().betslip.selections)).toEqual([]);
  await expect.poll(isSelected).toBe(false);

  store.dispatch({ type: SET_USER_SELECTIONS_LIMIT, payload: 0 });
  await screen.getByRole('button').click();
  expect(store.getState().alert.dialogQueue).toHaveLength(1);
  await expect.poll(isSelected).toBe(false);
});
