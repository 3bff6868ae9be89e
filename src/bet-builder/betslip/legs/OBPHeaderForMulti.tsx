/*
 * Heads the legs of one game with its name and, where given, a price, and puts the selection count
 * and the time below. The details of the game may be missing: name and time are then undefined and
 * the game counts as not live, while the selection count still shows.
 */
import type { ReactNode } from 'react';
import { GameAndTime } from '#/betslip/betCell/GameAndTime';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SGPTag } from '#/markets/rows/footers/SGPTag';
import { useGetEventDetails } from '../useGetEventDetails';

interface OBPHeaderForMultiProps {
  eventId: string;
  selectionCount: number;
  /** The price, if the bet can be had by itself. */
  children?: ReactNode;
}

/**
 * The count is passed twice: as quantity to choose between the two texts, and as a value for the
 * chosen text.
 */
const countSelections = (count: number) =>
  QVLocalisedString(
    { quantity: count, one: 'obp.betslip.selectionCount.one', other: 'obp.betslip.selectionCount.other' },
    { count },
  );

/** Above the legs of a same game parlay: their game, which they needn't repeat. */
export function OBPHeaderForMulti({ eventId, selectionCount, children }: OBPHeaderForMultiProps) {
  // The hook takes a list of ids and returns details keyed by id, so one game is asked for as a
  // list of one.
  const { [eventId]: game } = useGetEventDetails([eventId]);
  return (
    <Column fill paddingY="siblingSpace" gap="smaller">
      <Row alignChildren="center" gap="siblingSpace">
        <SGPTag isBet />
        <Text fill fontSize="subheading" fontVariation="bold" accessibilityRole="header">
          {game?.eventName}
        </Text>
        {children}
      </Row>
      <GameAndTime
        isLive={game?.isLive ?? false}
        game={countSelections(selectionCount)}
        gameColor="subCopy"
        gameCase="uppercase"
        time={game?.formattedEventTime}
      />
    </Column>
  );
}
