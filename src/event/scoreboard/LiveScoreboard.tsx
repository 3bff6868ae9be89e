/*
 * Builds the pages of a running or finished game's scoreboard: the board itself and, where the
 * score has periods, a table of them. Score and teams arrive as props and are passed on, while
 * sport, competition and helmets are looked up here from the store and the screen's context. Each
 * page change is logged with these names.
 */
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getCompetitionName, getSportName } from '#/store/content/contentNames';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { createScoreTable } from '#/content-components/scoreboards/gamePage/scores/scoreTable';
import { GameBoard, type GameBoardProps } from '#/content-components/scoreboards/gamePage/GameBoard';
import { ScoreboardPages } from '#/content-components/scoreboards/gamePage/ScoreboardPages';
import { ScoreTable } from '#/content-components/scoreboards/gamePage/ScoreTable';
import { useEventScreenContext } from '../screen/EventScreenContext';
import { hasHelmets, isCollegeGame } from './collegeGames';

/**
 * The two omitted props are worked out in here, so a caller can't pass values that contradict the
 * event.
 */
interface LiveScoreboardProps extends Omit<GameBoardProps, 'eventTypeId' | 'hasHelmets'> {
  eventId: number;
}

/** How a game stands; a page further, how it came to that. */
export function LiveScoreboard({ eventId, ...board }: LiveScoreboardProps) {
  const { analytics } = useDependencies();
  const { comp } = useEventScreenContext().data?.eventInfo ?? {};
  const { eventTypeId, competitionId } = useStateSelector((state) => getEventCMSContent(state, { eventId })) ?? {};
  const sport = useStateSelector((state) => getSportName(state, eventTypeId) ?? '');
  const competition = useStateSelector((state) => getCompetitionName(state, competitionId));
  const { score, leftTeam, rightTeam } = board;

  // Page 0 is the board, which is put into the list first. Any other index is logged as the
  // secondary one, so the order of the pages matters.
  const logPage = (page: number) =>
    analytics.log(EventNames.SCOREBOARD_CHANGED, {
      onDisplay: page === 0 ? 'main_scoreboard' : 'secondary_scoreboard',
      competition,
      sport,
      eventId,
    });
  const pages = [<GameBoard key="game" {...board} eventTypeId={eventTypeId} hasHelmets={hasHelmets(comp)} />];
  // While there is no score, or one without periods, the board remains the single page.
  if (score?.periods) {
    const columns = createScoreTable(score, eventTypeId, isCollegeGame(comp));
    // The teams go in as left, then right, the sides they have on the board.
    pages.push(<ScoreTable key="periods" columns={columns} teams={[leftTeam, rightTeam]} />);
  }
  return <ScoreboardPages pages={pages} onPageChange={logPage} />;
}
