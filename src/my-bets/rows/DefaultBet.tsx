import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { BetDefaultRow } from '../model/rows/rowTypes';
import { BetCell } from './BetCell';

/** A bet of a kind that came after this version of the app. */
export const DefaultBet = ({ row: { placedDate, isGain } }: { row: BetDefaultRow }) => (
  <BetCell isBelowBanner={isGain} padding="screenEdge" gap="siblingSpace">
    <Text fontSize="subheading" fontVariation="bold" color="copy">
      {QVLocalisedString('myBets.defaultBet.betTitle')}
    </Text>
    <Text fontSize="smallcopy" color="subCopy">
      {QVLocalisedString('myBets.defaultBet.placed', { placedDate })}
    </Text>
    <Row
      alignChildren="center"
      gap="siblingSpace"
      padding="siblingSpace"
      borderWidth={1}
      borderRadius="default"
      borderColor="information"
      backgroundColor="informationBackground"
    >
      <Icon name="information" size={17} fill="information" />
      <Text shrink color="copy" fontSize="smallcopy" lineHeight={16}>
        {QVLocalisedString('myBets.defaultBet.updateMessage')}
      </Text>
    </Row>
  </BetCell>
);
