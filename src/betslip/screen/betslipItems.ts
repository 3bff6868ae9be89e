/*
 * Turns the betslip's state into the flat, ordered list of rows to draw. Bets on several
 * selections are gathered first, and then the list is put together: a conflict notice, those bets,
 * a header and the single bets. Nothing is stored or changed, and the state alone decides the
 * result.
 */
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import type { BetslipState } from '../model/betslipTypes';
import { isBettableSGP } from '../model/entries/betEntries';

export type BetslipItem =
  | { type: 'multiple'; key: string; betKey: BetKey; title: string; showLegs: boolean }
  | { type: 'notice'; key: string; text: string }
  | { type: 'header'; key: string; title: string }
  | { type: 'straight'; key: string; marketSelectionId: string };

const titleOf = (key: 'title' | 'sgpTitleWithLegs' | 'sgpMultiTitle') =>
  QVLocalisedString(`betSlipContainer.parlayCell.${key}`);

/** What can be bet on all selections together comes first, then each by itself. */
export function listBetslipItems(betslip: BetslipState): BetslipItem[] {
  const { selections, parlay, sameGameParlay, sameGameMultiples } = betslip;
  // The type and showLegs are left out here and added at the end, when it is known which bet came
  // first.
  const multiples: Omit<Extract<BetslipItem, { type: 'multiple' }>, 'type' | 'showLegs'>[] = [];
  if (sameGameMultiples.betWithOdds) {
    multiples.push({
      key: 'sgp-plus',
      betKey: { id: BetStateId.SAME_GAME_MULTIPLE },
      title: titleOf('sgpMultiTitle'),
    });
  }
  if (parlay.betWithOdds) {
    multiples.push({ key: 'parlay', betKey: { id: BetStateId.PARLAY }, title: titleOf('title') });
  }
  for (const entry of Object.values(sameGameParlay)) {
    // Skips same game bets that cannot be placed. The conflict check below still looks at all of
    // them, so a skipped one can bring up the notice.
    if (!isBettableSGP(entry)) continue;
    const { eventId } = entry;
    const betKey = { id: BetStateId.SAME_GAME, eventId } as const;
    multiples.push({ key: `sgp-${eventId}`, betKey, title: titleOf('sgpTitleWithLegs') });
  }
  const hasConflict = Object.values(sameGameParlay).some(({ runnerConflicts }) => runnerConflicts.length > 0);
  const straights = Object.keys(selections);
  const text = QVLocalisedString('betSlipContainer.sameGameParlay.conflict.error2');
  const title = QVLocalisedString('betSlipContainer.v2.straightsHeader');
  // With two selections and odds for a parlay alone, this gives four rows: the parlay with its
  // legs, the header and two straights. Without any combined bet the header is dropped, as there
  // is nothing to set the straights apart from. Only the first combined bet shows legs.
  return [
    ...(hasConflict ? [{ type: 'notice' as const, key: 'conflict', text }] : []),
    ...multiples.map((item, index) => ({ type: 'multiple' as const, ...item, showLegs: index === 0 })),
    ...(multiples.length > 0 ? [{ type: 'header' as const, key: 'straights', title }] : []),
    ...straights.map((id) => ({ type: 'straight' as const, key: id, marketSelectionId: id })),
  ];
}
