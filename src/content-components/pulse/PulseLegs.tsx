/*
 * Lists the legs of a bet in the order given, with an optional marker before each description.
 * Position alone decides how a marker is drawn, so the order of `legs` matters; a lone leg is both
 * first and last.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { PopularBetStatus, ResultIconSize } from './PopularBetStatus';
import type { PulseLeg } from './pulseTypes';

interface PulseLegsProps {
  legs: readonly PulseLeg[];
  /**
   * Part of each row's key, as in "m1-1-card", or "m1-1-card-0" with the index.
   */
  cardId: string;
  /** For bets that may hold the same runner twice. */
  useIndexForLegKey?: boolean;
  /**
   * Also limits the description to one line instead of four, so each marker stands beside a single
   * line of text.
   */
  hasMarkers: boolean;
}

/** What a card's bet is made of, a row for each leg. */
export function PulseLegs({ legs, cardId, useIndexForLegKey = false, hasMarkers }: PulseLegsProps) {
  return (
    <Column>
      {legs.map(({ marketId, selectionId, description }, index) => (
        <Row
          key={`${marketId}-${selectionId}-${cardId}${useIndexForLegKey ? `-${index}` : ''}`}
          alignChildren="center"
          gap="smaller"
        >
          {hasMarkers && (
            <PopularBetStatus
              isFirstLeg={index === 0}
              isLastLeg={index === legs.length - 1}
              iconSize={ResultIconSize.SMALL}
            />
          )}
          <Text shrink fontSize="smallcopy" lineHeight="default" numberOfLines={hasMarkers ? 1 : 4}>
            {description}
          </Text>
        </Row>
      ))}
    </Column>
  );
}
