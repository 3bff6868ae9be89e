/*
 * Tells the customer in one text how prices and lines have moved. A view's collector turns its
 * part of the state into a flat list of movements, `describeMovements` picks the text from that
 * list, and `oddsChangeError` joins the two into a check. Unmoved entries may stay in the list,
 * because they are filtered out before anything is counted.
 */
import { OddsChange } from '#/store/prices/movement';
import { getRunnerInfos } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { isBettableSGP } from '../../model/entries/betEntries';
import { type ErrorCheck, getTeasersRunnerIds } from './attentionChecks';

/** How price and line of a selection or of a bet have moved. */
interface Movement {
  odds: OddsChange;
  handicap: OddsChange;
}

const { NONE, INCREASE } = OddsChange;

/**
 * For bets that have a price but no line here. A bet without odds yet passes undefined, becomes
 * NONE and so counts as unmoved.
 */
const ofOdds = (odds: OddsChange = NONE): Movement => ({ odds, handicap: NONE });

function ofRunners(state: RootState, ids: readonly string[]): Movement[] {
  const infos = getRunnerInfos(state);
  return ids.flatMap((id) => {
    const { oddsChange = NONE, handicapChange = NONE } = infos[id] ?? {};
    // An id without a runner record adds no entry; the empty object above only keeps the
    // destructuring from throwing.
    return infos[id] ? [{ odds: oddsChange, handicap: handicapChange }] : [];
  });
}

const sgpOddsMovement = ({ betslip }: RootState) =>
  Object.values(betslip.sameGameParlay)
    .filter(isBettableSGP)
    .map(({ betWithOdds }) => ofOdds(betWithOdds?.oddsChange));
const straightOddsMovement = (state: RootState) => ofRunners(state, Object.keys(state.betslip.selections));
const sgpMultipleOddsMovement = ({ betslip }: RootState) => ofOdds(betslip.sameGameMultiples.betWithOdds?.oddsChange);

/** A parlay moves with its legs: its own price says nothing new. */
const mainOddsMovement = (state: RootState) => [
  ...sgpOddsMovement(state),
  ...straightOddsMovement(state),
  sgpMultipleOddsMovement(state),
];
const roundRobinMovement = ({ betslip }: RootState) =>
  Object.values(betslip.roundRobin.bets).map(({ oddsChange }) => ofOdds(oddsChange));
/** A teaser has a price of its own: only the lines of its legs count. */
const teasersOddsMovement = (state: RootState) =>
  ofRunners(state, getTeasersRunnerIds(state.betslip)).map(({ handicap }) => ({ odds: NONE, handicap }));

/** Which way is told only when one thing has moved. */
function describeMovements(movements: readonly Movement[]): string | undefined {
  const copy = QVLocalisedString('betslipErrorText');
  const [odds, ...moreOdds] = movements.filter((movement) => movement.odds !== NONE);
  const [line, ...moreLines] = movements.filter((movement) => movement.handicap !== NONE);
  if (odds && line) {
    // The filters keep the same objects, so `===` asks whether both changes belong to one
    // selection. One leg with new odds and a new line gives the single text; odds on one leg and a
    // line on another give the multiple text.
    const isSingle = odds === line && moreOdds.length + moreLines.length === 0;
    return isSingle ? copy.handicapAndOdds.single : copy.handicapAndOdds.multiple;
  }
  if (moreOdds.length > 0) return copy.odds.multiple;
  if (moreLines.length > 0) return copy.handicap.multiple;
  // Exactly one price has moved here and NONE is filtered out, so whatever is not INCREASE reads
  // as a decrease.
  if (odds) return odds.odds === INCREASE ? copy.odds.increase : copy.odds.decrease;
  if (line) return line.handicap === INCREASE ? copy.handicap.increase : copy.handicap.decrease;
  return undefined;
}

const oddsChangeError =
  (getMovements: (state: RootState) => readonly Movement[]): ErrorCheck =>
  (state) =>
    describeMovements(getMovements(state));

export const oddsChangeMainBetslip = oddsChangeError(mainOddsMovement);
export const oddsChangeRoundRobin = oddsChangeError(roundRobinMovement);
export const oddsChangeTeasers = oddsChangeError(teasersOddsMovement);
