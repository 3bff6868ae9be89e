import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import { selectSelectedBetRewardFromBetKey } from '#/rewards/model/betRewardSelectors';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';

/** Marks a wager that the customer doesn't pay, or gets back. */
export function useWagerInputRewardProperties(betKey: BetKey) {
  const type = useStateSelector((state) => selectSelectedBetRewardFromBetKey(betKey)(state)?.type);
  if (type !== 'NO_SWEAT' && type !== 'BONUS_BET') return {};
  return { icon: generosityIconMap[type].iconName, backgroundColor: 'boostBuilderInfoPanelBackground' } as const;
}
