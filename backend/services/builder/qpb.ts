/*
 * Takes a placement written in choices, rewrites it as one of selections, lets placeBets do the
 * work and translates the answer back. The answer's bets are matched to the request's by index, so
 * both translations must keep the order and number of bets. The region isn't read from the
 * request's own header but from the reference that the quote gave out.
 */
import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { type ChoiceBetAnswer, ChoiceBetRespCode } from '#/services/betBuilder/choiceBets';
import { PlaceBetRespCode } from '#/services/documents/betting';
import { Edge } from '#/rewards/model/edges';
import { readInput } from '../../refusal.ts';
import { expectedOdds, placeBets, placementSettings, stakedBet } from '../betting/spb.ts';
import { tokenId } from '../betting/rewardIds.ts';
import { requireApplicationKey, requireSession, service } from '../service.ts';
import { partOf } from './choices.ts';
import { inQuotedRegion, removeRegion } from './quotedRegion.ts';

const edgeContext = v.object({
  edge: v.picklist(Object.values(Edge)),
  tokenId,
  generosity: v.optional(v.number()),
});
/**
 * Settings and stakes use the same schemas as the betslip's placement, so a change there applies
 * here too. At least one bet is required.
 */
const placement = v.object({
  ...placementSettings,
  betDefinitions: v.pipe(
    v.array(
      v.object({
        ...stakedBet,
        betFee: v.optional(v.number()),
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
  /** The betslip's placement, with choices in place of selections. What is wrong with one of them is said of its bet. */
  'POST /api/sports/fixedodds/transactional/v1/placeChoiceBet': (call): ChoiceBetAnswer => {
    requireApplicationKey(call);
    requireSession(call);
    const { betDefinitions, ...settings } = readInput(placement, call.body);
    // The first bet's reference sets the region for the whole call, and each reference loses its
    // prefix below: 'XY:17' gives region 'XY' and reference '17'. Each choice becomes a leg with a
    // single runner.
    const { respCode, failureReason, result } = placeBets(inQuotedRegion(call, betDefinitions[0]?.betReference), {
      ...settings,
      betDefinitions: betDefinitions.map(({ choices, betFee, betReference, ...bet }) => ({
        ...bet,
        betReference: removeRegion(betReference),
        betFee: betFee === undefined ? undefined : { value: betFee },
        legs: choices.map(({ choiceId, ...leg }) => ({ ...leg, betRunners: [{ runner: partOf(choiceId) }] })),
      })),
    });
    const isPlaced = respCode === PlaceBetRespCode.SUCCESS;
    return {
      respCode: isPlaced ? ChoiceBetRespCode.SUCCESS : ChoiceBetRespCode.BET_PLACEMENT_FAILURE,
      failureReason,
      result: betDefinitions.map(({ betNo, choices }, index) => {
        // Legs and runners are taken out so that the spread below doesn't send them. If the result
        // has no entry at this index, the empty object still yields an answer for the bet.
        const { resultCode, legs: _legs, runners, ...placed } = result?.[index] ?? {};
        const [first] = choices;
        // A failure of the first runner goes before the bet's own code, as it says more closely
        // what went wrong. The time is given only if the placement as a whole succeeded.
        return {
          ...placed,
          betNo,
          resultCode: runners?.[0]?.failureCode ?? resultCode,
          choices: choices.map(({ choiceId }) => ({ id: choiceId })),
          edgeContexts: first?.edgeContexts?.map(({ edge, generosity }) => ({ edge, generosity })),
          ...(isPlaced && { betPlacedTime: new Date(call.world.clock.now()).toISOString() }),
        };
      }),
    };
  },
});
