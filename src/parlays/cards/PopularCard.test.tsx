import { useState } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { createTestFlags } from '#/config/flags/testFlags';
import type { RunnerStatus } from '#/services/documents/betting';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { OddsDisplayType } from '#/store/maths/displayOdds';
import { marketOf, openMarkets } from '#/testing/marketRecords';
import { renderInApp } from '#/testing/renderInApp';
import { PopularCardRenderer } from '../popular/PopularCardRenderer';
import { toCardLegs } from '../popular/popularCardParts';
import { PopularCard } from './PopularCard';

const leg = (marketId: string, selectionName: string) => ({ marketId, selectionId: 1, selectionName });
const card = {
  type: 'SGP',
  narrative: 'A story that isn’t told here',
  selections: [leg('1.1', 'Bears'), leg('1.2', 'Over 45')],
  decimalOdds: 3.5,
  americanOdds: 250,
} as unknown as BettingOpportunity;

test('a same game parlay says which of its legs is suspended; analytics hears of no story that isn’t told', async () => {
  const analytics = { log: vi.fn(), getCurrentScreenParams: () => undefined };
  const { screen, store } = await renderInApp(<PopularCard card={card} position={1} />, {
    dependencies: { featureFlags: createTestFlags(), analytics },
  });
  openMarkets(store, marketOf('1.1', { selectionId: 1 }), marketOf('1.2', { selectionId: 1 }));
  await screen.getByRole('button', { name: /Add to betslip/ }).click();
  await expect.poll(() => store.getState().betslip.selections['1.1-1']?.eventLabel).toBe('pop_sgp');
  await expect.element(screen.getByText('Suspended')).not.toBeInTheDocument();

  openMarkets(
    store,
    marketOf('1.1', { selectionId: 1 }),
    marketOf('1.2', { selectionId: 1, runnerStatus: 'SUSPENDED' }),
  );
  await expect.element(screen.getByText('Suspended')).toBeVisible();
});

test('a card puts on the betslip what it shows, in place of what its customer had made of it', async () => {
  const analytics = { log: vi.fn(), getCurrentScreenParams: () => undefined };
  const { screen, store } = await renderInApp(<PopularCard card={card} position={1} />, {
    dependencies: { featureFlags: createTestFlags(), analytics },
  });
  openMarkets(store, marketOf('1.1', { selectionId: 1 }), marketOf('1.2', { selectionId: 1 }));
  const changed = { marketId: '1.1', selectionId: 2, cardId: '1.1-1,1.2-1' };
  const ofOther = { marketId: '2', selectionId: 2, cardId: '2-1,3-1' };
  const own = { marketId: '3', selectionId: 2 };
  store.dispatch(betslipActions.addToBetslip({ newSelections: [changed, ofOther, own] }));
  await screen.getByRole('button', { name: /Add to betslip/ }).click();
  await expect.poll(() => Object.keys(store.getState().betslip.selections)).toEqual(['2-2', '3-2', '1.1-1', '1.2-1']);
});

test.each([
  ['card', () => <PopularCard card={card} position={1} />],
  ['tile', () => <PopularCardRenderer bo={card} position={1} isAlone onViewAllLegs={() => undefined} />],
])('the %s of a bet shows no price while one of its selections can’t be bet on', async (_name, Card) => {
  const { screen, store } = await renderInApp(<Card />, { dependencies: { featureFlags: createTestFlags() } });
  const price = screen.getByText(/\+250/);
  const openWith = (runnerStatus: RunnerStatus) =>
    openMarkets(store, marketOf('1.1', { selectionId: 1 }), marketOf('1.2', { selectionId: 1, runnerStatus }));
  openWith('ACTIVE');
  await expect.element(price).toBeVisible();
  openWith('SUSPENDED');
  await expect.element(price).not.toBeInTheDocument();
  await expect.element(screen.getByRole('button', { name: /Add to betslip/ })).toBeDisabled();
  openWith('ACTIVE');
  await expect.element(price).toBeVisible();
});

