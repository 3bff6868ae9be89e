/*
 * Shows a small panel that encourages the customer to add a leg, with the percentage that the next
 * one would bring. The figure comes straight from a selector made for this bet key, so the panel
 * comes and goes as the bet changes.
 */
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { selectNextLegBoostBuilderGenerosityIncreaseFromBetKey } from '#/rewards/model/betRewardSelectors';
import { boostBuilderIcon } from '#/rewards/model/rewardVocabulary';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';

/** Tells how much more a bet with a boost builder would win with another leg; nothing when it wouldn't. */
export function BoostBuilderUpSellPanel({ betKey }: { betKey: BetKey }) {
  const percentage = useStateSelector(selectNextLegBoostBuilderGenerosityIncreaseFromBetKey(betKey));
  // Undefined and 0 both hide the panel, so the copy never has to speak of an increase of 0.
  if (!percentage) return null;
  // The sentence is split into two pieces of copy so that only the one with the percentage is
  // bold. The second Text is nested in the first to make both flow and wrap as one text.
  return (
    <Row
      alignChildren="center"
      gap="siblingSpace"
      paddingX="small"
      paddingY="siblingSpace"
      borderWidth={1}
      borderRadius="default"
      borderColor="boostBuilderInfoPanelBorder"
      backgroundColor="boostBuilderInfoPanelBackground"
    >
      <RewardIcon iconName={boostBuilderIcon.iconName} color="contentDefault" />
      <Text fill fontSize="smallcopy" color="boostBuilderInfoPanelText">
        {QVLocalisedString('generosity.BOOST_BUILDER.betslip.panel.copyPart1')}
        <Text fontVariation="bold" color="boostBuilderInfoPanelText">
          {QVLocalisedString('generosity.BOOST_BUILDER.betslip.panel.copyPart2', { percentage })}
        </Text>
      </Text>
    </Row>
  );
}
