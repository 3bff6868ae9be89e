import { StyleSheet } from 'react-native';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Text } from '#/design-system/sportsbook/text/Text';
import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';
import type { WildcardGameState } from '#/services/promotions/promotionDocuments';
import type { Reward } from '../model/rewardKinds';
import { getRewardsCardTitleForReward } from '../model/rewardTitles';
import { generosityIconMap } from '../model/rewardVocabulary';

export type GivenReward = NonNullable<WildcardGameState['rewardsGiven']>[number];

/** "$5 Bonus Bet" */
export function getRewardName(reward: GivenReward): string {
  const { title, subtitle } = getRewardsCardTitleForReward({ id: 0, numberOfTokens: 1, ...reward } as Reward);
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
    borderRadius={8}
    borderWidth={1}
    borderColor="generosityCore"
    overflow="hidden"
    padding="smallest"
    contentPosition="end"
  >
    <Image src={cornerPatternUrl} style={styles.corner} aria-hidden />
    <Column backgroundColor="content" borderRadius={4} padding="smallest" alignChildren="center" gap="smallest">
      <TalvoraIcon iconName={generosityIconMap[reward.type].iconName} size="lg" />
      <Text fontSize={10} fontVariation="bold" textAlign="center" numberOfLines={3}>
        {getRewardName(reward)}
      </Text>
    </Column>
  </LinearGradient>
);

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 0, right: 0, width: 32, height: 32 } });
