import { randomUUID } from 'node:crypto';
import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { type ChoiceBetAnswer, ChoiceBetRespCode } from '#/services/betBuilder/choiceDocuments';
import { PlaceBetRespCode } from '#/services/documents/betting';
import { Edge } from '#/rewards/model/edges';
import { readInput } from '../../refusal.ts';
import { expectedOdds, placeBets, stakedBet } from '../betting/spb.ts';
import { requireApplicationKey, requireSession, service } from '../service.ts';
import { partOf } from './choices.ts';

const edgeContext = v.object({
  edge: v.picklist(Object.values(Edge)),
  tokenId: v.optional(v.union([v.number(), v.string()])),
  generosity: v.optional(v.number()),
});
const placement = v.object({
  acceptLowerOdds: v.optional(v.boolean(), false),
  useAvailableBonus: v.optional(v.boolean(), false),
  betDefinitions: v.pipe(
    v.array(
      v.object({
        ...stakedBet,
        choices: v.array(
          v.object({
            choiceId: v.string(),
            winExpectedOdds: expectedOdds,
            edgeContexts: v.optional(v.array(edgeContext)),
          }),
        ),
      }),
    ),
    v.nonEmpty(),
  ),
});

export const choicePlacementService = service(HostType.QPB, {
  /** The betslip's placement, with choices in place of selections. */
  'POST /api/sports/fixedodds/transactional/v1/placeChoiceBet': (call): ChoiceBetAnswer => {
    requireApplicationKey(call);
    requireSession(call);
    const { betDefinitions, ...settings } = readInput(placement, call.body);
    const { respCode, failureReason, result } = placeBets(call, {
      ...settings,
      customerRef: randomUUID(),
      betDefinitions: betDefinitions.map(({ choices, ...bet }) => ({
        ...bet,
        legs: choices.map(({ choiceId, ...leg }) => ({ ...leg, betRunners: [{ runner: partOf(choiceId) }] })),
      })),
    });
    const isPlaced = respCode === PlaceBetRespCode.SUCCESS;
    return {
      respCode: isPlaced ? ChoiceBetRespCode.SUCCESS : ChoiceBetRespCode.BET_PLACEMENT_FAILURE,
      failureReason,
      result: betDefinitions.map(({ betNo, choices }, index) => {
        const { resultCode = '', legs: _legs, runners: _runners, ...placed } = result?.[index] ?? {};
        const [first] = choices;
        return {
          ...placed,
          betNo,
          resultCode,
          choices: choices.map(({ choiceId }) => ({ id: choiceId })),
          edgeContexts: first?.edgeContexts?.map(({ generosity }) => ({ generosity })),
          ...(isPlaced && { betPlacedTime: new Date(call.world.clock.now()).toISOString() }),
        };
      }),
    };
  },
});
