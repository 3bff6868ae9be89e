import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

/** Above the selections of a saved bet that can't be bet on any more. */
export const SavedBetsInvalidSavedSelections = () => (
  <Row
    alignChildren="center"
    gap="siblingSpace"
    marginX="screenEdge"
    marginY="smaller"
    padding="siblingSpace"
    borderRadius="default"
    backgroundColor="warningSubtle"
  >
    <Icon name="warningDiamond" size={15} fill="alert" />
    <Text shrink color="heading" fontSize="smallcopy">
      {QVLocalisedString('savedBetsContainer.savedBetTab.invalidSavedBetLegsMessage')}
    </Text>
  </Row>
);
