/*
 * Makes the joined rows of a bet's legs for whichever section the caller names, leaving out legs
 * that are closed or suspended.
 */
import { getRunnerId } from '#/store/core/getRunnerId';
import type { RunnerInfos } from '#/store/prices/runnerInfo';
import { isClosedOrSuspendedSingleRunner } from '#/store/prices/runnerSelectors';
import type { BetLeg } from '../../model/betslipTypes';
import type { ParlayRunnerItem, SectionName } from './betslipItem';
import { VM } from './VM';

/** The rows of the legs that can be bet on, joined from the first to the last. */
export function generateParlayLegs(
  legs: readonly BetLeg[],
  runnerInfos: RunnerInfos,
  sectionName: SectionName,
): ParlayRunnerItem[] {
  // Filtering comes before numbering: with b stopped out of a, b and c, c gets sequence 1 and its
  // top line still meets the bottom line of a.
  const openLegs = legs.filter((leg) => !isClosedOrSuspendedSingleRunner(runnerInfos, getRunnerId(leg)));
  return openLegs.map((runner, sequence) => {
    const isLast = sequence === openLegs.length - 1;
    return {
      type: VM.ParlayRunner,
      runner,
      sectionName,
      showTopJoiningLine: sequence > 0,
      showBottomJoiningLine: !isLast,
      isLast,
      sequence,
    };
  });
}
