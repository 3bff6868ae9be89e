/*
 * Draws one reward as a card with a gradient edge, with header, conditions and footer from top to
 * bottom. The expiry is worked out once here and handed down: the header shows it, while the
 * footer only learns whether it has passed. The card keeps no state of its own, and presses go up
 * through the three callbacks. The list of conditions is cut here, so RewardConditions draws
 * whatever it is given.
 */
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { Reward } from '../model/rewardKinds';
import { isQvProReward } from '../model/rewardOrder';
import { RewardCardFooter } from './RewardCardFooter';
import { RewardCardHeader } from './RewardCardHeader';
import { RewardConditions } from './RewardConditions';
import { useRewardCardExpiry } from './useRewardCardExpiry';

export const REWARD_CARD_WIDTH = 280;
/**
 * Used as a least height, so a card with long content can grow taller while its width stays fixed.
 */
const HEIGHT = 336;
/**
 * With 6 conditions all are drawn and no link follows; with 7, the first six are drawn and the
 * link to the rest appears below them.
 */
const MOST_CONDITIONS = 6;

interface RewardCardProps {
  reward: Reward;
  /** Where it stands, for analytics. */
  module: string;
  /** The customer follows the card's call to action. */
  onLeave(): void;
  onShowInformation(): void;
  onShowConditions(): void;
}

/** A reward of the customer's: its worth, its conditions and the way to use it. */
export function RewardCard({ reward, module, onLeave, onShowInformation, onShowConditions }: RewardCardProps) {
  const { gradientCoordinates } = useStyleTheme();
  // Can be undefined, which the footer's comparison with true turns into "not expired".
  const expiry = useRewardCardExpiry(reward.expiry);
  // A reward without restrictions is handled as an empty list, so neither rows nor the link are
  // drawn.
  const { readableRestrictions = [] } = reward;
  const isForMembers = isQvProReward(reward);
  return (
    <LinearGradient
      width={REWARD_CARD_WIDTH}
      minHeight={HEIGHT}
      colors={isForMembers ? 'rewardCardQvPro' : 'rewardCard'}
      start={gradientCoordinates.leftTop}
      end={gradientCoordinates.rightBottom}
      borderWidth={1}
      borderColor="rewardsIconBorder"
      borderRadius={8}
      paddingTop="base"
    >
      <Column fill backgroundColor="content" borderRadius={8} padding="base" gap="siblingSpace">
        <RewardCardHeader reward={reward} expiry={expiry} />
        <Column fill gap="siblingSpace" paddingY="smaller">
          <RewardConditions restrictions={readableRestrictions.slice(0, MOST_CONDITIONS)} />
          {readableRestrictions.length > MOST_CONDITIONS && (
            <Row>
              <Touchable
                minHeight={44}
                contentPosition="center"
                accessibilityRole="button"
                onInteraction={onShowConditions}
              >
                <Text color="link" fontSize="smallcopy">
                  {QVLocalisedString('generosity.rewardCard.detailModal.title')}
                </Text>
              </Touchable>
            </Row>
          )}
        </Column>
        <RewardCardFooter
          reward={reward}
          module={module}
          isExpired={expiry?.isExpired === true}
          onLeave={onLeave}
          onShowInformation={onShowInformation}
        />
      </Column>
    </LinearGradient>
  );
}
