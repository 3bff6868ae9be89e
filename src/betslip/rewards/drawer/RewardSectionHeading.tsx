/*
 * Draws the heading of a group of rewards: icon, title and a button for information. An ADAPTIVE
 * reward brings its title and remote icon in its own content, while other types find their title
 * in the copy under a key made from the type.
 */
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import type { ExplainedReward } from '../RewardHelpModal';
import { RewardInfo } from '../RewardInfo';

/** Names the kind of the rewards below, and explains it. */
export function RewardSectionHeading({ reward }: { reward: ExplainedReward }) {
  const group = reward.type === 'ADAPTIVE' ? reward.content?.group : undefined;
  // Each type other than ADAPTIVE needs its own sectionHeading copy. An ADAPTIVE reward without a
  // group gets an empty heading.
  const heading =
    reward.type === 'ADAPTIVE'
      ? (group?.title ?? '')
      : QVLocalisedString(`generosity.${reward.type}.betslip.drawer.sectionHeading`);
  return (
    <Row alignChildren="center" gap="siblingSpace" minHeight={44}>
      <RewardIcon
        iconName={generosityIconMap[reward.type].iconName}
        remoteIconUrl={group?.iconUrl}
        color="contentDefault"
      />
      <Text fill fontSize="subheading" fontVariation="bold" accessibilityRole="header">
        {heading}
      </Text>
      <RewardInfo
        reward={reward}
        accessibilityLabel={`${QVLocalisedString('accessibility.information')}, ${heading}`}
      />
    </Row>
  );
}
