import type { ReactNode } from 'react';
import { RadioCard } from '#/content-components/tiles/RadioCard';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import type { RewardType } from '../../model/rewardKinds';
import { bonusBetIcon, generosityIconMap, profitBoostIcon } from '../../model/rewardVocabulary';

interface RewardChoice {
  optionId: string;
  type: RewardType;
  heading: string;
  description: string;
  expiry?: string;
}

const icons: Readonly<Partial<Record<string, typeof bonusBetIcon>>> = {
  ...generosityIconMap,
  // On a card both boosts are one thing: more profit.
  LIVE_PROFIT_BOOST: profitBoostIcon,
  SWEEPSTAKE: bonusBetIcon,
  ADAPTIVE: bonusBetIcon,
};

/** A kind that isn't known is most likely money to bet with. */
const resolveRewardIcon = (type: RewardType) => (icons[type] ?? bonusBetIcon).iconName;

interface ChooseYourRewardBodyProps {
  /** Scrolls away with the choices. */
  header: ReactNode;
  rewardChoices: readonly RewardChoice[];
  selectedChooseYourRewardId: string | undefined;
  handleSelectingChooseYourReward(optionId: string): void;
  disabled: boolean;
}

export const ChooseYourRewardBody = ({
  header,
  rewardChoices,
  selectedChooseYourRewardId,
  handleSelectingChooseYourReward,
  disabled,
}: ChooseYourRewardBodyProps) => (
  <ScrollView style={{ flex: 1 }}>
    {header}
    <Column paddingX="small" paddingY="siblingSpace" gap="base" accessibilityRole="radiogroup">
      {rewardChoices.map(({ optionId, type, heading, description, expiry = '' }) => (
        <RadioCard
          key={optionId}
          selected={selectedChooseYourRewardId === optionId}
          heading={heading}
          headingLines={1}
          description={description}
          expiryString={expiry}
          icon={resolveRewardIcon(type)}
          disabled={disabled}
          onInteraction={() => handleSelectingChooseYourReward(optionId)}
        />
      ))}
    </Column>
  </ScrollView>
);
