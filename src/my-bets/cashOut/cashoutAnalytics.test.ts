import { expect, test } from 'vitest';
import type { WireBet } from '#/services/documents/myBetRecords';
import { createStreamBench } from '#/testing/streamBench';
import { createCashoutRecords } from '../model/cashoutRecords';
import { myBetsDefaultStateRecordsActions, myBetsDefaultStateRecordsCashoutActions } from '../model/myBetsActions';
import { betOf, legOn } from '../model/testBets';
import { getCashoutAnalyticsParameters } from './cashoutAnalytics';

const parlay = { betType: 'DBL', legs: [legOn({ groupRef: ['a'] }), legOn({ eventId: 6 })] };

test.each<[string, Partial<WireBet>]>([
  ['SINGLE', {}],
  ['NORMAL_PARLAY', parlay],
  ['TEASER', { ...parlay, handicapSpread: 6 }],
  ['SGP_PARLAY_PLUS', { ...parlay, isSGP: true, groupsDefinition: [{ ref: ['a'], category: 'SGM' }] }],
])('a bet of type %s is reported as such, though its quote knows less of it', (betType, change) => {
  const { store } = createStreamBench({});
  const bets = [betOf(change)];
  store.dispatch(
    myBetsDefaultStateRecordsActions.activeBetsReceiveData({ bets, moreAvailable: false, numberOfMatches: 1 }),
  );
  store.dispatch(myBetsDefaultStateRecordsCashoutActions.receiveEligibleCashoutBets(createCashoutRecords(bets, {})));
  expect(getCashoutAnalyticsParameters(store.getState(), '1')).toMatchObject({ betType, inPlay: 'false' });
});
