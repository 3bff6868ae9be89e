import { type ReactNode, useState } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { selectBetRewardIds } from '#/rewards/model/betRewardSelectors';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getBetFromBetKey } from '../model/selectors/betLookup';
import { WarningBox } from '../notices/WarningBox';
import { useHasRoomForFieldOnly } from '../wager/useHasRoomForFieldOnly';
import { BoostBuilderUpSellPanel } from './BoostBuilderUpSellPanel';
import { MultipleRewards } from './MultipleRewards';
import { SingleReward } from './SingleReward';

interface RewardsProps {
  betKey: BetKey;
  /** What the bet is on, for the drawer in which its rewards are chosen; by default what the key tells of it. */
  runnerDetails?: ReactNode;
}

/** The rewards that the customer can add to the bet; nothing when none fits it. */
export function Rewards({ betKey, runnerDetails }: RewardsProps) {
  const [first, ...others] = useStateSelector(selectBetRewardIds(betKey));
  // The drawer stays until the customer has decided, also when the others have ended meanwhile.
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  const isRewardLost = useStateSelector((state) => {
    const { rewardData } = getBetFromBetKey(betKey)(state) ?? {};
    return rewardData?.isRewardLost && !rewardData.isForNobody;
  });
  const isHidden = useHasRoomForFieldOnly(betKey);
  const hasRewards = first !== undefined || isDrawerOpen;
  if (!hasRewards && !isRewardLost) return null;
  return (
    <Column gap="siblingSpace" style={isHidden && { display: 'none' }}>
      {isRewardLost && <WarningBox isRounded text={QVLocalisedString('betslipErrorText.rewardLost')} />}
      {hasRewards && (
        <Column paddingBottom="smaller">
          {first === undefined || others.length > 0 || isDrawerOpen ? (
            <MultipleRewards
              betKey={betKey}
              runnerDetails={runnerDetails}
              isDrawerOpen={isDrawerOpen}
              setIsDrawerOpen={setIsDrawerOpen}
            />
          ) : (
            <SingleReward betKey={betKey} rewardId={first} />
          )}
        </Column>
      )}
      <BoostBuilderUpSellPanel betKey={betKey} />
    </Column>
  );
}
