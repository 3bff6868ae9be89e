/*
 * Fills a PillButton with the title of the applied reward and an "applied" mark with a tick, and
 * sets the swap copy as its action word. The button's own props, such as the label and the press
 * handler, go through untouched.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { PillButton, type PillButtonProps } from './PillButton';
import { SingleRewardTitle } from './SingleRewardTitle';

interface RewardAppliedCTAProps extends PillButtonProps {
  rewardLabel: string;
  rewardValue?: string;
  /**
   * Shown in brackets after the label, so "2" gives " (2)"; undefined or an empty string leaves
   * the brackets out.
   */
  tokensInUse?: string;
}

/** The reward that a bet has, and the way to its others. */
export const RewardAppliedCTA = ({ rewardLabel, rewardValue, tokensInUse, ...button }: RewardAppliedCTAProps) => (
  <PillButton {...button} action={LocalisedString('betslipRewards.swapLabel')}>
    <SingleRewardTitle title={rewardLabel} value={rewardValue} tokensInUse={tokensInUse} />
    <Row alignChildren="center" gap="smallest">
      <Text fontSize="smallcopy" fontVariation="bold" color="success">
        {LocalisedString('betslipRewards.appliedLabel')}
      </Text>
      <Icon name="tick" size={14} fill="success" />
    </Row>
  </PillButton>
);
