/*
 * Makes up horse races from nothing but the world's seed, its clock and a race number, so none has
 * to be stored. Time is cut into slots of nine minutes; listNextRaces turns the clock into the
 * number of the next slot, and findRace turns a number back into a start time and draws the
 * details from a generator seeded with it. nextRaces wraps the result as page content for regions
 * that have racing.
 */
import { toUpcomingRacesRecords, type WireRace } from '#/services/documents/records/raceRecords';
import { PLACES } from '../../world/data/competitions.ts';
import { PEOPLE } from '../../world/data/people.ts';
import { createRandom, type Random } from '../../world/model/random.ts';
import type { World } from '../../world/worldTypes.ts';
import { crossSell } from '../regions/products.ts';
import { jerseyOf, tileOf } from '../wire/pictures.ts';
import type { Content } from './marketItems.ts';
import { noContent } from './pageParts.ts';

const MINUTE = 60_000;
const MINUTES_BETWEEN_RACES = 9;
const RACES_SHOWN = 6;
const RUNNERS_SHOWN = 3;

const horseWords = ['Silver', 'Midnight', 'Copper', 'Rolling', 'Lucky', 'Northern', 'Quiet', 'Golden', 'Winter'];
const horseNouns = ['Lantern', 'Harbor', 'Thunder', 'Promise', 'Meadow', 'Compass', 'Ember', 'Parade', 'Whistle'];
/**
 * Background first, then the colour of the number on it. The position plus one is the runner's
 * number.
 */
const saddleCloths = [
  ['#c62828', '#ffffff'],
  ['#ffffff', '#111111'],
  ['#1565c0', '#ffffff'],
  ['#f9a825', '#111111'],
  ['#2e7d32', '#ffffff'],
  ['#111111', '#f9a825'],
] as const;
/**
 * Needs at least two entries more than RUNNERS_SHOWN, since findRace reaches up to two places past
 * a runner's index.
 */
const odds = [
  [2, 1],
  [5, 2],
  [4, 1],
  [6, 1],
  [9, 1],
] as const;

/**
 * The list must not be empty: the cast would pass undefined off as an item.
 */
const pick = <Item>(random: Random, items: readonly Item[]) => items[random.whole(0, items.length - 1)] as Item;

/** What a race is like follows from when it starts, so it stays the same from one answer to the next. */
export function findRace(world: World, number: number): WireRace {
  // All draws below come from this one generator in turn, so adding, removing or moving one
  // changes the details drawn after it.
  const random = createRandom(world.seed + number);
  // The number counts slots since the epoch: race 3 starts 27 minutes after it, at 1,620,000 ms.
  const start = number * MINUTES_BETWEEN_RACES * MINUTE;
  const [place] = pick(random, PLACES);
  // Shuffles positions rather than cloths, so no two runners share a cloth and each keeps its
  // number.
  const numbers = random.shuffle(saddleCloths.map((_colours, index) => index)).slice(0, RUNNERS_SHOWN);
  // Runs from 1 to 9 and starts over: race 17 is number 9, race 18 is number 1.
  const raceNumber = (number % 9) + 1;
  return {
    id: number,
    trackName: `USA - ${place} Park`,
    raceNumber,
    location: { country: 'USA', flag: { 'url@1x': tileOf('US', '#3c3b6e'), alt: 'USA' } },
    postTime: new Date(start).toISOString(),
    mtp: Math.round((start - world.clock.now()) / MINUTE),
    racePath: `races/${number}`,
    promos: random.chance(0.3) ? [{}] : [],
    video: { liveStreaming: random.chance(0.6), onZmr: random.chance(0.3) },
    highlighted: random.chance(0.15) ? { description: 'Featured' } : undefined,
    bettingInterests: numbers.map((cloth, index) => {
      const [saddleColor, numberColor] = saddleCloths[cloth] ?? saddleCloths[0];
      // The second runner, index 1, with a draw of 2 gets odds[3], which is 6 to 1.
      const [numerator, denominator] = odds[index + random.whole(0, 2)] ?? odds[0];
      const { first, last } = pick(random, PEOPLE);
      // White would not be seen.
      const silkColour = saddleColor === '#ffffff' ? numberColor : saddleColor;
      return {
        biNumber: cloth + 1,
        saddleColor,
        numberColor,
        favorite: index === 0,
        currentOdds: { numerator, denominator },
        runners: [
          {
            horseName: `${pick(random, horseWords)} ${pick(random, horseNouns)}`,
            jockey: `${first} ${last}`,
            timeform: { silkUrl: jerseyOf({ colour: silkColour }, cloth + 1) },
          },
        ],
      };
    }),
  };
}

/** The races that start next, all over the country. */
export function listNextRaces(world: World): WireRace[] {
  // Rounds up to a slot that has not started: 20 minutes after the epoch 20 / 9 gives 3, which
  // starts at minute 27 with mtp 7. A race starting at this very moment is still listed, with mtp
  // 0.
  const next = Math.ceil(world.clock.now() / (MINUTES_BETWEEN_RACES * MINUTE));
  return Array.from({ length: RACES_SHOWN }, (_race, index) => findRace(world, next + index));
}

/** Where races can be bet on. */
export function nextRaces(world: World, region: string): Content {
  if (!crossSell[region]?.racing) return noContent;
  const raceCardData = Object.values(toUpcomingRacesRecords(listNextRaces(world)));
  return { items: [{ component: 'UpcomingRaces', raceCardData }], marketIds: [] };
}
