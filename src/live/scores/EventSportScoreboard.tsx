import { useOwnSelector } from '#/store/useOwnSelector';
import { formatAbsoluteDay, formatAbsoluteTime } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { getCompetitorsByEventName } from '#/markets/model/layout/eventNames';
import { getRankingBySelectionId, selectTeamRankings } from '#/markets/rows/layouts/rankings';
import { SportScoreboard } from '#/content-components/scoreboards/otherSportsAndPlacedBets/SportScoreboard';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { getMarket } from '#/store/content/marketSelectors';
import { useShownIds } from '#/store/content/shownIds';
import { useStateSelector } from '#/store/useStateSelector';
import type { HomeOrAway } from '../model/scoreRecord';
import { createGetSportType } from '../model/scoreSelectors';
import { useGetScore } from './useGetScore';
import { ScoreAge } from './ScoreAge';

interface EventSportScoreboardProps {
  eventId: number;
  inPlay: boolean;
  primaryMarketId?: string;
  isEventFinished: boolean;
  /** The score can be followed by itself. Others come with those of all live games, a little later. */
  isScoreSupported?: boolean;
  testID?: string;
  showBottomBorder?: boolean;
  showDivider?: boolean;
  showBackgroundColor?: boolean;
  /** Of a game that nothing on the app's pages belongs to any more. */
  name?: string;
  /** The sides' badges, for a game whose markets have gone. */
  logos?: Readonly<Partial<Record<HomeOrAway, string>>>;
}

const noMarkets: readonly string[] = [];

/** Who plays an event, and how it stands or when it begins. */
export function EventSportScoreboard({
  primaryMarketId,
  isEventFinished,
  isScoreSupported = true,
  name: givenName,
  logos,
  ...board
}: EventSportScoreboardProps) {
  const { eventId, inPlay } = board;
  useShownIds(() => [eventId, primaryMarketId ?? '']);
  const event = useStateSelector((state) => getEventCMSContent(state, { eventId }));
  const runners = useStateSelector((state) => getMarket(state, primaryMarketId ?? '')?.runners);
  const region = useStateSelector(getSportsbookRegion);
  const rankings = useStateSelector(selectTeamRankings);
  const hasBegun = inPlay || isEventFinished;
  const { data, queryKey } = useGetScore(eventId, inPlay, isScoreSupported && hasBegun);
  const sportDetails = data?.sportDetails;
  const sportType = useOwnSelector(createGetSportType, { eventId, sportDetails });
  const name = event?.name ?? givenName;
  if (!name) return null;
  const competitors = getCompetitorsByEventName(name).map((side) => {
    const runner = runners?.find(({ result }) => result?.type === side.homeOrAway);
    return {
      ...side,
      logo: runner?.logo ?? logos?.[side.homeOrAway],
      ranking: getRankingBySelectionId(runner?.selectionId, rankings, true, event?.competitionId),
      pitcherName: side.homeOrAway === 'HOME' ? event?.homePitcherName : event?.awayPitcherName,
    };
  });
  return (
    <>
      <SportScoreboard
        {...board}
        isLarge
        competitors={competitors}
        marketIds={primaryMarketId ? [primaryMarketId] : noMarkets}
        eventDay={formatAbsoluteDay(event?.openDate, region)}
        eventTime={formatAbsoluteTime(event?.openDate, region)}
        isInPostInplayPeriod={isEventFinished}
        sportDetails={sportDetails}
        sportType={sportType}
      />
      <ScoreAge queryKey={queryKey} inPlay={inPlay && isScoreSupported} />
    </>
  );
}
