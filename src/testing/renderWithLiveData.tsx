/*
 * Renders a view through renderInApp with a live-data API that answers from a plain object. An
 * operation looks up its answer by name at the moment it is called, so a test drives the view by
 * changing that object between polls. Players and the status of a running game are there by
 * default.
 */
import axios from 'axios';
import type { ReactElement } from 'react';
import { HostType } from '#/config/environment/hostTypes';
import type { FlagValues } from '#/config/flags/flagTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import type { LivePlayersDocument } from '#/services/documents/live/players';
import { renderInApp } from './renderInApp';

/** What the live-data service answers now, by operation. One that isn't there fails; null is what the service doesn't have. */
type LiveAnswers = Partial<Record<string, object | null>>;

const players: LivePlayersDocument = {
  event: {
    leftTeam: 'awayTeam',
    rightTeam: 'homeTeam',
    homeTeam: { name: 'Juniper Arrows', shortName: 'Arrows', abbrName: 'JUN' },
    awayTeam: { name: 'Kestrel Skippers', shortName: 'Skippers', abbrName: 'KES' },
  },
  playerMap: {
    '1': { name: 'Kai Haskmoor', team: 'Away' },
    '2': { name: 'Finn Oakmarrow', team: 'Away' },
    '3': { name: 'Rhys Drayvane', team: 'Home' },
  },
};

const screenStyle = { display: 'flex', flexDirection: 'column', width: 390, height: 800 } as const;

/** For tests: draws a view that follows a game. Changes of `answers` show with the next poll. */
export async function renderWithLiveData(
  element: ReactElement,
  answers: LiveAnswers,
  { flags, stored }: { flags?: FlagValues; stored?: Record<string, string> } = {},
) {
  // An object resolves, null rejects with a 404 status, and a missing name rejects with an Error.
  // Being async, the function turns its throw into a rejected promise, so the caller of fetch
  // still gets its promise and cancel token.
  async function answer(name: string) {
    const known = answers[name];
    if (known) return known;
    throw known === null ? { status: 404 } : new Error(`No ${name}`);
  }
  const operation = (name: string) => () => ({ promise: answer(name), cancelToken: axios.CancelToken.source() });
  // Writes the defaults into the caller's own object, which has to stay the same one for later
  // changes to be seen. The caller's entries are spread last, so a `status: null` survives and
  // leads to the 404.
  Object.assign(answers, { players, status: { status: 'inprogress', comp: 'NBA' }, ...answers });
  // Both player-market operations read the answer `markets`, so one entry serves the box score and
  // the plays alike.
  const methods = {
    [HostType.QVX_API]: {
      getPlayers: { fetch: operation('players') },
      getLiveEventStatus: { fetch: operation('status') },
      getScore: { fetch: operation('score') },
      getBoxScore: { fetch: operation('boxScore') },
      getBoxScoreConfig: { fetch: operation('boxScoreConfig') },
      getBoxScorePlayerMarkets: { fetch: operation('markets') },
      getPlayByPlayPlayerMarkets: { fetch: operation('markets') },
      getQuickBets: { fetch: operation('quickBets') },
      getPlayByPlays: { fetchCurrent: operation('current'), fetchAll: operation('all') },
    },
  };
  // Replaces renderInApp's router as a whole. It has no navigate, so the spy of that name that is
  // returned isn't connected to it.
  const router = { router: { getState: () => ({ name: 'live' }), subscribe: () => () => undefined } };
  return renderInApp(<div style={screenStyle}>{element}</div>, {
    stored,
    dependencies: { router, methods, featureFlags: createTestFlags(flags) },
  });
}
