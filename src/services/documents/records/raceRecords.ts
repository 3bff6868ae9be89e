import type { ById } from '#/store/content/contentRecords';

interface WireBettingInterest {
  biNumber: number;
  currentOdds?: { numerator?: number; denominator?: number };
  favorite?: boolean;
  numberColor?: string;
  saddleColor?: string;
  runners?: { horseName?: string; jockey?: string; timeform?: { silkUrl?: string | null } }[];
}

/** A horse race that is about to start. */
export interface WireRace {
  id: number | string;
  location?: { country?: string; flag?: unknown };
  bettingInterests?: WireBettingInterest[];
  /** Minutes to post. */
  mtp?: number;
  raceNumber?: number | string;
  postTime?: string;
  promos?: unknown[];
  trackName?: string;
  racePath?: string;
  video?: { liveStreaming?: boolean; onZmr?: boolean };
  highlighted?: { description?: string };
}

function toBettingInterest(interest: WireBettingInterest) {
  const runner = interest.runners?.[0];
  return {
    biNumber: String(interest.biNumber),
    currentOdds: interest.currentOdds,
    isFavorite: interest.favorite,
    numberColor: interest.numberColor,
    saddleColor: interest.saddleColor,
    horseName: runner?.horseName ?? '',
    jockey: runner?.jockey ?? '',
    silkUrl: runner?.timeform?.silkUrl ?? null,
  };
}

function toUpcomingRace(race: WireRace) {
  return {
    id: race.id,
    location: race.location,
    bettingInterests: race.bettingInterests?.map(toBettingInterest) ?? [],
    mtp: race.mtp,
    raceNumber: race.raceNumber,
    postTime: race.postTime,
    promos: race.promos,
    trackName: race.trackName,
    racePath: race.racePath,
    video: race.video,
    highlighted: race.highlighted,
  };
}
export type UpcomingRaceRecord = ReturnType<typeof toUpcomingRace>;

/** By race id. */
export const toUpcomingRacesRecords = (races: readonly WireRace[]): ById<UpcomingRaceRecord> =>
  Object.fromEntries(races.map((race) => [race.id, toUpcomingRace(race)]));
