/*
 * Holds the casino's games and derives from them the lists, report numbers and zones that are sent
 * out. All lists are made once, when the module loads, and share the same game objects. Numbers
 * and some zones depend on a game's place in the catalogue, so its order is part of the data.
 */
import type { CasinoZone, CasinoZoneItem, ZoneType } from '#/services/documents/casinoGames';
import { backgroundOf, logoOf, type Motif } from './gamePictures.ts';

export interface CasinoGame {
  /**
   * Must be unique, as lookups go by it. The lists below name ids as plain text, so after a
   * renaming an old id there is dropped without an error.
   */
  id: string;
  name: string;
  motif: Motif;
  colour: string;
  /**
   * More than a badge: 'JACKPOT' also puts the game into the Jackpots zone.
   */
  label?: 'NEW' | 'EXCLUSIVE' | 'JACKPOT';
  /**
   * A game with rules gets an icon and a text to open in its zone item; the others get neither.
   */
  rules?: string;
}

/**
 * A game's place gives its number, 4000 for the first and 4002 for Velvet Sevens, and the first
 * seven are the featured ones. A new game at the end leaves both as they are; one put in between
 * shifts all that follow.
 */
const games: readonly CasinoGame[] = [
  { id: 'lantern-luck', name: 'Lantern Luck', motif: 'star', colour: '#b3261e', label: 'EXCLUSIVE' },
  {
    id: 'harbor-blackjack',
    name: 'Harbor Blackjack',
    motif: 'cards',
    colour: '#1b7f4b',
    rules: 'Come closer to 21 than the dealer without going over. Blackjack pays 3 to 2, and the dealer stands on 17.',
  },
  { id: 'velvet-sevens', name: 'Velvet Sevens', motif: 'reels', colour: '#7a1fa2', label: 'JACKPOT' },
  {
    id: 'grand-wheel-roulette',
    name: 'Grand Wheel Roulette',
    motif: 'wheel',
    colour: '#8a1c1c',
    rules: 'Bet on a number, a color or a group of numbers before the wheel stops. A single number pays 35 to 1.',
  },
  { id: 'gem-staircase', name: 'Gem Staircase', motif: 'gem', colour: '#0e7c86', label: 'NEW' },
  { id: 'copper-canyon', name: 'Copper Canyon', motif: 'sun', colour: '#a2521b' },
  { id: 'orchard-reels', name: 'Orchard Reels', motif: 'reels', colour: '#3d7a1a' },
  { id: 'dice-parade', name: 'Dice Parade', motif: 'dice', colour: '#1f5fa8', label: 'NEW' },
  { id: 'moonlit-bay', name: 'Moonlit Bay', motif: 'sun', colour: '#2b3a8c', label: 'JACKPOT' },
  { id: 'marble-baccarat', name: 'Marble Baccarat', motif: 'cards', colour: '#5b3a9e' },
  { id: 'thunder-bells', name: 'Thunder Bells', motif: 'star', colour: '#8a5a00', label: 'JACKPOT' },
  { id: 'ruby-ladder', name: 'Ruby Ladder', motif: 'gem', colour: '#a11649', label: 'JACKPOT' },
];

/**
 * Gives undefined for an unknown id, which the launcher turns into a 404.
 */
export const findGame = (gameId: string) => games.find(({ id }) => id === gameId);
/**
 * Keeps the catalogue's order, not that of the arguments: the games for the receipt name Dice
 * Parade before Orchard Reels but come out the other way round.
 */
const choose = (...ids: readonly string[]) => games.filter(({ id }) => ids.includes(id));

/** Everybody plays these. */
export const favouriteGames = choose(
  'lantern-luck',
  'harbor-blackjack',
  'velvet-sevens',
  'grand-wheel-roulette',
  'gem-staircase',
);

/** Dealers deal them in front of a camera. */
export const liveGames = choose('harbor-blackjack', 'grand-wheel-roulette', 'marble-baccarat', 'dice-parade');

/** What reports know a game by. */
export const ganIdOf = (game: CasinoGame) => 4_000 + games.indexOf(game);

/** For the receipt of a bet. */
export const gamesAfterBets = choose('harbor-blackjack', 'dice-parade', 'orchard-reels');

/** As editors write it. */
const toRichText = (text: string) => [
  {
    _type: 'block',
    _key: 'text',
    style: 'normal',
    markDefs: [],
    children: [{ _type: 'span', _key: 'all', text, marks: [] }],
  },
];

/**
 * Needs the catalogue's own object: ganIdOf searches by identity, and a copy would get 3999.
 */
const toZoneItem = (game: CasinoGame): CasinoZoneItem => ({
  id: game.id,
  ganId: ganIdOf(game),
  name: game.name,
  label: game.label,
  backgroundImageUrl: backgroundOf(game),
  logoUrl: logoOf(game),
  ...(game.rules && { icon: { src: 'casino', srcType: 'component' }, modalBody: toRichText(game.rules) }),
});

/**
 * Zones may overlap: Gem Staircase is both featured and among the popular slots.
 */
const zone = (title: string, layout: ZoneType, content: readonly CasinoGame[]): CasinoZone => ({
  title,
  layout,
  items: content.map(toZoneItem),
});

/** As the casino arranges its games for the sportsbook's customers. */
export const casinoZones: readonly CasinoZone[] = [
  zone('Featured Games', 'spotlight', games.slice(0, 7)),
  zone(
    'Jackpots',
    'tall',
    games.filter(({ label }) => label === 'JACKPOT'),
  ),
  zone(
    'Popular Slots',
    '2_row',
    choose(
      'orchard-reels',
      'copper-canyon',
      'moonlit-bay',
      'thunder-bells',
      'ruby-ladder',
      'gem-staircase',
      'lantern-luck',
    ),
  ),
  zone('Table Games', 'default', choose('harbor-blackjack', 'grand-wheel-roulette', 'dice-parade', 'marble-baccarat')),
];
