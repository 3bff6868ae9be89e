import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { InformationButton } from '#/design-system/sportsbook/buttons/InformationButton';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getRewardDetails, type NamedReward } from './getRewardDetails';

/** Analytics have always known what it opens as one of the preferences' sheets. */
const details = { module: 'preferences', eventLabel: 'odds_format', eventCategory: 'preferences' };

/** Leads to how a kind of reward works. */
function RewardsInfoIcon({ heading, onInteraction }: { heading: string; onInteraction: () => void }) {
  const { analytics } = useDependencies();
  function open() {
    onInteraction();
    analytics.log(EventNames.INFO_ICON_CLICKED, { ...details, eventAction: 'info_icon_clicked' });
    analytics.log(EventNames.PREFERENCES_MODAL_VIEWED, { ...details, eventAction: 'preferences_modal_viewed' });
  }
  const label = `${QVLocalisedString('accessibility.information')}, ${heading}`;
  return <InformationButton accessibilityLabel={label} onInteraction={open} />;
}

interface RewardButtonGroupHeadingProps {
  /** One of the rewards below: they share their kind. */
  reward: NamedReward;
  onInfoIconInteraction: () => void;
}

/** Names the kind of the rewards below, and leads to how it works. */
export function RewardButtonGroupHeading({ reward, onInfoIconInteraction }: RewardButtonGroupHeadingProps) {
  const { heading, rewardIcon, remoteIconUrl } = getRewardDetails(reward);
  return (
    <Row alignChildren="center" gap="siblingSpace" minHeight={44}>
      <RewardIcon iconName={rewardIcon} remoteIconUrl={remoteIconUrl} color="contentDefault" />
      <Text fill fontSize="title" fontVariation="bold" accessibilityRole="header">
        {heading}
      </Text>
      <RewardsInfoIcon heading={heading} onInteraction={onInfoIconInteraction} />
    </Row>
  );
}
