import { useOwnSelector } from '#/store/useOwnSelector';
import { createGetSportType } from '#/live/model/scoreSelectors';
import { SportScoreboard } from '#/content-components/scoreboards/otherSportsAndPlacedBets/SportScoreboard';
import type { ScoreboardSide } from '#/content-components/scoreboards/otherSportsAndPlacedBets/TwoCompetitors';
import { useGetScore } from '#/live/scores/useGetScore';

interface MyBetsSportScoreboardProps {
  competitors: readonly ScoreboardSide[];
  eventDay: string;
  eventTime: string;
  eventId: number;
  inPlay: boolean;
  primaryMarketId?: string;
  isInPostInplayPeriod: boolean;
  /** The score can be followed by itself. Others come with those of all live events, a little later. */
  isScoreSupported?: boolean;
}

const noMarkets: readonly string[] = [];

/** How the event of a placed bet stands. */
export function MyBetsSportScoreboard({
  primaryMarketId,
  isScoreSupported = true,
  ...event
}: MyBetsSportScoreboardProps) {
  const { eventId, inPlay } = event;
  const { data } = useGetScore(eventId, inPlay, isScoreSupported);
  const sportDetails = data?.sportDetails;
  const sportType = useOwnSelector(createGetSportType, { eventId, sportDetails });
  return (
    <SportScoreboard
      {...event}
      marketIds={primaryMarketId ? [primaryMarketId] : noMarkets}
      sportDetails={sportDetails}
      sportType={sportType}
      isMyBetsScoreboard
    />
  );
}
