import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

/** Above the selections of a saved bet that can't be bet on any more. */
export const UnavailableSelections = () => (
  <Row
    alignChildren="center"
    gap="siblingSpace"
    paddingX="screenEdge"
    paddingY="siblingSpace"
    borderRadius="default"
    backgroundColor="warningSubtle"
  >
    <Icon name="warningDiamond" size={15} fill="alert" />
    <Text shrink fontSize="smallcopy" color="heading">
      {QVLocalisedString('savedBetsContainer.savedBetTab.invalidSavedBetLegsMessage')}
    </Text>
  </Row>
);
