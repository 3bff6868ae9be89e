import { type CasinoPlace, getGameUrl } from '#/config/environment/casinoSites';
import type { DefaultGameImage } from './DefaultGamePicture';

export interface DefaultGame {
  name: string;
  /** Of the pictures that the app brings along. */
  gameImage: DefaultGameImage;
  gameLink: string;
}

interface OfferedGame {
  gameId: string;
  gameImage: DefaultGameImage;
}

const NO_GAMES_VIEW_DATA_REGIONAL: readonly OfferedGame[] = [
  { gameId: 'american-roulette', gameImage: 'american-roulette-ant' },
  { gameId: 'vantro-blackjack', gameImage: 'blackjack-vantro' },
];

/** West Virginia has fewer games. */
const NO_GAMES_VIEW_DATA_GLOBAL: readonly OfferedGame[] = [
  { gameId: 'blackjack', gameImage: 'blackjack-aig' },
  { gameId: 'pop-a-shot', gameImage: 'pop-a-shot' },
];

export function getDefaultGames(place: CasinoPlace): DefaultGame[] {
  const games = place.region.toLowerCase() === 'wv' ? NO_GAMES_VIEW_DATA_GLOBAL : NO_GAMES_VIEW_DATA_REGIONAL;
  return games.map(({ gameId, gameImage }) => ({
    name: QVLocalisedString(`casinoGames.names.${gameImage}`),
    gameImage,
    gameLink: getGameUrl(place, gameId),
  }));
}
