/*
 * Chooses between the board for a game that has begun and the one for a game still to come, and
 * feeds both with the same teams. The score comes from the page's own query, with the store's
 * record as a stand-by, and is turned into a final one when the game is over. The age shown below
 * belongs to that same query, which it finds by the key.
 */
import {
  type BoardTeams,
  getTeamsBySide,
  isAmericanEventFormat,
} from '#/content-components/scoreboards/gamePage/scores/boardTeams';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { getScoreRecord } from '#/live/model/scoreRecord';
import { ScoreAge } from '#/live/scores/ScoreAge';
import { useGetEventStatus } from '#/live/scores/useGetEventStatus';
import { getCompetitorsByEventName } from '#/markets/model/layout/eventNames';
import type { LiveTeam } from '#/services/documents/live/teams';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { getMarket } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { toBoardScore, toFinalScore, toPlainScore } from '#/content-components/scoreboards/gamePage/scores/boardScore';
import { PreLiveScoreboard } from '#/content-components/scoreboards/gamePage/PreLiveScoreboard';
import { useEventScreenContext } from '../screen/EventScreenContext';
import { hasHelmets } from './collegeGames';
import { LiveScoreboard } from './LiveScoreboard';
import { useGetEventPageScore } from './useGetEventPageScore';

/** The teams as the page's document describes them; until it has come, as the event's name does. */
function useBoardTeams(eventId: number): BoardTeams {
  const { data } = useEventScreenContext();
  const event = useStateSelector((state) => getEventCMSContent(state, { eventId }));
  const runners = useStateSelector((state) => getMarket(state, event?.primaryMarketId ?? '')?.runners);
  const competitors = getCompetitorsByEventName(event?.name);
  function describe(side: 'HOME' | 'AWAY'): LiveTeam {
    // The event's name gives the team's name and the primary market's runner with the matching
    // result type gives the logo. Either may be missing and is then undefined.
    const name = competitors.find(({ homeOrAway }) => homeOrAway === side)?.name;
    return { name, logo: runners?.find(({ result }) => result?.type === side)?.logo };
  }
  // The defaults work for each side on its own: if the document has a home team but no away team,
  // only the away team is described from the event's name.
  const { homeTeam = describe('HOME'), awayTeam = describe('AWAY') } = data?.content ?? {};
  return getTeamsBySide(homeTeam, awayTeam, isAmericanEventFormat(event?.name));
}

/** Who plays, and how it stands, how it has ended or when it begins. */
export function Scoreboard({ eventId }: { eventId: number }) {
  const { data, isInPlay, isFinished } = useEventScreenContext();
  const { data: eventStatus } = useGetEventStatus(eventId);
  // A finished game counts as begun, so it keeps the live board and its score query. Before the
  // start the query is disabled and the board shows the opening time instead.
  const hasBegun = isInPlay || isFinished;
  const { data: answer, queryKey } = useGetEventPageScore({
    eventId,
    inPlay: isInPlay,
    isDalScoreAvailable: eventStatus?.isScoreAvailable,
    isEnabled: hasBegun,
  });
  const record = useStateSelector((state) => getScoreRecord(state, { eventId }));
  // The query's answer wins. Until it gives a score the store's record is used in its plain form,
  // and with neither the score stays undefined and the live board is drawn without one.
  const score = toBoardScore(answer) ?? (record && toPlainScore(record));
  const teams = useBoardTeams(eventId);
  const openDate = useStateSelector((state) => getEventCMSContent(state, { eventId })?.openDate);
  return (
    <Column paddingY="siblingSpace" backgroundColor="scoreboardBackground" testID="new-scoreboard">
      {hasBegun ? (
        <LiveScoreboard
          eventId={eventId}
          {...teams}
          score={isFinished && score ? toFinalScore(score) : score}
          isOver={isFinished}
        />
      ) : (
        <PreLiveScoreboard {...teams} openDate={openDate} hasHelmets={hasHelmets(data?.eventInfo?.comp)} />
      )}
      <ScoreAge queryKey={queryKey} inPlay={isInPlay && !isFinished} color="contentOnDark" />
    </Column>
  );
}
