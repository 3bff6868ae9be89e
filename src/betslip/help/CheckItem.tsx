import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

/** One line of a help text, after a tick. */
export const CheckItem = ({ children }: { children: string }) => (
  <Row alignChildren="start" gap="siblingSpace">
    <TalvoraIcon iconName="GeneralTickCircle" size="sm" color="systemPositiveContentAccent" />
    <Text fill lineHeight="large">
      {children}
    </Text>
  </Row>
);
