import { use } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useStateSelector } from '#/store/useStateSelector';
import { getMyBetsState } from '../../model/myBetsSlice';
import { hasBlockedCompetitions } from '../../model/reuseSelections';
import type { BetDetailsRow } from '../../model/rows/rowTypes';
import { ShareMyBetsButton } from '../../sharing/ShareMyBetsButton';
import { IsOtherStateContext } from '../myBetsContexts';
import { ReuseSelection } from './ReuseSelection';

/** What can be done with the selections of a bet, side by side. */
export function ReuseSelectionAndShareBet({
  betId,
  reuseSelections,
}: Pick<BetDetailsRow, 'betId' | 'reuseSelections'>) {
  const canReuse = !use(IsOtherStateContext) && reuseSelections.length > 0;
  const isSharingOn = useFeatureFlag(Flag.ZEP_ENABLE_SHARE_ACTIVE_MY_BETS);
  const bet = useStateSelector((state) => getMyBetsState(state).activeBets.bets.find((open) => open.betId === betId));
  // The list of open bets keeps those that end meanwhile.
  const canShare = isSharingOn && bet?.isShareable === true && !bet.isSettled && !hasBlockedCompetitions(bet);
  if (!canReuse && !canShare) return null;
  return (
    <Row gap="siblingSpace">
      {canReuse && <ReuseSelection reuseSelections={reuseSelections} />}
      {canShare && <ShareMyBetsButton bet={bet} />}
    </Row>
  );
}
