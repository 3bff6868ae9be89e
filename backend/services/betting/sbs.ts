/*
 * Serves saved bets and shared group bets over HTTP. Each route checks the caller, reads the body
 * if it needs one, and leaves the work to the functions for saved or shared bets. Their results
 * are turned into the client's shape here, for saved bets with the caller's country, because that
 * decides which prices are on offer.
 */
import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { readInput } from '../../refusal.ts';
import {
  countryOf,
  requireApplicationKey,
  requireRegion,
  requireSession,
  service,
  type ServiceCall,
} from '../service.ts';
import { deleteKeptBet, deleteKeptLeg, findKeptBet, listKeptBets, saveBet, toSavedBet } from './savedBets.ts';
import { addLeg, createGroup, findGroup, listGroupsOf, removeLeg, toListEntry, toSharedBet } from './sharedBets.ts';

/**
 * One leg with at least one selection. Saving a bet takes a list of these, while adding to a group
 * bet takes a single one as its whole body.
 */
const leg = v.object({
  parts: v.pipe(v.array(v.object({ marketId: v.string(), selectionId: v.number() })), v.nonEmpty()),
});
const betToSave = v.object({ legs: v.pipe(v.array(leg), v.nonEmpty()) });

/**
 * The order decides which refusal a caller gets when several apply: application key, then region,
 * then session.
 */
function requireCustomer(call: ServiceCall) {
  requireApplicationKey(call);
  requireRegion(call);
  return requireSession(call).customer;
}

export const savedBetsService = service(HostType.SBS, {
  'GET /sbs/saved-bets': (call) => ({
    savedBets: listKeptBets(call.world, requireCustomer(call)).map((bet) =>
      toSavedBet(call.world, bet, countryOf(call)),
    ),
  }),
  'GET /sbs/saved-bets/:betId': (call) =>
    toSavedBet(call.world, findKeptBet(call.world, requireCustomer(call), call.params.betId), countryOf(call)),
  'POST /sbs/saved-bets': (call) => {
    // The customer is settled before the body is read, so a caller without a session doesn't get
    // as far as the input checks.
    const customer = requireCustomer(call);
    return toSavedBet(call.world, saveBet(call.world, customer, readInput(betToSave, call.body).legs), countryOf(call));
  },
  'DELETE /sbs/saved-bets/:betId': (call) => {
    deleteKeptBet(call.world, requireCustomer(call), call.params.betId);
    return {};
  },
  'DELETE /sbs/saved-bets/:betId/:legId': (call) => {
    deleteKeptLeg(call.world, requireCustomer(call), call.params.betId, call.params.legId);
    return {};
  },

  'GET /sbs/shared-bets': (call) => listGroupsOf(call.world, requireCustomer(call)).map(toListEntry),
  'GET /sbs/shared-bets/:betId': (call) =>
    toSharedBet(call.world, requireCustomer(call), findGroup(call.world, call.params.betId)),
  'GET /sbs/shared-bets/:betId/summary': (call) => {
    // The summary is the same for each customer, so the result of this call isn't used. It is here
    // to turn away callers who fail the checks.
    requireCustomer(call);
    return toListEntry(findGroup(call.world, call.params.betId));
  },
  'POST /sbs/shared-bets': (call) => {
    const customer = requireCustomer(call);
    return toSharedBet(call.world, customer, createGroup(call.world, customer));
  },
  'POST /sbs/shared-bets/:betId': (call) => {
    const customer = requireCustomer(call);
    const { parts } = readInput(leg, call.body);
    return toSharedBet(call.world, customer, addLeg(call.world, customer, call.params.betId, parts));
  },
  'DELETE /sbs/shared-bets/:betId/:legId': (call) => {
    // Needed twice: removeLeg compares it with the contributor of the leg, and toSharedBet marks
    // what belongs to this customer.
    const customer = requireCustomer(call);
    return toSharedBet(call.world, customer, removeLeg(call.world, customer, call.params.betId, call.params.legId));
  },
});
