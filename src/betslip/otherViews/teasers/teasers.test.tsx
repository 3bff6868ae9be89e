import { afterEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { createTestFlags } from '#/config/flags/testFlags';
import type { EdgeOffer } from '#/rewards/model/edges';
import { SCOPE } from '#/services/documents/implyBets';
import { BetStateId } from '#/store/maths/betInput';
import { OddsChange } from '#/store/prices/movement';
import type { RootState } from '#/store/storeTypes';
import { renderInApp } from '#/testing/renderInApp';
import { betslipActions, INITIAL_BETSLIP_STATE } from '../../model/betslipSlice';
import type { TeaserGroup } from '../../model/betslipTypes';
import { documentOf } from '../../model/document/testDocument';
import { multipleOf, openRunner, singleOf, wagered } from '../../model/selectors/testBetslipState';
import TeasersScreen from './TeasersScreen';

afterEach(() => page.viewport(390, 844));

const lines = { 'a-1': -3.5, 'b-1': 4 };
const ids = Object.keys(lines);
const offerOf = (offset: number, decimalOdds: number): EdgeOffer => ({
  edge: 'TEASER',
  offset,
  edgePrice: { trueOdds: { decimalOdds: { decimalOdds } } },
});

function openTeaser(change: Partial<TeaserGroup> = {}, stopped?: string) {
  const offers = [offerOf(6, 2), offerOf(6.5, 1.8)];
  const teaserBet = multipleOf(ids, { entryValue: wagered(10), offers }, 2);
  const amount = { field: 'WAGER' as const, text: '10' };
  const betKey = { id: BetStateId.TEASER, groupId: 7 } as const;
  const decisions = [
    { amount, betKey, part: 'TeaserKeyId 7', hasOneLine: true, isBeside: false, legs: ids, missing: [] },
  ];
  const group: TeaserGroup = {
    groupId: 7,
    competitionId: '7',
    runnerFailures: [],
    displayLegs: teaserBet.bet.legs,
    teaserBet: { ...teaserBet, chosenOffer: offers[0] },
    ...change,
  };
  return renderInApp(<TeasersScreen />, {
    dependencies: { featureFlags: createTestFlags() },
    state: {
      cache: {
        runnerInfos: Object.fromEntries(
          Object.entries(lines).map(([id, handicap]) => [
            id,
            {
              ...openRunner,
              handicap,
              handicapChange: OddsChange.NONE,
              ...(id === stopped && { runnerStatus: 'SUSPENDED' }),
            },
          ]),
        ),
      } as RootState['cache'],
      betslip: {
        ...INITIAL_BETSLIP_STATE,
        selections: Object.fromEntries(ids.map((id) => [id, singleOf(id, { name: id, includeInTeaser: true })])),
        selectionCount: ids.length,
        teaser: { bets: { 7: group } },
        decisions,
      },
    },
  });
}

test('more points move every line and lower what the same wager wins', async () => {
  const { screen, log } = await openTeaser();
  await expect.element(screen.getByText('+2.5')).toBeVisible();
  await screen.getByRole('button', { name: 'More points' }).click();
  await expect.element(screen.getByText('+3', { exact: true })).toBeVisible();
  await expect.element(screen.getByText('+10.5')).toBeVisible();
  await expect.element(screen.getByRole('textbox', { name: /Wager/ })).toHaveValue('10');
  await expect.element(screen.getByRole('textbox', { name: /To win/ })).toHaveValue('8.00');
  await expect.element(screen.getByRole('button', { name: 'More points' })).toBeDisabled();
  expect(log.mock.calls.map(([name]) => name)).toContain('Increased Spread');
});

test('a low window belongs to the selections: the wager comes after them', async () => {
  await page.viewport(390, 400);
  const { screen } = await openTeaser();
  const wager = screen.getByRole('textbox', { name: /Wager/ });
  await expect.element(wager).toHaveValue('10');
  const top = () => wager.element().getBoundingClientRect().top;
  const before = top();
  wager.element().scrollIntoView();
  expect(top()).toBeLessThan(before);
});

test('a teaser that can’t be placed says why, and its wager waits', async () => {
  const { screen } = await openTeaser();
  await screen.getByRole('checkbox', { name: /a-1/ }).click();
  await expect.element(screen.getByText('Include 2 or more selections to place a Teaser')).toBeVisible();
  await expect.element(screen.getByRole('textbox', { name: /Wager/ })).toBeDisabled();
});

test('a selection that nobody can bet on at the moment says so in place of its line', async () => {
  const { screen } = await openTeaser({}, 'a-1');
  await expect.element(screen.getByText('+10')).toBeVisible();
  await expect.element(screen.getByText('Suspended')).toBeVisible();
  expect(screen.getByText('+2.5').query()).toBeNull();
});

test('where the games of a teaser have begun before its price comes, nobody waits for it any longer', async () => {
  const { screen, store } = await renderInApp(<TeasersScreen />, {
    dependencies: { featureFlags: createTestFlags() },
    state: {
      betslip: {
        ...INITIAL_BETSLIP_STATE,
        selections: { 'a-1': singleOf('a-1', { name: 'Jets' }) },
        selectionCount: 1,
        requestingBetslipBets: true,
      },
    },
  });
  const hint = screen.getByText('Add 2 or more selections to place a Teaser');
  expect(hint.query()).toBeNull();
  const answer = documentOf([{ marketId: 'a', selectionId: 1 }]);
  store.dispatch(betslipActions.implyBetsDataReceived({ ...answer, scope: SCOPE.TEASER }));
  await expect.element(hint).toBeVisible();
});
