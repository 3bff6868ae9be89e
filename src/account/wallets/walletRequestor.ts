import { distinctUntilChanged, filter, map, merge, Observable, skip, tap, throttleTime } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { obpActions } from '#/bet-builder/model/obpSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { CASINO_BALANCE_REFRESH_REQUEST, XSELL_BALANCE_REFRESH_REQUEST } from '#/casino/model/balanceActions';
import { isWeb } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { isInBackground } from '#/config/session/sessionSelectors';
import {
  myBetsDefaultStateRecordsActions,
  myBetsDefaultStateRecordsCashoutActions,
} from '#/my-bets/model/myBetsActions';
import type { GlobalRouterState, InnerRouter } from '#/navigation/router/routerTypes';
import { promotionsActions } from '#/rewards/model/promotionsSlice';
import { rewardsActions } from '#/rewards/model/rewardsSlice';
import { betsEnded, betsPlaced } from '#/store/betOccasions';
import { DISPATCH, type EffectAction } from '#/store/effects/effectActions';
import { otherTabs } from '#/shell/webPages/otherTabs';
import { ACCOUNT_DROPDOWN_OPENED, requestWallet } from '#/store/session/sessionActions';
import { accountActions } from '../model/accountSlice';

type Store = Dependencies['store'];

/** After these the balance may be another one. */
const moneyEvents: readonly string[] = [
  ...betsPlaced,
  ...betsEnded,
  betslipActions.placeBetError.type,
  obpActions.placeObpBetError.type,
  myBetsDefaultStateRecordsCashoutActions.cashoutError.type,
  // Beside what a bet has won stands the balance.
  myBetsDefaultStateRecordsActions.settledBetsReceiveData.type,
  ACCOUNT_DROPDOWN_OPENED,
  CASINO_BALANCE_REFRESH_REQUEST,
  XSELL_BALANCE_REFRESH_REQUEST,
  promotionsActions.receiveOptInPromotion.type,
  accountActions.setUserDetails.type,
];
/** In a browser no shell tells of a win: there the balance is looked at as often as the rewards are. */
const regularEvents: readonly string[] = isWeb ? [rewardsActions.setRewards.type] : [];
const pricingEvents: readonly string[] = [
  betslipActions.implyBetsDataRequested.type,
  betslipActions.implyBetsRoundRobinDataRequested.type,
];
const paymentPages: readonly string[] = [RouteNames.DEPOSIT, RouteNames.QUICK_DEPOSIT, RouteNames.WITHDRAWALS];

const mayHaveMovedMoney = ({ route, previousRoute }: GlobalRouterState) =>
  route.name === RouteNames.ACCOUNT_SUMMARY || paymentPages.includes(previousRoute?.name ?? '');

/** Asks for new balances whenever money may have moved; of a burst of reasons the first asks, and the last once more. */
export function walletRequestor$(store: Store, router: Pick<InnerRouter, 'subscribe'>): Observable<EffectAction> {
  const routes$ = new Observable<GlobalRouterState>((subscriber) =>
    router.subscribe((state) => subscriber.next(state)),
  );
  const otherTabs$ = new Observable<void>((subscriber) => otherTabs?.hear('money moved', () => subscriber.next()));
  // Meanwhile the customer may have bet on another device.
  const returns$ = store.observe(isInBackground).pipe(
    distinctUntilChanged(),
    skip(1),
    filter((isAway) => !isAway),
  );
  return merge(
    returns$,
    merge(routes$.pipe(filter(mayHaveMovedMoney)), ...moneyEvents.map((type) => store.observe(type))).pipe(
      tap(() => otherTabs?.tell('money moved')),
    ),
    otherTabs$,
    ...regularEvents.map((type) => store.observe(type)),
    merge(...pricingEvents.map((type) => store.observe(type))).pipe(throttleTime(60_000)),
  ).pipe(
    throttleTime(500, undefined, { leading: true, trailing: true }),
    map(() => ({ type: DISPATCH, payload: requestWallet(true) })),
  );
}
