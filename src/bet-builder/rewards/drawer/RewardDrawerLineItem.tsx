import { RewardMetaDataText } from '#/betslip/rewards/pills/RewardMetaDataText';
import { RadioButton } from '#/design-system/shared/selection/RadioButton';
import { Tag } from '#/design-system/shared/tags/Tag';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getExpiryStyling } from '#/rewards/model/getExpiryStyling';
import { getRewardExpiryString } from '#/rewards/model/getRewardExpiryString';
import { dollarFormatter } from '#/store/maths/money';
import {
  getOBPRewardDisplayValue,
  isOBPRewardDisabled,
  type ObpBetReward,
  RewardStatus,
} from '../../model/builderRewards';
import { describeRewardUse, getBonusBetRemainingAmount } from './describeRewardUse';

interface RewardDrawerLineItemProps {
  reward: ObpBetReward;
  isSelected: boolean;
  /** In dollars, as tried in the drawer. */
  wager: number | undefined;
  onPress: () => void;
}

function RemainingAmount({ amount }: { amount: number }) {
  return (
    <Row alignChildren="center" gap="smallest">
      <Icon name="arrowAscendingRight" size={11} fill="copy" />
      <Text fontSize="smallcopy">
        {`${QVLocalisedString('generosity.betslip.remaining')} `}
        <Text fontVariation="bold">{dollarFormatter(amount)}</Text>
      </Text>
    </Row>
  );
}

/** One reward of the drawer: what it is worth, what would be left of it, and who has it already. */
export function RewardDrawerLineItem({ reward, isSelected, wager, onPress }: RewardDrawerLineItemProps) {
  const { id, type, label, expirationDate, numberOfTokens } = reward;
  const isDisabled = isOBPRewardDisabled(reward);
  const title = QVLocalisedString(`generosity.${type}.betslip.drawer.rowTitle`);
  const value = getOBPRewardDisplayValue({ ...reward, status: RewardStatus.AVAILABLE });
  const remaining = isSelected ? getBonusBetRemainingAmount(reward, wager) : 0;
  const use = describeRewardUse(reward, isSelected);
  const count =
    numberOfTokens > 1 ? QVLocalisedString('generosity.betslip.availableCount', { amount: numberOfTokens }) : undefined;
  return (
    <RadioButton
      bordered
      id={id}
      label={[`${title} ${value}`, count, label, use].filter(Boolean).join(', ')}
      isChecked={isSelected}
      disabled={isDisabled}
      onInteraction={onPress}
      testID="betslip-reward-options-item-button"
      render={
        <Row fill alignChildren="center" gap="siblingSpace" paddingY="smallest" opacity={isDisabled ? 0.5 : 1}>
          <Column fill gap="smallest">
            <Row alignChildren="center" gap="smaller" flexWrap="wrap">
              <Text>
                {`${title} `}
                <Text fontVariation="bold" textDecorationLine={remaining > 0 ? 'line-through' : 'none'}>
                  {value}
                </Text>
              </Text>
              {remaining > 0 && <RemainingAmount amount={remaining} />}
              {count ? (
                <Text fontSize="tinycopy" fontVariation="condensed">
                  {count}
                </Text>
              ) : null}
            </Row>
            <RewardMetaDataText
              description={label}
              expiry={expirationDate && getRewardExpiryString(expirationDate)}
              expiryColor={getExpiryStyling(expirationDate).color}
            />
          </Column>
          {use ? <Tag title={use} backgroundColour="boostBuilderInfoPanelBackground" align="center" /> : null}
        </Row>
      }
    />
  );
}
