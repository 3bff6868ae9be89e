import { HostType } from '#/config/environment/hostTypes';
import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';
import { rulesOf } from '../../world/sports/sports.ts';
import { findMainMarkets } from '../content/displays.ts';
import { listEvents, listSports } from '../content/worldLists.ts';
import { findPlayerMarkets } from '../live/players/playerMarkets.ts';
import { findCompetition } from '../live/players/playerProps.ts';
import { service, type ServiceCall } from '../service.ts';
import { appButton, betButton, createConnectedPage, type OfferedSelection } from '../wire/connectedPage.ts';
import { escapeHtml } from '../wire/webPage.ts';

const GAMES_OF_A_SPORT = 2;

const heading = (text: string) => `<h2>${escapeHtml(text)}</h2>`;

/** The next games of each sport, with what stands first on each. */
function showGames(call: ServiceCall) {
  const games = listSports(call.world).flatMap((sport) =>
    listEvents(call.world, ({ eventTypeId, phase }) => eventTypeId === sport && phase === 'upcoming').slice(
      0,
      GAMES_OF_A_SPORT,
    ),
  );
  const offers = games.flatMap((game) => {
    // Who wins: where the spread stands first, that comes second.
    const [first, market = first] = findMainMarkets(call.world, game);
    return market ? [{ game, market }] : [];
  });
  const rows = offers.map(({ game, market: { marketId, runners } }) => {
    const inOrderOfName = rulesOf(game.eventTypeId).isAwayFirst ? runners.toReversed() : runners;
    const bets = inOrderOfName.map((runner) => betButton({ marketId, runner }));
    return `${heading(game.name)}<div class="row">${bets.join('')}</div>`;
  });
  const ways = [
    appButton('Live games', 'HandleUrl', { url: `https://${PRIMARY_WEB_HOST}/live` }),
    appButton('Share', 'TriggerShareSheet', { message: 'Look what comes up today' }),
    appButton('Check my location', 'RefreshGeolocation'),
  ];
  return createConnectedPage(
    call,
    'Coming up',
    rows.join('') + ways.join(''),
    offers.map(({ market }) => market.marketId),
  );
}

/** All that can be bet on one player, whom a selection on them names. */
function showPlayer(call: ServiceCall) {
  const { world, query } = call;
  const { competitionId } = findCompetition(world, query.comp);
  const offers: OfferedSelection[] = listEvents(world, (event) => event.competitionId === competitionId)
    .flatMap((event) => findPlayerMarkets(world, event))
    .flatMap(({ marketId, runners }) => runners.map((runner) => ({ marketId, runner })));
  const named = offers.find(({ runner }) => runner.selectionId === Number(query.selectionId));
  const shown = offers.filter(({ runner }) => runner.playerId === named?.runner.playerId);
  return createConnectedPage(
    call,
    'Star player',
    shown.map(betButton).join(''),
    shown.map(({ marketId }) => marketId),
  );
}

/** The site of players and games to discover, which the app shows inside itself. */
export const exploreSiteService = service(HostType.QVX, {
  'GET ': showGames,
  'GET /': showGames,
  'GET /star-players': showPlayer,
});
