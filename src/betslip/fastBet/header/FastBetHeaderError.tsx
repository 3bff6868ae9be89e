import LocalisedString from '#/config/copy/LocalisedString';
import { Text } from '#/design-system/sportsbook/text/Text';

/** What is wrong with the selections, with an invitation to look at them. */
export const FastBetHeaderError = ({ error }: { error: string }) => (
  <Text shrink textAlign="right" fontSize="smallcopy">
    {`${error}\u00A0`}
    <Text fontSize="smallcopy" color="link">
      {LocalisedString('betslip.error.viewSelections')}
    </Text>
  </Text>
);
