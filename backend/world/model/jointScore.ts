import type { Claim, SideName, SportEvent, Statistic } from '../worldTypes.ts';
import { combine, measure, probabilityOf, resultOf } from './claims.ts';
import { exactly } from './distributions.ts';
import { forecastScore, type ScoreModel, WHOLE_EVENT, winsOvertime } from './scoreForecast.ts';

interface Final {
  home: number;
  away: number;
  periods: [];
  probability: number;
}

/** What can still come of an event, and how likely claims are with each final score. */
interface Outlook {
  /** All that it depends on. */
  state: string;
  finals: Final[];
  chances: Map<string, readonly number[]>;
}

const LIKELY_ENOUGH = 1e-7;

/** Many bets ask for the same until something happens in the event. Each outlook takes a megabyte or more. */
const outlooks = new Map<SportEvent, Outlook>();
const KEPT_OUTLOOKS = 8;

function outlookOf(event: SportEvent, model: ScoreModel): Outlook {
  const { score, expected, phase, plays } = event;
  const state = JSON.stringify([score, expected, phase, plays.length]);
  const known = outlooks.get(event);
  if (known?.state === state) return known;
  const outlook = { state, finals: possibleFinals(event, model), chances: new Map() };
  outlooks.delete(event);
  outlooks.set(event, outlook);
  const [oldest] = outlooks.keys();
  if (oldest && outlooks.size > KEPT_OUTLOOKS) outlooks.delete(oldest);
  return outlook;
}

const isOnFinalScore = ({ quantity }: Claim) =>
  !quantity.of.startsWith('player') && !('periods' in quantity && quantity.periods);

/**
 * The probability that all claims win together. Claims on the final score are checked against every possible one;
 * the others (a player, a half) are priced as if each side had been expected to make what that final score says.
 */
export function jointScoreProbability(event: SportEvent, claims: readonly Claim[], model: ScoreModel): number {
  const { finals, chances } = outlookOf(event, model);
  const scoreClaims = claims.filter(isOnFinalScore);
  const given = claims
    .filter((claim) => !isOnFinalScore(claim))
    .map((claim) => {
      const key = JSON.stringify(claim);
      const found = chances.get(key) ?? listChances(event, claim, finals, model);
      chances.set(key, found);
      return found;
    });

  let winning = 0;
  let counted = 0;
  finals.forEach((final, index) => {
    const results = scoreClaims.map((claim) => resultOf(claim, measure(final, claim.quantity)));
    if (results.includes('PUSH')) return;
    counted += final.probability;
    if (results.includes('LOSER')) return;
    winning += given.reduce((probability, chance) => probability * (chance[index] ?? 0), final.probability);
  });
  return counted > 0 ? winning / counted : 0;
}

/** How likely the claim is with each final score; together they come to what the claim costs by itself. */
function listChances(event: SportEvent, claim: Claim, finals: readonly Final[], model: ScoreModel): number[] {
  const conditional = probabilityGivenFinal(event, claim, model);
  const chances = finals.map((final) => (isOutOfReach(event, claim, final) ? 0 : conditional(final)));
  const average = finals.reduce((sum, { probability }, index) => sum + probability * (chances[index] ?? 0), 0);
  const alone = probabilityOf(claim, forecastScore(event, model)(claim.quantity));
  const correction = average > 0 ? alone / average : 0;
  return chances.map((chance) => Math.min(chance * correction, 1));
}

/** What one of these adds to the score. */
const WORTH: Readonly<Partial<Record<Statistic, number>>> = { goals: 1, touchdowns: 7, homeRuns: 1, points: 1 };

/** A part of the event holds no more than the whole: nobody scores twice in a 1-0, and no half has more goals. */
function isOutOfReach({ home }: SportEvent, { quantity, above = -Infinity, below = Infinity }: Claim, final: Final) {
  if (quantity.of === 'player') {
    const side = home.players.some(({ playerId }) => playerId === quantity.playerId) ? 'home' : 'away';
    return (Math.floor(above) + 1) * (WORTH[quantity.statistic] ?? 0) > final[side];
  }
  if (quantity.of === 'players' || quantity.of === 'score') return false;
  if (quantity.of === 'lead') return above >= final.home || below <= -final.away;
  return above >= combine(quantity.of, final.home, final.away);
}

function possibleFinals(event: SportEvent, model: ScoreModel): Final[] {
  const pointsToCome = (side: SideName) =>
    model.distribution(event.expected[side] * model.shareToCome(event, side, ...WHOLE_EVENT));
  const homeToCome = pointsToCome('home');
  const awayToCome = pointsToCome('away');
  const finals: Final[] = [];
  for (let homePoints = 0; homePoints <= homeToCome.length; homePoints += 1) {
    const homeProbability = exactly(homeToCome, homePoints);
    for (let awayPoints = 0; awayPoints <= awayToCome.length; awayPoints += 1) {
      const probability = homeProbability * exactly(awayToCome, awayPoints);
      if (probability < LIKELY_ENOUGH) continue;
      const home = event.score.home + homePoints;
      const away = event.score.away + awayPoints;
      if (home !== away || model.canDraw) {
        finals.push({ home, away, periods: [], probability });
      } else {
        const homeWins = winsOvertime(event);
        finals.push({ home: home + 1, away, periods: [], probability: probability * homeWins });
        finals.push({ home, away: away + 1, periods: [], probability: probability * (1 - homeWins) });
      }
    }
  }
  return finals;
}

function probabilityGivenFinal(event: SportEvent, claim: Claim, model: ScoreModel): (final: Final) => number {
  const known = new Map<string, number>();
  // Neighbouring finals of a high-scoring sport are taken together: they hardly differ, and there are thousands.
  const steps = claim.quantity.of === 'players' ? 12 : 30;
  const coarseness = Math.ceil((event.expected.home + event.expected.away) / steps);
  const expectedFor = (side: SideName, final: Final) => {
    const share = model.shareToCome(event, side, ...WHOLE_EVENT);
    const points = Math.max(final[side] - event.score[side], 0);
    return share > 0 ? (Math.round(points / coarseness) * coarseness) / share : 0;
  };
  return (final) => {
    const expected = { home: expectedFor('home', final), away: expectedFor('away', final) };
    const key = `${expected.home} ${expected.away}`;
    let probability = known.get(key);
    if (probability === undefined) {
      probability = probabilityOf(claim, forecastScore({ ...event, expected }, model)(claim.quantity));
      known.set(key, probability);
    }
    return probability;
  };
}
