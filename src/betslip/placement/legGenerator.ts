import type { BetDefinitionLeg } from '#/services/betting/betDefinitions';
import { RunnerStatus } from '#/services/documents/betting';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { RunnerInfos } from '#/store/prices/runnerInfo';
import type { BetLeg } from '../model/betslipTypes';

/** A leg at the price and line of this moment; nothing for a runner that can't be bet on. */
export function legGenerator(
  runner: BetLeg,
  infos: RunnerInfos,
  furtherFields: Partial<BetDefinitionLeg> = {},
  optionType?: string,
): BetDefinitionLeg | undefined {
  const info = infos[getRunnerId(runner)];
  if (info?.runnerStatus !== RunnerStatus.ACTIVE) return undefined;
  const { marketId, selectionId } = runner;
  return {
    legType: 'SIMPLE_SELECTION',
    betRunners: [{ runner: { marketId, selectionId, handicap: info.handicap } }],
    winExpectedOdds: { fractionalOdds: info.trueOdds?.fractionalOdds ?? null },
    ...furtherFields,
    ...(optionType && { options: [{ optionType }] }),
  };
}
