/*
 * Shows one reward as a bordered radio button with its name, the leg it is for, its description
 * and its expiry. Name, leg and description are worked out once and used twice, for the visible
 * column and for the button's label.
 */
import { RadioButton } from '#/design-system/shared/selection/RadioButton';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { getRewardExpiryString } from '#/rewards/model/getRewardExpiryString';
import { getSelectionNames } from '../../model/selectors/selectionNames';
import { getRewardDetails } from '../getRewardDetails';
import { RewardMetaDataText } from '../pills/RewardMetaDataText';
import type { RewardChoice } from './rewardChoices';

interface RewardChoiceRowProps {
  choice: RewardChoice;
  wager: number | undefined;
  onChoose: () => void;
}

/** One reward of the drawer; a press puts it on the bet at once. */
export function RewardChoiceRow({ choice, wager, onChoose }: RewardChoiceRowProps) {
  const { reward, leg, isChosen } = choice;
  // Without a leg this is an empty string, which drops out of both the label and the column.
  const legName = useStateSelector((state) => (leg ? getSelectionNames([leg], state) : ''));
  // Only the chosen reward is described with the wager; the others get undefined.
  const { title, value } = getRewardDetails(reward, isChosen ? wager : undefined);
  // A missing value leaves no stray space: "$10" and "Bonus Bet" give "$10 Bonus Bet", the title
  // alone just "Bonus Bet".
  const name = [value, title].filter(Boolean).join(' ');
  // A reward that is disabled for another reason, with no tokens in use, keeps its own
  // description.
  const isInUse = reward.isDisabled && reward.numberOfTokensInUse > 0;
  const description = isInUse ? QVLocalisedString('generosity.betslip.inUseTag') : reward.description;
  return (
    <RadioButton
      bordered
      id={choice.key}
      label={[name, legName, description].filter(Boolean).join(', ')}
      isChecked={isChosen}
      disabled={reward.isDisabled}
      onInteraction={onChoose}
      render={
        <Column fill paddingY="smallest" opacity={reward.isDisabled ? 0.5 : 1}>
          <Text fontVariation="bold">{name}</Text>
          {legName ? <Text fontSize="smallcopy">{legName}</Text> : null}
          <RewardMetaDataText
            description={description}
            expiry={reward.expiry && getRewardExpiryString(reward.expiry)}
          />
        </Column>
      }
    />
  );
}
