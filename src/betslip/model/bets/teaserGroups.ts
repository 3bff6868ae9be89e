import { RunnerFailureCode } from '#/services/documents/betting';
import type { TeaserCompetition } from '#/config/staticConfig/siteDataTypes';
import type { ById, CachedMarket } from '#/store/content/contentRecords';
import type { BetLeg, BetslipState, ImpliedBet, TeaserGroup } from '../betslipTypes';
import { betWithOddsGenerator } from './betWithOddsGenerator';
import { hasRunnerIn, isSameRunner, withoutRepeats } from './runners';

/** What a pricing answer says of one teaser. */
export interface TeaserData {
  competitionId?: string;
  betCombination?: ImpliedBet;
  runnerFailures?: TeaserGroup['runnerFailures'];
  eligibleRunners?: BetLeg[];
  /** Of the region's configuration. */
  teaserCompetition?: TeaserCompetition;
}

const teaserFailures: readonly (string | undefined)[] = [
  RunnerFailureCode.INVALID_TEASER_COMBINATION,
  RunnerFailureCode.TEASER_PRICE_NOT_AVAILABLE,
];
/** Why there is no teaser of these selections, though there are enough. */
export const findTeaserFailure = ({ runnerFailures }: Pick<TeaserGroup, 'runnerFailures'>) =>
  teaserFailures.find((code) => runnerFailures.some(({ failureCode }) => failureCode === code));

/** A stored group while its new price is awaited: nothing to place, and no game that has begun. */
export function sanitizeOldTeaser(
  group: TeaserGroup | undefined,
  markets: ById<CachedMarket>,
): TeaserGroup | undefined {
  if (!group) return undefined;
  const { teaserBet, displayLegs } = group;
  return {
    ...group,
    teaserBet: teaserBet && { ...teaserBet, bet: { ...teaserBet.bet, legs: [] } },
    displayLegs: displayLegs.filter(({ marketId }) => markets[marketId] && !markets[marketId]?.inPlay),
  };
}

/** Legs keep their place on show; new ones follow them, and those that have left the betslip go. */
export function createTeaser(
  groupId: number,
  competitionId: string | undefined,
  runners: readonly BetLeg[],
  { betCombination, runnerFailures = [], eligibleRunners = [] }: TeaserData,
  previousGroup: TeaserGroup | undefined,
  teaserCompetition: TeaserCompetition | undefined,
): TeaserGroup {
  const defaultTeaserSpread = teaserCompetition?.startingSpread;
  const displayed = [...(previousGroup?.displayLegs ?? []), ...eligibleRunners];
  // Selections that make no teaser are described as one, too. It would show a wager that is never placed.
  const isOffered = findTeaserFailure({ runnerFailures }) === undefined;
  return {
    teaserBet:
      betCombination && isOffered
        ? betWithOddsGenerator(previousGroup?.teaserBet, betCombination, { defaultTeaserSpread })
        : previousGroup?.teaserBet,
    groupId,
    competitionId,
    runnerFailures,
    displayLegs: withoutRepeats(displayed.filter((runner) => hasRunnerIn(runners, runner))),
  };
}

/** The groups after a pricing answer. One that the answer leaves out, because too few legs are ticked, stays on show. */
export function updateTeaserGroups(
  groups: BetslipState['teaser']['bets'],
  teasers: Readonly<Record<number, TeaserData>>,
  runners: readonly BetLeg[],
  markets: ById<CachedMarket>,
): BetslipState['teaser']['bets'] {
  const groupIds = new Set([...Object.keys(groups), ...Object.keys(teasers)].map(Number));
  const updated = [...groupIds].map((groupId) => {
    const data = teasers[groupId] ?? {};
    const previous = sanitizeOldTeaser(groups[groupId], markets);
    const competitionId = data.competitionId ?? previous?.competitionId;
    return createTeaser(groupId, competitionId, runners, data, previous, data.teaserCompetition);
  });
  return Object.fromEntries(
    updated.filter(({ displayLegs }) => displayLegs.length > 0).map((group) => [group.groupId, group]),
  );
}

/** A selection leaves the betslip, and with it the groups that showed nothing else. Works on a draft of the store. */
export function parseDisplayLegs(teaser: BetslipState['teaser'], runner: BetLeg) {
  const groups = Object.entries(teaser.bets);
  if (!groups.some(([, { displayLegs }]) => hasRunnerIn(displayLegs, runner))) return;
  for (const [groupId, group] of groups) {
    group.displayLegs = group.displayLegs.filter((leg) => !isSameRunner(leg, runner));
    if (group.displayLegs.length === 0) delete teaser.bets[groupId];
  }
}
