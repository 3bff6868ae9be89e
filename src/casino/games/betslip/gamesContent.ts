import { type CasinoPlace, getGameUrl, getLobbyBaseUrl } from '#/config/environment/casinoSites';
import { BetReceiptCasinoModuleVariant } from '#/config/flags/variants';
import { capitalise, sanitizeURLPart } from '#/config/text/displayWords';
import type { BetslipGamesBody, RecentGamesBody } from '#/services/documents/casinoGames';
import { readAnswer } from '#/services/documents/readAnswer';
import { casinoHeaders, casinoHttpClient } from '../casinoHttpClient';
import { type DefaultGame, getDefaultGames } from './defaultGames';

interface TileGame {
  /** For screen readers: the casino tells only its id, which is made of words. */
  name: string;
  logoImageUrl?: string;
  backgroundImageUrl?: string;
  gameLink: string;
}

export type GamesContent =
  | { type: 'RECENTLY_PLAYED'; games: readonly TileGame[] }
  | { type: 'BETSLIP_CMS'; zoneTitle: string; games: readonly TileGame[] }
  | { type: 'DEFAULT'; games: readonly DefaultGame[] };

interface GamesCustomer {
  place: CasinoPlace;
  sessionToken: string | undefined;
  /** Of the experiment with the games on receipts. */
  variant: string | undefined;
}

/** Fewer look like a mistake. */
const FEWEST_RECENT_GAMES = 4;

const toTile = (place: CasinoPlace, id: string, logoImageUrl?: string, backgroundImageUrl?: string): TileGame => ({
  name: capitalise(sanitizeURLPart(id)),
  logoImageUrl,
  backgroundImageUrl,
  gameLink: getGameUrl(place, id),
});

async function getRecentlyPlayedGames({ place, sessionToken }: GamesCustomer): Promise<TileGame[]> {
  if (!sessionToken) throw new Error('Missing auth token');
  const address = `${getLobbyBaseUrl(place)}/api/user-activity/recent-games/read`;
  const { data } = await casinoHttpClient.get<unknown>(address, {
    headers: { ...casinoHeaders(place), 'X-Auth-Token': sessionToken },
    params: { product: 'xsell', platform: 'mobile', includeGameDetails: true, gameIdentifierType: 'id' },
    withCredentials: true,
  });
  const games = readAnswer<RecentGamesBody>(data, 'The casino', [{ gameUid: 'any' }]);
  return games.map(({ gameUid, logo, background }) => toTile(place, gameUid, logo, background));
}

async function getBetslipGames({ place }: GamesCustomer) {
  const address = `${getLobbyBaseUrl(place)}/api/aggregation-data/casino-sbk-betslip`;
  const { data } = await casinoHttpClient.get<unknown>(address, {
    headers: { ...casinoHeaders(place), 'x-api-version': 'v2' },
    params: {
      data: 'extra-product-content',
      product: 'sbk',
      platform: 'mobile',
      slices: 'casino_games',
      sliceSubtype: 'sbk_bet_receipt',
    },
  });
  const { extraProductContent } = readAnswer<BetslipGamesBody>(data, 'The casino', {
    extraProductContent: [{ title: 'any', games: [{ gameId: 'any' }] }],
  });
  const [slice] = extraProductContent;
  return (
    slice && {
      zoneTitle: slice.title,
      games: slice.games.map(({ gameId, logo, background }) =>
        toTile(place, gameId, logo?.default, background?.default),
      ),
    }
  );
}

/** A source that fails gives way to the next. */
async function safeFetch<Result>(fetcher: () => Promise<Result>): Promise<Result | null> {
  try {
    return await fetcher();
  } catch (error) {
    // Never the error itself: it carries the request, and with it the customer's session.
    console.error('Error fetching data:', error instanceof Error ? error.message : '');
    return null;
  }
}

/** What a customer may like to play: what they have played last, otherwise what the casino suggests. Never rejects. */
export async function getGamesContentPromise(customer: GamesCustomer): Promise<GamesContent> {
  const recentGames = (await safeFetch(() => getRecentlyPlayedGames(customer))) ?? [];
  if (recentGames.length >= FEWEST_RECENT_GAMES) return { type: 'RECENTLY_PLAYED', games: recentGames };
  if (customer.variant === BetReceiptCasinoModuleVariant.BETSLIP_CMS) {
    const suggested = await safeFetch(() => getBetslipGames(customer));
    if (suggested?.games.length) return { type: 'BETSLIP_CMS', ...suggested };
  }
  return { type: 'DEFAULT', games: getDefaultGames(customer.place) };
}
