import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

export const ODDS_CHANGE_INFO_BAR_HEIGHT = 44;

/** Tells the customer that prices or lines have moved. */
export const OddsChangeInfoBar = ({ copy }: { copy: string }) => (
  <Row
    minHeight={ODDS_CHANGE_INFO_BAR_HEIGHT}
    alignChildren="center"
    contentPosition="center"
    paddingX="screenEdge"
    paddingY="smaller"
    backgroundColor="contentSubtle"
    borderBottomWidth={1}
    borderColor="internal"
    accessibilityRole="alert"
  >
    <Text shrink textAlign="center">
      {copy}
    </Text>
  </Row>
);
