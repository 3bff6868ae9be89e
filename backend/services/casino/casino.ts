/*
 * Answers the casino's requests: recent games, the page of live games, a web page for a single
 * game, and lists for the sportsbook. The games come from fixed lists, and each answer renames the
 * same few fields to its own shape, so the id goes out as gameUid, uid, gameId or
 * internalGameCode. Only the recent games need a session.
 */
import { MockService } from '#/config/environment/mockService';
import { Refusal } from '../../refusal.ts';
import { createWebPage } from '../wire/webPage.ts';
import { customerBookOf, service, type ServiceCall } from '../service.ts';
import { type CasinoGame, favouriteGames, findGame, gamesAfterBets, ganIdOf, liveGames } from './games.ts';
import { backgroundOf, logoOf, pictureOf } from './gamePictures.ts';

/** The casino has names of its own for what the sportsbook's services ask for. */
function requireCasinoSession({ world, headers }: ServiceCall) {
  // String() makes a text of whatever the header holds, even of a missing one, so the lookup gets
  // a string in any case.
  const session = customerBookOf(world).findSession(String(headers['x-auth-token']));
  if (!session) throw new Refusal(401, 'Log in first.');
  return session;
}

/**
 * Takes the picture with background and logo in one, while the receipt's list sends the two apart.
 */
const toHubEntry = (game: CasinoGame) => ({
  internalGameCode: game.id,
  displayName: game.name,
  imageUrl: pictureOf(game),
});

export const casinoService = service(MockService.CASINO, {
  'GET /api/user-activity/recent-games/read': (call) => {
    const { rounds } = requireCasinoSession(call).customer;
    // The rounds decide only whether there is a list, not what is in it: after a single round all
    // five favourites are returned, before it none.
    return (rounds.length > 0 ? favouriteGames : []).map((game) => ({
      gameUid: game.id,
      logo: logoOf(game),
      background: backgroundOf(game),
    }));
  },
  'GET /api/aggregation-data': ({ query }) => {
    // The wanted page comes in the query and must match exactly; any other is refused with a 404.
    if (query.url !== '/c/livecasino') throw new Refusal(404, 'There is no such page.');
    // The label is optional: of the four live games only Dice Parade has one.
    const items = liveGames.map((game) => ({
      uid: game.id,
      data: {
        label: game.label,
        ganid: ganIdOf(game),
        display_name: [{ text: game.name }],
        native_description: [{ text: 'Live from the studio' }],
        flattened: [{ image: { small: { url: pictureOf(game) } } }],
      },
    }));
    // All games go into the body of a single zone.
    return { pageConfig: { content: { data: { zones: [{ data: { body: [{ items }] } }] } } } };
  },
  /** In a browser. The phone draws its games itself. */
  'GET /launcher/:game': ({ params }) => {
    const game = findGame(params.game);
    // An unknown id has to stop here, since the page below needs the game's name.
    if (!game) throw new Refusal(404, 'There is no such game.');
    return createWebPage(
      game.name,
      '<p>Here the casino’s web site plays the game.</p><a href="javascript:history.back()">Back</a>',
      '',
    );
  },
  'GET /api/aggregation-data/casino-vantro': () => ({
    extraProductContent: [liveGames, favouriteGames, gamesAfterBets].map((content) => ({
      items: content.map(toHubEntry),
    })),
  }),
  'GET /api/aggregation-data/casino-sbk-betslip': () => ({
    extraProductContent: [
      {
        title: 'Play While You Wait',
        games: gamesAfterBets.map((game) => ({
          gameId: game.id,
          logo: { default: logoOf(game) },
          background: { default: backgroundOf(game) },
        })),
      },
    ],
  }),
});
