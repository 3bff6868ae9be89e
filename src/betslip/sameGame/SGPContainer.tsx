/*
 * Chooses between two views of a same game parlay: the full bet cell once the store has a bet for
 * the key, or else the legs with a warning that they can't be combined.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { BetKey, BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { BetSlipRunnerDetails } from '../betCell/BetSlipRunnerDetails';
import { getBetFromBetKey } from '../model/selectors/betLookup';
import { WarningBox } from '../notices/WarningBox';
import { CombinedBetCell } from '../screen/combinedBets/CombinedBetCell';
import { useLogModuleViewed } from '../screen/combinedBets/useLogModuleViewed';

/**
 * Narrows BetKey to the same game kind, which makes eventId available below.
 */
type SameGameKey = Extract<BetKey, { id: typeof BetStateId.SAME_GAME }>;

/** The same game parlay of the betslip. Selections that exclude each other have neither price nor wager. */
export function SGPContainer({ betKey }: { betKey: SameGameKey }) {
  // All the hooks stand before the early return, so their order stays the same when the bet gains
  // or loses its price.
  useLogModuleViewed('sgp');
  const isPriced = useStateSelector((state) => getBetFromBetKey(betKey)(state) !== undefined);
  // An event without an entry counts as 0 conflicts.
  const conflictCount = useStateSelector(
    ({ betslip }) => betslip.sameGameParlay[betKey.eventId]?.runnerConflicts.length ?? 0,
  );
  if (isPriced) return <CombinedBetCell betKey={betKey} variant="sgp_with_leg_count" />;
  return (
    <Column>
      <Column paddingX="screenEdge" paddingY="siblingSpace">
        <BetSlipRunnerDetails betKey={betKey} variant="sgp_conflict" legCount={conflictCount} />
      </Column>
      <WarningBox text={QVLocalisedString('betslipErrorText.cannotBeCombined')} />
    </Column>
  );
}