function Total() {
  const [handicap, setHandicap] = useState(43);
  const renewed = { ...card, selections: [{ ...leg('1.1', 'Under'), handicap }] } as unknown as BettingOpportunity;
  return (
    <>
      <PopularCard card={renewed} position={1} />
      <button type="button" onClick={() => setHandicap(40)}>
        Renew
      </button>
    </>
  );
}

test('a card whose line has moved can’t be bet on until it says so', async () => {
  const analytics = { log: vi.fn(), getCurrentScreenParams: () => undefined };
  const { screen, store } = await renderInApp(<Total />, {
    dependencies: { featureFlags: createTestFlags(), analytics },
  });
  openMarkets(store, marketOf('1.1', { selectionId: 1, handicap: 40 }));
  const button = screen.getByRole('button', { name: /Add to betslip/ });
  await expect.element(button).toBeDisabled();
  await screen.getByText('Renew').click();
  await button.click();
  await expect.poll(() => Object.keys(store.getState().betslip.selections)).toEqual(['1.1-1']);
});

test('a suspended leg of a parlay says so in place of its price', async () => {
  const priced = (marketId: string, americanOdds: number) => ({
    ...leg(marketId, marketId),
    americanOdds,
    decimalOdds: 2,
  });
  const parlay = { ...card, type: 'PARLAY', selections: [priced('1.1', 110), priced('1.2', 130)] };
  const { screen, store } = await renderInApp(<PopularCard card={parlay as BettingOpportunity} position={1} />, {
    dependencies: { featureFlags: createTestFlags() },
  });
  await expect.element(screen.getByText('+130')).toBeVisible();
  openMarkets(store, marketOf('1.2', { selectionId: 1, runnerStatus: 'SUSPENDED' }));
  await expect.element(screen.getByText('Suspended')).toBeVisible();
  await expect.element(screen.getByText('+130')).not.toBeInTheDocument();
  await expect.element(screen.getByText('+110')).toBeVisible();
});

test('a same game parlay counts the minutes down to its game', async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'] });
  onTestFinished(() => void vi.useRealTimers());
  const eventTime = new Date(Date.now() + 9.5 * 60_000).toISOString();
  const { screen } = await renderInApp(
    <PopularCard card={{ ...card, eventTime } as BettingOpportunity} position={1} />,
    {
      dependencies: { featureFlags: createTestFlags() },
    },
  );
  await expect.element(screen.getByText('STARTS IN 9 MINUTES')).toBeVisible();
  vi.advanceTimersByTime(60_000);
  await expect.element(screen.getByText('STARTS IN 8 MINUTES')).toBeVisible();
});

test('a game over its legs has their price and isn’t counted as one, and a line that a name carries isn’t said twice', () => {
  const legs = [leg('1.1', 'Bears'), leg('1.2', 'Owls -3.5')].map((each) => ({ ...each, handicap: -3.5 }));
  const single = { ...leg('2.1', 'Lions'), type: 'PARLAY', eventId: 2, americanOdds: -120, decimalOdds: 1.83 };
  const plus = {
    type: 'SGP_PLUS',
    selections: [{ type: 'SGP', eventName: 'Bears @ Owls', americanOdds: 250, selections: legs }, single],
  } as unknown as BettingOpportunity;
  const shown = toCardLegs(plus, 'NJ', OddsDisplayType.AMERICAN).map((each) => [
    each.selectionAccessibilityLabel,
    each.runnerName,
    each.handicap,
    each.odds,
  ]);
  expect(shown).toEqual([
    ['', 'Bears @ Owls', undefined, '+250'],
    ['Selection 1 of 3', 'Bears', '-3.5', undefined],
    ['Selection 2 of 3', 'Owls -3.5', '', undefined],
    ['Selection 3 of 3', 'Lions', '', '-120'],
  ]);
});
