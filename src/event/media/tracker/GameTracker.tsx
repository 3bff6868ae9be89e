import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useGetPlayers } from '#/live/players/useGetPlayers';
import { useGetScore } from '#/live/scores/useGetScore';
import { getHeaderEventName } from '#/my-bets/model/betNames';
import { getReturnsAmount } from '#/my-bets/model/betPrices';
import type { LivePlayersDocument } from '#/services/documents/live/players';
import { path } from '#/services/http/addresses';
import type { LiveTeam } from '#/services/documents/live/teams';
import { useStateSelector } from '#/store/useStateSelector';
import { Dataviz } from '#/tracker/Dataviz';
import type { DatavizSource } from '#/tracker/data/useDatavizMode';
import type { DatavizTeams } from '#/tracker/model/response';
import { DatavizMode } from '#/tracker/model/vocabulary';
import { getActiveEventBets } from '../../bets/eventBetsRows';
import type { Tracker } from './findTracker';

export interface GameTrackerProps {
  eventId: number;
  tracker: Tracker;
  /** On a page that asks for no scores the tracker has to ask by itself. */
  isAlone: boolean;
}

function Drawing({ eventId, tracker, source }: Omit<GameTrackerProps, 'isAlone'> & { source: DatavizSource }) {
  const bets = useStateSelector((state) => getActiveEventBets(state, { eventId }));
  const { scoreboardBackground, dataVizCardBackground } = useStyleTheme().backgroundColors;
  return (
    <Dataviz
      {...tracker}
      source={source}
      bets={bets.map((bet) => ({ betId: bet.betId, name: getHeaderEventName(bet), payout: getReturnsAmount(bet) }))}
      backgroundColor={scoreboardBackground}
      cardColor={dataVizCardBackground}
    />
  );
}

const toTeam = (name: string | undefined, { abbrName, logo, color }: LiveTeam = {}) => ({
  name,
  abbrName,
  logo,
  color,
});

const toTeams = ({ event }: LivePlayersDocument): DatavizTeams | undefined =>
  event && {
    home: toTeam(event.homeTeamName, event.homeTeam),
    away: toTeam(event.awayTeamName, event.awayTeam),
  };

/** Shows what the scoreboard and the play-by-play are told, too. */
function FedTracker({ eventId, tracker }: Omit<GameTrackerProps, 'isAlone'>) {
  const { data: score } = useGetScore(eventId, true);
  const { data: players } = useGetPlayers(eventId);
  const source = {
    mode: DatavizMode.PROPS,
    datavizResponse: score?.dataViz,
    teams: players && toTeams(players),
    players: players?.playerMap,
  };
  return <Drawing eventId={eventId} tracker={tracker} source={source} />;
}

function LoneTracker({ eventId, tracker }: Omit<GameTrackerProps, 'isAlone'>) {
  const { runtimeEnv } = useDependencies();
  const host = runtimeEnv.getHost(HostType.QVX_API);
  const source = {
    mode: DatavizMode.STANDALONE,
    playersEndpointUrl: host + path`/v1/live/event/${eventId}/players`,
    currentPlayEndpointUrl: host + path`/v1/live/event/${eventId}/score`,
  };
  return <Drawing eventId={eventId} tracker={tracker} source={source} />;
}

/** Each game has a tracker of its own: another game's plays and teams would stay until it tells of something newer. */
export function GameTracker({ isAlone, ...game }: GameTrackerProps) {
  const Tracker = isAlone ? LoneTracker : FedTracker;
  return <Tracker key={game.eventId} {...game} />;
}
