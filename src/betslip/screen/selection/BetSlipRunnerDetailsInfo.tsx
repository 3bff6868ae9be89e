import { GameAndTime } from '../../betCell/GameAndTime';

interface BetSlipRunnerDetailsInfoProps {
  inPlay?: boolean;
  eventName?: string;
  betSlipTime?: string;
  runnerClosed?: boolean;
}

/** The game of a selection, and when it starts or that it is live. */
export const BetSlipRunnerDetailsInfo = ({
  inPlay = false,
  eventName,
  betSlipTime,
  runnerClosed = false,
}: BetSlipRunnerDetailsInfoProps) => (
  <GameAndTime isLive={inPlay && !runnerClosed} game={eventName} gameColor="copy" time={betSlipTime} />
);
