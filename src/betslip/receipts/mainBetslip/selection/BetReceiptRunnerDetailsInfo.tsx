import { Column } from '#/design-system/sportsbook/layout/Column';
import { GameAndTime } from '../../../betCell/GameAndTime';

interface BetReceiptRunnerDetailsInfoProps {
  inPlay?: boolean;
  eventName: string;
  betSlipTime: string;
}

/** The game, and when it starts or that it has started. */
export function BetReceiptRunnerDetailsInfo({
  inPlay = false,
  eventName,
  betSlipTime,
}: BetReceiptRunnerDetailsInfoProps) {
  const game = eventName.trim();
  const time = betSlipTime.trim();
  if (!inPlay && !game && !time) return null;
  return (
    // Told with the selection.
    <Column accessibilityHideChildren marginTop="smaller">
      <GameAndTime isLive={inPlay} game={game} gameColor="copy" time={time} />
    </Column>
  );
}
