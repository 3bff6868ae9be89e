/*
 * Shows a banner with the number of rewards and, on a press, a sheet that lists them. The sorted
 * rewards feed the pills, and the chosen pill narrows the same rewards for the sheet. Whether the
 * sheet is open and which kind was chosen is state of this component.
 */
import { useState } from 'react';
import { ModuleNames } from '#/analytics';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { RewardsSheet } from '../../sheet/RewardsSheet';
import { useSortedRewards } from '../../sheet/useSortedRewards';
import { useShowcaseData } from '../../showcase/useShowcaseData';
import { buildPills, PILL_TYPE_ALL } from './buildPills';
import { RewardPills } from './RewardPills';

/** How many rewards the customer holds; a press shows them. */
export function YourRewards() {
  const rewards = useSortedRewards();
  // The number in the banner comes from here, while the sorted rewards decide whether there is a
  // banner at all.
  const { tokensCount } = useShowcaseData();
  const [isOpen, setIsOpen] = useState(false);
  const [chosenKind, setChosenKind] = useState<string>(PILL_TYPE_ALL);
  // Has to stay below the hooks, since React needs them to run in the same order on each render.
  if (rewards.length === 0) return null;

  // The first pill stands for all rewards, so the filter row needs more than two pills. Bonus bets
  // alone give two, ALL and BONUS_BET, and no row; with a profit boost there are three. The kind
  // below is worked out anew on each render and the choice itself is kept, so it applies again if
  // that kind comes back.
  const pills = buildPills(rewards);
  // The last reward of a kind may have been used up.
  const kind = pills.some(({ id }) => id === chosenKind) ? chosenKind : PILL_TYPE_ALL;
  return (
    <Column padding="screenEdge" paddingBottom={0}>
      <Touchable
        direction="row"
        alignChildren="center"
        gap="small"
        padding="base"
        borderWidth={1}
        borderRadius="default"
        borderColor="rewardsIconBorder"
        backgroundColor="generosityLight"
        accessibilityRole="button"
        onInteraction={() => setIsOpen(true)}
      >
        <Column fill>
          <Text fontSize="subheading" fontVariation="bold">
            {QVLocalisedString('generosity.promotionsHub.rewardsBanner.titleLineOne')}
          </Text>
          <Text fontSize="smallcopy">
            {QVLocalisedString('generosity.promotionsHub.rewardsBanner.accessibility.rewardsCount', {
              count: tokensCount,
            })}
          </Text>
        </Column>
        <Icon name="arrowRight" size={14} fill="link" />
      </Touchable>
      <RewardsSheet
        isVisible={isOpen}
        combinedRewardsAndXSellWallets={kind === PILL_TYPE_ALL ? rewards : rewards.filter(({ type }) => type === kind)}
        filters={pills.length > 2 && <RewardPills pills={pills} selectedId={kind} onSelect={setChosenKind} />}
        module={ModuleNames.REWARDS_HUB}
        onClose={() => setIsOpen(false)}
      />
    </Column>
  );
}
