import { Row } from '#/design-system/sportsbook/layout/Row';
import type { RewardItem } from '#/rewards/model/betRewardSelectors';
import { EarlyWinTokenSelectedLegTouchable } from '../earlyWin/EarlyWinTokenSelectedLegTouchable';
import { getRewardDetailsProperties } from '../getRewardDetailsProperties';
import { describeTokensInUse } from './describeTokensInUse';
import { getBonusBetRemainingValue } from './getBonusBetRemainingValue';
import { getRewardDetails } from './getRewardDetails';
import { RewardRadioButtonGroup } from './RewardRadioButtonGroup';

interface RewardRowProps {
  reward: RewardItem;
  /** Of the bet, in dollars. */
  wager: number | undefined;
  onChoose: () => void;
  /** Absent for a bet of one leg. */
  onOpenEarlyWinSelector?: () => void;
}

/** A reward that the bet can have; an early win shows the leg that it is for, too. */
export function RewardRow({ reward, wager, onChoose, onOpenEarlyWinSelector }: RewardRowProps) {
  const { id, type, isSelected, isDisabled, numberOfTokens, numberOfTokensInUse, selectedRunnerId } = reward;
  const radio = (
    <RewardRadioButtonGroup
      id={String(id)}
      title={getRewardDetails(reward).rowTitle}
      value={getRewardDetailsProperties(reward).value}
      remaining={type === 'BONUS_BET' && isSelected ? getBonusBetRemainingValue(reward.balance, wager) : 0}
      numberOfTokens={numberOfTokens}
      description={reward.description}
      expiry={reward.expiry}
      use={describeTokensInUse({
        isSelected,
        numberOfTokens,
        usedElsewhere: numberOfTokensInUse - (isSelected ? 1 : 0),
      })}
      isSelected={isSelected}
      isDisabled={isDisabled}
      onRadioButtonInteraction={onChoose}
    />
  );
  if (!isSelected || !selectedRunnerId || !onOpenEarlyWinSelector) return radio;
  return (
    <Row alignChildren="center">
      <Row fill>{radio}</Row>
      <EarlyWinTokenSelectedLegTouchable selectedRunnerId={selectedRunnerId} onInteraction={onOpenEarlyWinSelector} />
    </Row>
  );
}
