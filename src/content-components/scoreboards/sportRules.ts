import { SportDetailsType } from '#/live/model/liveVocabulary';

type Sports = readonly (string | undefined)[];

const { AMERICANFOOTBALL, AUSTRALIANRULES, BASEBALL, BASKETBALL, ICEHOCKEY, RUGBY, SOCCER, TABLETENNIS, TENNIS } =
  SportDetailsType;

const withPlainScore: Sports = [SOCCER, ICEHOCKEY, AUSTRALIANRULES, RUGBY, BASKETBALL, BASEBALL, AMERICANFOOTBALL];
const withPeriods: Sports = [BASKETBALL, TENNIS, TABLETENNIS, AMERICANFOOTBALL, ICEHOCKEY];
const withSets: Sports = [TENNIS, TABLETENNIS];

/** The points of a sport with sets stand in a box, beside the sets. */
export const isScoreBoxed = (sportType: string | undefined) => !withPlainScore.includes(sportType);

/** Its scores are shown period by period. */
export const hasCustomScoreDetails = (sportType: string | undefined) => withPeriods.includes(sportType);

/** The points of a game that is over say nothing about who won. */
export const shouldHideCurrentScoresWhenFinished = (sportType: string | undefined) => withSets.includes(sportType);

export const isLiveBaseball = (sportType: string | undefined, isLive: boolean) => sportType === BASEBALL && isLive;
