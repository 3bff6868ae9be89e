/*
 * Draws the row that shows the customer's bonus funds beside a switch. It holds no state of its
 * own: the position comes from isSwitchOn and a change goes out through onToggleSwitch, so the
 * parent has to hand the new value back.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Switch } from '#/design-system/sportsbook/inputs/Switch';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { RewardMetaDataText } from '../pills/RewardMetaDataText';
import { SingleRewardTitle } from '../pills/SingleRewardTitle';

interface BonusFundsToggleProps {
  /** The customer's bonus funds, with their currency. */
  value: string;
  isSwitchOn: boolean;
  onToggleSwitch: (isOn: boolean) => void;
  /**
   * Dims the whole row to half and disables the switch; left out, it counts as false.
   */
  isDisabled?: boolean;
  /**
   * Must be passed, even as undefined. BonusFundsSwitch passes undefined when the switch is
   * enabled, there is no notice and a bonus bet is applied.
   */
  description: string | undefined;
}

const DISC = 36;

/** Whether bets are paid from bonus funds. */
export function BonusFundsToggle(props: BonusFundsToggleProps) {
  const { value, isSwitchOn, onToggleSwitch, isDisabled = false, description } = props;
  const title = LocalisedString('betslipRewards.bonusFunds.title');
  return (
    <Row minHeight={44} alignChildren="center" gap="siblingSpace" opacity={isDisabled ? 0.5 : 1}>
      <Circle size={DISC} testID="reward-icon-container" backgroundColor="bonusFundsDisc">
        <RewardIcon iconName="GenerosityBonusFunds" color="contentOnLight" />
      </Circle>
      <Column fill>
        <SingleRewardTitle value={value} title={title} />
        <RewardMetaDataText description={description} />
      </Column>
      <Switch
        checked={isSwitchOn}
        onValueChange={onToggleSwitch}
        look="reward"
        disabled={isDisabled}
        accessibilityLabel={`${value} ${title}`}
        testID="Bonus Funds-toggle"
      />
    </Row>
  );
}
