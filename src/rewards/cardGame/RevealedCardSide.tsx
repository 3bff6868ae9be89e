import { StyleSheet } from 'react-native';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Text } from '#/design-system/sportsbook/text/Text';
import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';
import type { WildcardGameState } from '#/services/promotions/promotionDocuments';
import { readReward } from '#/services/promotions/readRewards';
import { getRewardsCardTitleForReward } from '../model/rewardTitles';
import { generosityIconMap, giftIcon } from '../model/rewardVocabulary';
import { CARD_BORDER_RADIUS } from './cardSizes';

const REWARD_ICON_CONTAINER_SIZE = 28;

export type GivenReward = NonNullable<WildcardGameState['rewardsGiven']>[number];

/** What the customer has won shows, also where this version of the app doesn't know its kind. */
const findKnownReward = (reward: GivenReward) => readReward({ id: 0, ...reward });

/** "$5 Bonus Bet" */
export function getRewardName(reward: GivenReward): string {
  const known = findKnownReward(reward);
  if (!known) return reward.description ?? '';
  const { title, subtitle } = getRewardsCardTitleForReward(known);
  return `${title} ${subtitle}`.trim();
}

interface RevealedCardSideProps {
  reward: GivenReward;
  cornerPatternUrl?: string;
}

export const RevealedCardSide = ({ reward, cornerPatternUrl }: RevealedCardSideProps) => (
  <LinearGradient
    fill
    colors="rewardCard"
    start={{ x: 0, y: 1 }}
    end={{ x: 1, y: 0 }}
    borderRadius={CARD_BORDER_RADIUS}
    borderWidth={1}
    borderColor="generosityCore"
    overflow="hidden"
    padding="smallest"
    contentPosition="end"
  >
    <Image src={cornerPatternUrl} style={styles.corner} aria-hidden />
    <Column backgroundColor="content" borderRadius={4} padding="smallest" alignChildren="center" gap="smallest">
      <Circle size={REWARD_ICON_CONTAINER_SIZE} backgroundColor="generosityCore">
        <TalvoraIcon iconName={(findKnownReward(reward) ? generosityIconMap[reward.type] : giftIcon).iconName} />
      </Circle>
      <Text fontSize={10} fontVariation="bold" textAlign="center" numberOfLines={2}>
        {getRewardName(reward)}
      </Text>
    </Column>
  </LinearGradient>
);

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 0, right: 0, width: 32, height: 32 } });
