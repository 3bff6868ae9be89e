import { use } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useAddToBetslipViaMyBets } from '#/markets/selections/references/useAddToBetslip';
import type { BetDetailsRow, SelectionReference } from '../../model/rows/rowTypes';
import { ShareMyBetsButton } from '../../sharing/ShareMyBetsButton';
import { BetButton } from '../BetButton';
import { IsOtherStateContext } from '../myBetsContexts';

/** Puts what is still open of a bet on the betslip once more. */
function ReuseSelection({ reuseSelections }: { reuseSelections: readonly SelectionReference[] }) {
  const addToBetslip = useAddToBetslipViaMyBets();
  return (
    <BetButton
      icon="addCircle"
      text={QVLocalisedString(`myBets.betDetails.reuse.${reuseSelections.length === 1 ? 'one' : 'other'}`)}
      onInteraction={() => void addToBetslip(reuseSelections)}
      testID="my-bets-reuse-selections"
    />
  );
}

/** What can be done with the selections of a bet, side by side. */
export function ReuseSelectionAndShareBet({ row }: { row: BetDetailsRow }) {
  const { betId, isSettled, reuseSelections, shareableBet } = row;
  const isOtherState = use(IsOtherStateContext);
  const canReuse = !isOtherState && reuseSelections.length > 0;
  const isSharingOn = useFeatureFlag(Flag.ZEP_ENABLE_SHARE_ACTIVE_MY_BETS);
  const canShare = isSharingOn && !isOtherState && !isSettled && shareableBet !== undefined;
  if (!canReuse && !canShare) return null;
  return (
    <Row gap="siblingSpace" paddingX="screenEdge">
      {canReuse && <ReuseSelection reuseSelections={reuseSelections} />}
      {canShare && <ShareMyBetsButton key={betId} bet={shareableBet} />}
    </Row>
  );
}
