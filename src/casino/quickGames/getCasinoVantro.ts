/*
 * Fetches the quick games for one variant of the experiment and turns the casino's entries into
 * games with a launcher address. The answer holds a list of blocks, and the variant's place in
 * `variants` picks the block. The games are handed out after the wait for their pictures. The
 * caller gets the promise at once, along with the token that can cancel the request.
 */
import axios from 'axios';
import { type CasinoPlace, getGameUrl, getLobbyBaseUrl } from '#/config/environment/casinoSites';
import type { HubGameEntry, HubGamesBody } from '#/services/documents/casinoGames';
import { entriesWith, readAnswer } from '#/services/documents/readAnswer';
import type { OperationHandle } from '#/services/http/httpTypes';
import { casinoHeaders, casinoHttpClient } from '../games/casinoHttpClient';
import { waitForPictures } from '../games/waitForPictures';

/** A quick game that is played beside the sportsbook. */
export interface HubGame {
  id: string;
  label: string;
  icon?: string;
  launcherUrl: string;
  shouldBeLockedInPortrait: boolean;
}

/** In the order of the casino's answer. */
const variants = ['control', 'first_variant', 'second_variant'];
/**
 * Compared with the game's internal code, so these have to match the casino's codes exactly.
 */
const portraitGames = ['blackjack-surrender-quorvel', 'roulette-vantro'];

function toHubGame(place: CasinoPlace, { internalGameCode: id, displayName, imageUrl }: HubGameEntry): HubGame {
  // The code serves as the id, which is also what is stored for seen games. An empty name gets the
  // general label, just as a missing one does.
  return {
    id,
    label: displayName || QVLocalisedString('casinoGames.hub.gameWithoutName'),
    icon: imageUrl,
    launcherUrl: getGameUrl(place, id),
    shouldBeLockedInPortrait: portraitGames.includes(id),
  };
}

/** The quick games of the experiment's variant. */
export function getCasinoVantro(place: CasinoPlace, variant = 'control'): OperationHandle<HubGame[]> {
  const cancelToken = axios.CancelToken.source();
  async function ask() {
    const { data } = await casinoHttpClient.get<unknown>(
      `${getLobbyBaseUrl(place)}/api/aggregation-data/casino-vantro`,
      {
        headers: casinoHeaders(place),
        params: { product: 'xsell', platform: 'mobile', data: 'extra-product-content', slices: 'casino_vantro' },
        withCredentials: true,
        cancelToken: cancelToken.token,
      },
    );
    const { extraProductContent } = readAnswer<HubGamesBody>(data, 'The casino', { extraProductContent: [{}] });
    // 'first_variant' has index 1 and takes the second block. An unknown variant gives -1, finds
    // no block and ends in the error below.
    const items = extraProductContent[variants.indexOf(variant)]?.items;
    if (!items) throw new Error('There are no Casino Vantro items');
    const games = entriesWith(items, 'internalGameCode').map((item) => toHubGame(place, item));
    await waitForPictures(games.map(({ icon }) => icon));
    return games;
  }
  // The error is thrown again after logging, so the query still counts the request as failed and
  // can try later.
  const promise = ask().catch((error: unknown) => {
    // Never the error itself: it carries the request.
    console.error('[Casino Vantro] Error fetching Casino Vantro items:', error instanceof Error ? error.message : '');
    throw error;
  });
  return { promise, cancelToken };
}
