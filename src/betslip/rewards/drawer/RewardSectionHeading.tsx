import { useState } from 'react';
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { InformationButton } from '#/design-system/sportsbook/buttons/InformationButton';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { Reward } from '#/rewards/model/rewardKinds';
import { generosityIconMap } from '#/rewards/model/rewardVocabulary';
import { RewardHelpModal } from '../RewardHelpModal';

/** Names the kind of the rewards below, and explains it. */
export function RewardSectionHeading({ reward }: { reward: Reward }) {
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  const group = reward.type === 'ADAPTIVE' ? reward.content?.group : undefined;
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
      <InformationButton
        accessibilityLabel={`${QVLocalisedString('accessibility.information')}, ${heading}`}
        onInteraction={() => setIsHelpOpen(true)}
      />
      <RewardHelpModal reward={reward} isVisible={isHelpOpen} onDismiss={() => setIsHelpOpen(false)} />
    </Row>
  );
}
