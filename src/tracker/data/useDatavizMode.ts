import { useEffect, useState } from 'react';
import type { DatavizPlayers, DatavizResponse, DatavizTeams } from '../model/response';
import { POLLING_INTERVAL_IN_SECONDS } from '../model/timing';
import { DatavizMode } from '../model/vocabulary';
import { fetchPlayersEndpoint, fetchScoreEndpoint } from './liveEndpoints';

interface GameData {
  datavizResponse?: DatavizResponse;
  teams?: DatavizTeams;
  players?: DatavizPlayers;
}

export type DatavizSource =
  | ({ mode: typeof DatavizMode.PROPS } & GameData)
  | { mode: typeof DatavizMode.STANDALONE; playersEndpointUrl: string; currentPlayEndpointUrl: string };

/** Whether the service has said anything at all. */
export const isValidResponse = (response: DatavizResponse | undefined): response is DatavizResponse =>
  response !== undefined && response !== null && Object.keys(response).length > 0;

const isOlder = ({ timestamp = '' }: DatavizResponse, other: DatavizResponse | undefined) =>
  Date.parse(timestamp) < Date.parse(other?.timestamp ?? '');

/** Asks every two seconds and tells of each answer that is new. Players and teams are asked for until they come. */
function pollGame(playersUrl: string, scoreUrl: string, tell: (news: GameData) => void) {
  let asked = 0;
  let taken = 0;
  let version: string | undefined;
  let hasPlayers = false;

  async function askForPlayers() {
    const found = await fetchPlayersEndpoint(playersUrl);
    if (!hasPlayers) tell(found);
    hasPlayers = true;
  }
  async function askForScore() {
    const number = ++asked;
    const { dataViz, etag } = await fetchScoreEndpoint(scoreUrl);
    // Answers may overtake each other.
    if (number < taken || (version !== undefined && etag === version)) return;
    taken = number;
    version = etag;
    if (isValidResponse(dataViz)) tell({ datavizResponse: dataViz });
  }
  /** Whatever fails is asked for again with the next round. */
  const ask = (question: () => Promise<void>) => void question().catch(() => undefined);

  ask(askForPlayers);
  const timer = setInterval(() => {
    ask(askForScore);
    if (!hasPlayers) ask(askForPlayers);
  }, POLLING_INTERVAL_IN_SECONDS * 1000);
  return () => clearInterval(timer);
}

/** The game as it was last heard of, from whoever shows the tracker or from the service itself. */
export function useDatavizMode(source: DatavizSource): GameData {
  const [polled, setPolled] = useState<GameData>({});
  const isAlone = source.mode === DatavizMode.STANDALONE;
  const playersUrl = isAlone ? source.playersEndpointUrl : undefined;
  const scoreUrl = isAlone ? source.currentPlayEndpointUrl : undefined;
  useEffect(() => {
    if (!playersUrl || !scoreUrl) return undefined;
    let isShown = true;
    const stop = pollGame(playersUrl, scoreUrl, (news) => isShown && setPolled((known) => ({ ...known, ...news })));
    return () => {
      isShown = false;
      stop();
    };
  }, [playersUrl, scoreUrl]);

  // An answer without anything, or one that was overtaken, leaves the last play on the field.
  const given = isAlone ? undefined : source.datavizResponse;
  const [lastGiven, setLastGiven] = useState<DatavizResponse>();
  const isNews = isValidResponse(given) && !isOlder(given, lastGiven);
  if (isNews && given !== lastGiven) setLastGiven(given);
  if (isAlone) return polled;
  return { datavizResponse: isNews ? given : lastGiven, teams: source.teams, players: source.players };
}
