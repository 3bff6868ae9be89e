/*
 * Lists, creates and reads shared bets and changes their legs. Reading and creating reject when
 * they fail, while adding or removing a leg resolves to a `SharedBetLegResult` either way. The
 * failures of those two pass through `mapToPassTheLegErrorResponse`. Missing ids and empty legs
 * are caught before a request is made, and these checks throw at once.
 */
import { HostType } from '#/config/environment/hostTypes';
import type { Needs } from '../documents/needs';
import { path } from '../http/addresses';
import type { HttpClient, OperationHandle, ServiceResponse } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import { mapToPassTheLegErrorResponse, type SharedBetLegResult } from './legResult';

export interface SharedBetPart {
  id?: string;
  marketId: string;
  selectionId: number;
  selectionName?: string;
  handicap?: number;
  eventDescription?: string;
  eventMarketDescription?: string;
}

export interface SharedBetLeg {
  id: string;
  /** The customer added this leg and may remove it. */
  isOwner?: boolean;
  parts?: SharedBetPart[];
  contributedBy?: { displayName?: string; avatarSrc?: string };
}

/** A betslip to which friends add legs. */
export interface SharedBet {
  id: string;
  createdAt?: string;
  isOwner?: boolean;
  ownerName?: string;
  legs?: SharedBetLeg[];
}

/**
 * Counts the legs instead of carrying them; it serves both the list and the summary of one bet.
 */
export interface SharedBetListEntry {
  id: string;
  ownerName?: string;
  totalLegs?: number;
  savedDate?: string;
}

interface LegToShare {
  parts: { marketId: string; selectionId: number }[];
}

/**
 * Blanks count as empty, so '  ' is refused like ''. The error is thrown before there is a handle,
 * so a `catch` on the promise would not see it.
 */
function requireId(id: string | undefined, name: string) {
  if (!id?.trim()) throw new Error(`${name} is required and cannot be empty`);
}
const requireBetId = (betId: string | undefined) => requireId(betId, 'Shared bet ID');

/** Whoever adds or removes a leg always gets a result: a failure tells the customer what to do. */
function toLegResult({ promise, cancelToken }: OperationHandle<SharedBetLegResult>) {
  // A rejection of whatever kind ends as `isSuccess: false`, a lost connection included. The
  // cancel token is passed on unchanged so that the request can still be cancelled.
  return { promise: promise.catch(mapToPassTheLegErrorResponse), cancelToken };
}

export function sharedBetsMethods(api: HttpClient) {
  const bets = requestsTo(api, {
    host: HostType.SBS,
    requiresRegion: true,
    requiresAuth: true,
    requiresApplicationKey: true,
  });
  // Adding and removing a leg both answer with the whole bet, so the caller need not ask for it
  // again.
  const toSuccess = ({ data }: ServiceResponse<SharedBet>): SharedBetLegResult => ({ isSuccess: true, data });
  const needs: Needs<SharedBet> = { id: 'any' };
  // The same mapping serves twice: here for refusals that the request layer hands over, and in
  // `toLegResult` for whatever still rejects.
  const answerRefusal = mapToPassTheLegErrorResponse;

  return {
    getSharedBets: { fetch: () => bets.get<SharedBetListEntry[]>('/sbs/shared-bets', { needs: [{ id: 'any' }] }) },
    getSharedBet: {
      fetch(betId: string) {
        requireBetId(betId);
        return bets.get<SharedBet>(path`/sbs/shared-bets/${betId}`, { needs });
      },
    },
    /** Any id may be asked for: the empty one has no summary. */
    getSharedBetSummary: {
      // There is no `requireBetId` here, unlike in `getSharedBet`, so an empty id leads to a
      // request and not to an error.
      fetch: (betId: string) =>
        bets.get<SharedBetListEntry>(
          betId === '' ? '/sbs/shared-bets//summary' : path`/sbs/shared-bets/${betId}/summary`,
          { needs },
        ),
    },
    createSharedBet: { fetch: () => bets.post<SharedBet>('/sbs/shared-bets', undefined, { needs }) },
    addSharedBetLeg: {
      fetch(betId: string, leg: LegToShare) {
        requireBetId(betId);
        // The leg itself is checked too, although its type promises it: a missing leg, missing
        // parts and an empty list all end in this message.
        if (!leg?.parts?.length) throw new Error('Bet leg must contain at least one part');
        return toLegResult(bets.post(path`/sbs/shared-bets/${betId}`, leg, { needs, answerRefusal }, toSuccess));
      },
    },
    deleteSharedBetLeg: {
      fetch(betId: string, legId: string) {
        requireBetId(betId);
        // Without a leg id the address would end right after the bet, so both ids are checked
        // before it is built.
        requireId(legId, 'Shared bet leg ID');
        return toLegResult(bets.delete(path`/sbs/shared-bets/${betId}/${legId}`, { needs, answerRefusal }, toSuccess));
      },
    },
  };
}
