/*
 * Translates a reward of the bet into the props of a radio button, and works out which extras
 * apply to it. Usually the radio button is the whole row. For a chosen reward with a stored leg,
 * in a bet that can open the leg selector, a second touchable stands beside it and opens that
 * selector.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { RewardItem } from '#/rewards/model/betRewardSelectors';
import { isBonusBetReward } from '#/rewards/model/rewardKinds';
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
  const { id, value, isSelected, isDisabled, numberOfTokens, numberOfTokensInUse, selectedRunnerId } = reward;
  // Set only when the reward is selected, the selector can be opened and a runner is stored. It
  // decides both whether the use is left out of the radio button and whether the touchable is
  // shown.
  const legId = isSelected && onOpenEarlyWinSelector ? selectedRunnerId : undefined;
  // The tokens in use include the one on this bet, so that one is taken off: 2 in use with the
  // reward selected here means 1 elsewhere, and 2 when it isn't selected.
  const use = describeTokensInUse({
    isSelected,
    numberOfTokens,
    usedElsewhere: numberOfTokensInUse - (isSelected ? 1 : 0),
  });
  const radio = (
    <RewardRadioButtonGroup
      id={String(id)}
      title={getRewardDetails(reward).rowTitle}
      value={getRewardDetailsProperties(reward).value}
      remaining={isBonusBetReward(reward) && isSelected ? getBonusBetRemainingValue(value, wager) : undefined}
      numberOfTokens={numberOfTokens}
      description={reward.description}
      expiry={reward.expiry}
      // The leg says it, too, and needs the room.
      use={legId ? undefined : use}
      isSelected={isSelected}
      isDisabled={isDisabled}
      onRadioButtonInteraction={onChoose}
    />
  );
  // legId already implies the handler, but TypeScript can't tell, so the second test narrows its
  // type for the touchable below.
  if (!legId || !onOpenEarlyWinSelector) return radio;
  return (
    <Row alignChildren="center" paddingRight="screenEdge">
      <Column fill>{radio}</Column>
      <EarlyWinTokenSelectedLegTouchable selectedRunnerId={legId} onInteraction={onOpenEarlyWinSelector} />
    </Row>
  );
}
