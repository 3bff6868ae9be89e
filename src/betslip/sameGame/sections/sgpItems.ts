import type { SameGameParlay } from '../../model/betslipTypes';
import { isBettableSGP } from '../../model/entries/betEntries';
import type {
  BetslipItem,
  SameGameParlayDetailsItem,
  SameGameParlayPlusDetailsItem,
  SameGameParlayRunnerConflictItem,
  SameGameParlayRunnerItem,
  SameGameParlaySummary,
  SectionName,
} from '../../screen/sections/betslipItem';
import { VM } from '../../screen/sections/VM';

function summarize(record: SameGameParlay): SameGameParlaySummary | undefined {
  if (!isBettableSGP(record) || !record.betWithOdds) return undefined;
  const { bet, winAvgOdds } = record.betWithOdds;
  return { eventId: record.eventId, noOfLegs: String(bet.legs.length), isPriced: winAvgOdds !== undefined };
}

/** What a same game parlay is; of one that can't be bet on, how many selections stand in the way. */
export const createSGPDetailsCell = (record: SameGameParlay): SameGameParlayDetailsItem => ({
  type: VM.SameGameParlayDetails,
  ...(summarize(record) ?? {
    eventId: record.eventId,
    noOfLegs: String(record.runnerConflicts.length),
    isPriced: false,
  }),
});

/** The same inside a bet on several games. */
export function createSGPPlusDetailsCell(
  record: SameGameParlay,
  sectionName: SectionName,
  showTopLine: boolean,
  showBottomLine: boolean,
): SameGameParlayPlusDetailsItem {
  const summary = summarize(record);
  return {
    type: VM.SameGameParlayPlusDetails,
    sectionName,
    showTopLine,
    showBottomLine: summary !== undefined && showBottomLine,
    ...(summary ?? { eventId: record.eventId, noOfLegs: '', isPriced: false }),
  };
}

interface Joining {
  /** A line runs along the legs. */
  withJoiningLines?: boolean;
  /** It comes from the rows above, or goes on to those below. */
  continuesAbove?: boolean;
  continuesBelow?: boolean;
}

/** The selections of a same game parlay, then those that can't be combined with them under their warning. */
export function createSGPRunners(
  record: SameGameParlay | undefined,
  sectionName: SectionName,
  { withJoiningLines = false, continuesAbove = false, continuesBelow = false }: Joining = {},
): BetslipItem[] {
  if (!record) return [];
  const { eventId, runnerConflicts } = record;
  const legs = isBettableSGP(record) ? (record.betWithOdds?.bet.legs ?? []) : [];
  const runsThrough = continuesAbove && continuesBelow && runnerConflicts.length === 0;
  const runners = legs.map(({ marketId, selectionId }, sequence): SameGameParlayRunnerItem => {
    const isLastLeg = sequence === legs.length - 1;
    return {
      type: VM.SameGameParlayRunner,
      marketId,
      selectionId,
      sectionName,
      sequence,
      numberOfSelections: legs.length,
      isFirst: sequence === 0 && !continuesAbove,
      isLast: isLastLeg && !continuesBelow,
      showTopJoiningLine: withJoiningLines && (continuesAbove || sequence > 0),
      showBottomJoiningLine: withJoiningLines && (!isLastLeg || runsThrough),
    };
  });
  if (runnerConflicts.length === 0) return runners;
  const conflicts = runnerConflicts.map(({ marketId, selectionId }, sequence): SameGameParlayRunnerConflictItem => ({
    type: VM.SameGameParlayRunnerConflict,
    marketId,
    selectionId,
    sectionName,
    sequence,
    isFirst: sequence === 0,
    isLast: sequence === runnerConflicts.length - 1,
  }));
  return [...runners, { type: VM.ConflictsCell, sectionName, eventId }, ...conflicts];
}
