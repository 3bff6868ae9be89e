import { SportDetailsType } from './liveVocabulary';
import { type ScoreRecord, scoreSelector, sideSelector } from './scoreRecord';

const isLoaded = (bases: ScoreRecord['bases'], base: 'first' | 'second' | 'third') => ({
  loaded: bases?.[base]?.loaded === true,
});

function basesOf({ kind, bases }: ScoreRecord) {
  if (kind !== SportDetailsType.BASEBALL) return undefined;
  return { first: isLoaded(bases, 'first'), second: isLoaded(bases, 'second'), third: isLoaded(bases, 'third') };
}

function plateDetailsOf({ kind, balls = 0, strikes = 0, outs = 0 }: ScoreRecord) {
  return kind === SportDetailsType.BASEBALL ? { balls, strikes, outs } : undefined;
}

/** In the words of all sports: who has the ball, the serve or the bat. Once a game is over, nobody. */
export const sideInPossession = ({ status, ...record }: ScoreRecord) =>
  status === 'FINISHED'
    ? undefined
    : (record.possession ?? record.serving ?? record.throwing ?? record.battingTeam ?? record.currentPlayer);

/** Who stands on the bases of a baseball game. */
export const createGetCurrentBases = scoreSelector(basesOf, undefined);
/** The count of the batter at the plate. */
export const createGetPlateDetails = scoreSelector(plateDetailsOf, undefined);
export const createGetIsInPosession = sideSelector((record, side) => sideInPossession(record) === side, false);
