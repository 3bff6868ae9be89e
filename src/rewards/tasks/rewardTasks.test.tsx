import { expect, onTestFinished, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { createTestFlags } from '#/config/flags/testFlags';
import { appStateActions, QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { renderInApp } from '#/testing/renderInApp';
import { recordSubscription } from '../membership/subscriptionWindow';
import { selectIsQvProSubscribed, selectQvProStatus } from '../model/promotionSelectors';
import { GAME_PLAYED, promotionsActions } from '../model/promotionsSlice';
import { GetPromoMerchOrchestration } from './usePromoMerch';
import { GetRewardsOrchestration } from './useRewards';
import { GetVipEligibilityOrchestration } from './useVipEligibility';

const answering = (answer: () => Promise<unknown>) => ({
  fetch: vi.fn(() => ({ promise: answer(), cancelToken: { cancel: vi.fn() } })),
});

const customer = { userId: '7' } as Parameters<typeof accountActions.setUserDetails>[0];

test('rewards come at login, after each bet, when the app is back and every two minutes; who is a VIP already is not asked to become one', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const getRewards = answering(async () => ({ rewardTokens: { 5: { id: 5 } } }));
  const getVipEligibility = answering(async () => ({ isEligible: true }));
  const { store } = await renderInApp(
    <>
      <GetRewardsOrchestration />
      <GetVipEligibilityOrchestration />
    </>,
    {
      dependencies: {
        methods: { [HostType.PAPI]: { getRewards }, [HostType.VIP]: { getVipEligibility } },
        featureFlags: createTestFlags({ [Flag.FEZZA_VIP_ONBOARDING_SALESFORCE_INTEGRATION]: true }),
      },
    },
  );
  store.dispatch(accountActions.setUserDetails({ ...customer, vipStatus: { sb: true } } as typeof customer));
  await expect.poll(() => store.getState().rewards.rewardTokens).toEqual({ 5: { id: 5 } });
  expect(store.getState().rewards.rewardTypes).toEqual({});
  expect(getVipEligibility.fetch).not.toHaveBeenCalled();

  store.dispatch(betslipActions.placeBetSuccess({ doc: { success: true, respCode: 'SUCCESS', results: [] } }));
  await expect.poll(() => getRewards.fetch.mock.calls.length).toBe(2);
  store.dispatch(appStateActions.updateAppState(QVAppStateStatus.BACKGROUND));
  await new Promise((resolve) => setTimeout(resolve, 50));
  store.dispatch(appStateActions.updateAppState(QVAppStateStatus.ACTIVE));
  await expect.poll(() => getRewards.fetch.mock.calls.length).toBe(3);
  // The two minutes begin once the answer has come.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await vi.advanceTimersByTimeAsync(140_000);
  expect(getRewards.fetch).toHaveBeenCalledTimes(4);
  store.dispatch(accountActions.setUserDetails(customer));
  await expect.poll(() => store.getState().vipEligibility.isEligible).toBe(true);
});

test('an offer that has ended goes from the games that it was for', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  let events: Record<string, string[]> = { 5: ['BET-AND-GET'] };
  const getMerch = answering(async () => ({ mappings: { events } }));
  const { store } = await renderInApp(<GetPromoMerchOrchestration />, {
    dependencies: { methods: { [HostType.PAPI]: { getMerch } }, featureFlags: createTestFlags() },
  });
  const listGames = () => Object.keys(store.getState().promotions.mappings.events);
  store.dispatch(accountActions.setUserDetails(customer));
  await expect.poll(listGames).toEqual(['5']);
  events = {};
  await vi.advanceTimersByTimeAsync(360_000);
  await expect.poll(listGames).toEqual([]);
});

test('who has paid for the membership is a member soon, also if the service hears of it late', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  let status = 'ELIGIBLE';
  const PAPI = { getMerch: answering(async () => ({})), getQvProContent: answering(async () => ({ status })) };
  const featureFlags = createTestFlags({ [Multivariant.FEZZA_QVPRO_PHASE_II]: { sanity: { cohort: 'ALL' } } });
  const { store, storage } = await renderInApp(<GetPromoMerchOrchestration />, {
    dependencies: { methods: { PAPI }, featureFlags },
  });
  store.dispatch(accountActions.setUserDetails(customer));
  await expect.poll(() => selectQvProStatus(store.getState())).toBe('ELIGIBLE');
  recordSubscription(storage, customer.userId);
  store.dispatch(promotionsActions.membershipWanted());
  await expect.poll(() => PAPI.getQvProContent.fetch.mock.calls.length).toBe(2);
  status = 'SUBSCRIBED';
  await vi.advanceTimersByTimeAsync(20_000);
  await expect.poll(() => selectIsQvProSubscribed(store.getState())).toBe(true);
});

test('an offer that was taken and a game that was played stay so, though answers from before come late', async () => {
  const offer = (hasAccepted: boolean) => ({ promoCode: 'BOOST', customerPromotionState: { hasAccepted } });
  const answerOf = (isOver: boolean) => ({
    promotions: { BOOST: offer(isOver) },
    generosityGames: { status: isOver ? GAME_PLAYED : 'ELIGIBLE' },
  });
  let answerLate = (_answer: unknown) => {};
  const late = new Promise((resolve) => (answerLate = resolve));
  const answers = [late, late, answerOf(true)];
  const getMerch = answering(async () => answers.shift());
  const { store } = await renderInApp(<GetPromoMerchOrchestration />, {
    dependencies: { methods: { [HostType.PAPI]: { getMerch } }, featureFlags: createTestFlags() },
  });
  store.dispatch(accountActions.setUserDetails(customer));
  await expect.poll(() => getMerch.fetch.mock.calls.length).toBe(1);
  store.dispatch(promotionsActions.receiveOptInPromotion(offer(true)));
  await expect.poll(() => getMerch.fetch.mock.calls.length).toBe(2);
  store.dispatch(promotionsActions.updateGenerosityGamesStatus(GAME_PLAYED));
  await expect.poll(() => getMerch.fetch.mock.calls.length).toBe(3);
  answerLate(answerOf(false));
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(store.getState().promotions).toMatchObject(answerOf(true));
});
