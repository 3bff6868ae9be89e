import { RouteNames } from '#/config/routes/routeNames';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { SupportedLinkTypes } from '#/store/static/linkTypes';
import type { World } from '../../world/worldTypes.ts';
import { listNextRaces } from '../gateway/races.ts';
import { tileOf } from '../wire/pictures.ts';
import { crossSell } from '../regions/products.ts';

export const liveTables = [
  { name: 'Blackjack', game: 'harbor-blackjack', text: 'BJ', colour: '#1b7f4b', stake: { min: 5, max: 2_500 } },
  { name: 'Roulette', game: 'grand-wheel-roulette', text: 'RO', colour: '#b3261e', stake: { min: 0.5, max: 5_000 } },
  { name: 'Baccarat', game: 'marble-baccarat', text: 'BA', colour: '#5b3a9e', stake: { min: 1, max: 10_000 } },
  { name: 'Game Shows', game: 'dice-parade', text: 'TV', colour: '#8a5a00', stake: undefined },
] as const;

const linkTo = (name: string, id: number) => ({
  id,
  linkType: SupportedLinkTypes.IN_APP,
  linkIdentifier: { appPageId: RouteNames.CASINO, options: { title: `Live ${name}` } },
});

/** Live tables, where the region has a casino. */
const casinoLayout = {
  cards: {
    'live-casino': {
      id: 'live-casino',
      title: 'Live Casino',
      links: liveTables.map(({ text, colour, stake }, index) => ({
        id: index + 1,
        image: { 'url@1x': tileOf(text, colour) },
        stake,
      })),
    },
  },
  links: Object.fromEntries(liveTables.map(({ name }, index) => [index + 1, linkTo(name, index + 1)])),
};

const racingLayout = (world: World) => ({
  cards: {
    racing: {
      id: 'racing',
      title: 'Racing',
      content: listNextRaces(world).map(
        ({ id, trackName, raceNumber, location, postTime, mtp, racePath, ...race }) => ({
          id,
          trackCode: String(id),
          trackName,
          raceNumber,
          country: location?.country,
          flag: location?.flag,
          postTime,
          mtp,
          hasVideo: Boolean(race.video?.liveStreaming),
          hasPromos: Boolean(race.promos?.length),
          racePath,
        }),
      ),
    },
  },
});

/** What the live page of a region has beside sports. */
export const listOtherProducts = (region: string | undefined) => [
  ...(crossSell[region ?? '']?.casino ? [{ id: EventTypeId.LIVE_CASINO, title: 'Live Casino' }] : []),
  ...(crossSell[region ?? '']?.racing ? [{ id: EventTypeId.RACING, title: 'Racing' }] : []),
];

export function createProductLayout(world: World, eventTypeId: number | undefined) {
  if (eventTypeId === EventTypeId.LIVE_CASINO) return casinoLayout;
  return eventTypeId === EventTypeId.RACING ? racingLayout(world) : undefined;
}
