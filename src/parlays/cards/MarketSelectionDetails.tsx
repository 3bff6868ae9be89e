import { withHandicap } from '#/config/text/handicaps';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

export interface MarketSelectionDetailsProps {
  selectionName?: string;
  marketName?: string;
  handicap?: number;
  isSelectionEditable?: boolean;
  isSuspended?: boolean;
  /** Of the selection's name. */
  lines?: number;
}

/** What a leg of a ready-made bet is on: the selection over its market. */
export function MarketSelectionDetails({
  selectionName = '',
  marketName,
  handicap,
  isSelectionEditable = false,
  isSuspended = false,
  lines = 1,
}: MarketSelectionDetailsProps) {
  const name = withHandicap(selectionName, handicap);
  const suspended = QVLocalisedString('bettingOpportunity.editable.suspended');
  return (
    <Column>
      <Row alignChildren="center" gap="smaller">
        <Text
          shrink
          fontVariation="bold"
          numberOfLines={lines}
          color={isSelectionEditable ? 'link' : 'copy'}
          accessibilityLabel={`${name}.`}
        >
          {name}
        </Text>
        {isSuspended && (
          <Text
            fontSize="subtitle"
            fontVariation="condensed"
            textTransform="uppercase"
            color="contentWarning"
            accessibilityLabel={`${suspended}.`}
          >
            {suspended}
          </Text>
        )}
      </Row>
      <Text
        fontSize="subtitle"
        fontVariation="condensed"
        textTransform="uppercase"
        numberOfLines={1}
        color={isSelectionEditable ? 'link' : 'subCopy'}
      >
        {marketName}
      </Text>
    </Column>
  );
}
