/*
 * Trims the event's name and time and hands them to the shared game and time view, or draws
 * nothing if both are blank and the game isn't in play.
 */
import { GameAndTime } from '#/betslip/betCell/GameAndTime';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';

interface RunnerDetailsInfoProps {
  inPlay?: boolean;
  eventName?: string;
  betSlipTime?: string;
  lastRowMargin: Space;
}

/** The event of a selection, and when it starts or that it has started. */
export function RunnerDetailsInfo({
  inPlay = false,
  eventName = '',
  betSlipTime = '',
  lastRowMargin,
}: RunnerDetailsInfoProps) {
  // Trimmed before the test below, so that spaces alone don't leave an empty column with a margin.
  const game = eventName.trim();
  const time = betSlipTime.trim();
  if (!inPlay && !game && !time) return null;
  return (
    <Column marginTop={lastRowMargin}>
      <GameAndTime isLive={inPlay} game={game} gameColor="copy" time={time} timeTestID="runner-details-event-date" />
    </Column>
  );
}
