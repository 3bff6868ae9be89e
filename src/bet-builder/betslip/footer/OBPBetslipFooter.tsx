/*
 * Gathers what the foot of the betslip needs from the store and hands it to BetsOverList: the bet
 * on everything, the wagers, the charge, and whether an amount is being written there. The notice
 * about moved odds depends on the bet on everything and on the bets with a wager, so a change on
 * another bet without a wager doesn't raise it.
 */
import { shallowEqual } from 'react-redux';
import { OBP_SOURCE } from '#/analytics/bets';
import { BetsOverList } from '#/betslip/frame/BetsOverList';
import { AcceptOddsChanges } from '#/betslip/notices/AcceptOddsChanges';
import { OddsChangeInfoBar } from '#/betslip/notices/OddsChangeInfoBar';
import LocalisedString from '#/config/copy/LocalisedString';
import { OddsChange } from '#/store/prices/movement';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { getIsBetslipOverlayVisible, getWageredBets } from '../../model/selectors/betslipSelectors';
import { hasWagerErrors } from '../../placement/betNow/betNowRules';
import { getBetsOfButton } from '../../placement/betNow/getBetsOfButton';
import { getBetNowProps, sumOf } from '../../placement/betNow/getBetNowProps';
import { OBPBetNow } from '../../placement/betNow/OBPBetNow';
import { getBetOnAll } from '../getBetslipOutline';
import { BetOnAll } from './BetOnAll';

/** Of the bet on everything, which the customer looks at, or of one that they put money on. */
const getHaveOddsMoved = (state: RootState) =>
  [getBetOnAll(state), ...getWageredBets(state).map(({ bet }) => bet)].some(
    (bet) => (bet?.oddsChange ?? OddsChange.NONE) !== OddsChange.NONE,
  );

/**
 * Builds a new object on each call, which is why the footer reads it with shallowEqual; compared
 * by reference, it would look changed each time the selector runs.
 */
function getWagersByPlace(state: RootState) {
  // Bets with wager errors count towards neither sum.
  const bets = getBetsOfButton(state, OBP_SOURCE.BETSLIP).filter(({ entryValue }) => !hasWagerErrors(entryValue));
  // The bets are told apart by reference, so a copy of the bet on everything would be counted in
  // the list instead.
  const betOnAll = getBetOnAll(state);
  return {
    onAll: sumOf(
      bets.filter(({ bet }) => bet === betOnAll),
      'WAGER',
    ),
    inList: sumOf(
      bets.filter(({ bet }) => bet !== betOnAll),
      'WAGER',
    ),
  };
}

/** Lies over the end of the list: the bet on everything, and the button that places the bets. */
export const OBPBetslipFooter = ({ onHeight }: { onHeight(height: number): void }) => (
  <BetsOverList
    bets={<BetOnAll />}
    isWritingInBets={useStateSelector(getIsBetslipOverlayVisible)}
    wagers={useStateSelector(getWagersByPlace, shallowEqual)}
    charge={useStateSelector((state) => getBetNowProps(state, OBP_SOURCE.BETSLIP).charge)}
    onHeight={onHeight}
  >
    {useStateSelector(getHaveOddsMoved) && (
      <OddsChangeInfoBar copy={LocalisedString('betslip.betslipErrorText.odds.multiple')} />
    )}
    <AcceptOddsChanges hideOddsChangeBar />
    <OBPBetNow source={OBP_SOURCE.BETSLIP} testID="obp-betslip-bet-now" />
  </BetsOverList>
);
