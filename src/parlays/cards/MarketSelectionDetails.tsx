import { withHandicap } from '#/config/text/handicaps';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerInfos, isRunnerSuspended } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';

interface LegIds {
  marketId: string;
  selectionId: number;
}

export interface MarketSelectionDetailsProps extends LegIds {
  selectionName?: string;
  marketName?: string;
  handicap?: number;
  /** Without it the name tells. */
  isOverUnder?: boolean;
  isSelectionEditable?: boolean;
  /** Of the selection's name. */
  lines?: number;
}

export const useIsLegSuspended = (leg: LegIds) =>
  useStateSelector((state) => isRunnerSuspended(getRunnerInfos(state), { marketSelectionId: getRunnerId(leg) }));

/** What a leg of a ready-made bet is on: the selection over its market, and whether it can be bet on right now. */
export function MarketSelectionDetails({
  selectionName = '',
  marketName,
  handicap,
  isOverUnder,
  isSelectionEditable = false,
  lines = 1,
  ...leg
}: MarketSelectionDetailsProps) {
  const isSuspended = useIsLegSuspended(leg);
  const name = withHandicap(selectionName, handicap, isOverUnder);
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

/** The same of a leg that the customer may swap. */
export const LegDetails = ({ leg }: { leg: MarketSelectionDetailsProps }) => (
  <Column paddingBottom="smaller">
    <MarketSelectionDetails {...leg} />
  </Column>
);
