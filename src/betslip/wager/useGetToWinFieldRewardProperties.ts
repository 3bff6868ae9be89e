/*
 * Works out what the winnings of a bet show when its selected reward is a boost with odds or an
 * early win, and gives undefined for other bets. The bet comes from the store, the reward from the
 * bet, and the resulting amount decides the colours.
 */
import { getSelectedBetReward } from '#/rewards/model/selectedReward';
import { isBoostRewardWithOdds, isEarlyWinReward } from '#/rewards/model/rewardKinds';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getBetFromBetKey } from '../model/selectors/betLookup';
import { calculateBoostedToWin } from '../model/selectors/betslipTotals';

function getColors(hasValue: boolean, isDisabled: boolean) {
  // Disabled comes first, so its background is the same with or without an amount; only the text
  // colour differs.
  if (isDisabled) {
    return {
      color: hasValue ? 'oddsBoostHighlightContrast' : 'subCopy',
      backgroundColor: 'oddsBoostHighlight',
    } as const;
  }
  return { color: 'copy', backgroundColor: hasValue ? 'boostBuilderInfoPanelBackground' : 'content' } as const;
}

/** How the winnings of a bet look that a reward has a say in; nothing for any other, where the customer can write them. */
export function useGetToWinFieldRewardProperties(betKey: BetKey, isDisabled: boolean) {
  const bet = useStateSelector(getBetFromBetKey(betKey));
  const reward = getSelectedBetReward(bet);
  if (!bet || !reward) return undefined;
  const isBoost = isBoostRewardWithOdds(reward);
  if (!isBoost && !isEarlyWinReward(reward)) return undefined;
  const plain = bet.entryValue.TO_WIN?.decimal;
  // A zero becomes undefined, so it is coloured as having no amount. For a boost, the plain amount
  // goes out as the previous one.
  const value = (isBoost ? calculateBoostedToWin(bet) : plain) || undefined;
  return {
    value,
    previousValue: isBoost ? plain : undefined,
    icon: generosityIconMap[reward.type].iconName,
    ...getColors(value !== undefined, isDisabled),
  };
}
