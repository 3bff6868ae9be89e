import type { DatavizPlayers, DatavizResponse, DatavizTeam, DatavizTeams } from '../model/response';

// The tracker on its own asks without the app's session, region or keys.

async function read<Body>(url: string) {
  const response = await fetch(url);
  const body = (await response.json()) as Body;
  if (!response.ok) throw new Error(`${url} answers with ${response.status}`);
  return { body, etag: response.headers.get('etag') ?? undefined };
}

/** The play that is on, and the version of the answer. */
export async function fetchScoreEndpoint(url: string) {
  const { body, etag } = await read<{ dataViz?: DatavizResponse }>(url);
  return { dataViz: body.dataViz, etag };
}

interface PlayersAnswer {
  event?: { homeTeam?: DatavizTeam; awayTeam?: DatavizTeam };
  playerMap?: DatavizPlayers;
}

const toTeam = ({ name, abbrName, color, logo }: DatavizTeam = {}): DatavizTeam => ({ name, abbrName, color, logo });

export async function fetchPlayersEndpoint(url: string): Promise<{ teams: DatavizTeams; players?: DatavizPlayers }> {
  const { body } = await read<PlayersAnswer>(url);
  return { teams: { home: toTeam(body.event?.homeTeam), away: toTeam(body.event?.awayTeam) }, players: body.playerMap };
}
