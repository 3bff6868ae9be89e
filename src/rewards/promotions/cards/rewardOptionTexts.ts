import { asCopyKey } from '#/config/copy/QVLocalisedString';
import type { RewardOption } from '../../model/promotionRecord';
import { generosityIconMap, giftIcon } from '../../model/rewardVocabulary';

const icons: Readonly<Partial<Record<string, typeof giftIcon>>> = generosityIconMap;

export const getRewardOptionIcon = ({ type }: RewardOption) => (icons[type] ?? giftIcon).iconName;

/** "$5 Bonus Bet", "2 x 30% Profit Boosts"; empty for a kind that this version of the app has no name for. */
export function getRewardOptionTitle({ type, numberOfTokens = 1, generosity = 0, balance = 0 }: RewardOption): string {
  const key = (form: 'titleSingular' | 'titleMulti') => asCopyKey(`generosity.${type}.chooseYourRewardPromo.${form}`);
  const forms = { quantity: numberOfTokens, one: key('titleSingular'), other: key('titleMulti') };
  const title = QVLocalisedString(forms, {
    numOfRewards: numberOfTokens,
    percentage: generosity,
    value: balance,
  });
  return title === forms.one || title === forms.other ? '' : title;
}
