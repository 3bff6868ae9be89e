/*
 * Binds the saved-bet operations of one customer to an HTTP client. `requestsTo` settles the host,
 * the region, the login and the application key once, and the operations built on it add their
 * address, their body and what they need of the answer. Reads and deletions hand back the handle
 * of the request as it is. Saving differs: a refusal with 403 arrives as an ordinary result, so a
 * caller has to look at `isSuccess` as well as catch errors.
 */
import { HostType } from '#/config/environment/hostTypes';
import { path } from '../http/addresses';
import { ApiErrorCodes } from '../http/apiErrorCodes';
import type { HttpClient } from '../http/httpTypes';
import { requestsTo } from '../http/requests';

interface BetPrices {
  decimalPrice?: number;
  americanPrice?: number;
}

export interface SavedBetPart {
  prices?: BetPrices;
  /** False marks the leg and the bet as unavailable. */
  isAvailable?: boolean;
  marketId: string;
  selectionId: number;
  selectionName?: string;
  handicap?: number;
  eventId?: number;
  eventDescription?: string;
  eventMarketDescription?: string;
  eventTypeId?: number;
  competitionId?: number;
  competitionName?: string;
  comp?: string;
  marketLevel?: string;
  marketType?: string;
  externalMarketId?: string;
  startTime?: string;
  inPlay?: boolean;
  groupRef?: string[];
  overOrUnder?: string;
  primaryLogoUrl?: string;
  secondaryLogoUrl?: string;
  isScoreAvailable?: boolean;
}

export interface SavedBet {
  id: string;
  betType?: string;
  prices?: BetPrices;
  savedDate?: string;
  isSGP?: boolean;
  groupsDefinition?: unknown[];
  isShareable?: boolean;
  links?: unknown[];
  legs?: { id: string; legType?: string; parts?: SavedBetPart[] }[];
}

/**
 * A part is named by its market and selection alone; the names and prices in a `SavedBet` belong
 * to the answer.
 */
export interface BetToSave {
  legs: { parts: { marketId: string; selectionId: number }[] }[];
}

const SaveBetErrorType = { MAX_SAVED_BETS_REACHED: 'MAX_SAVED_BETS_REACHED' } as const;

/**
 * `isSuccess` tells the two shapes apart, so `errorType` and `statusCode` can be read only once it
 * is known to be false.
 */
type SaveBetResult =
  | { isSuccess: true }
  | {
      isSuccess: false;
      errorType: typeof SaveBetErrorType.MAX_SAVED_BETS_REACHED;
      description?: string;
      statusCode: number;
    };

type Id = number | string;

/** Bets that the customer keeps for later. */
export function savedBetMethods(api: HttpClient) {
  const bets = requestsTo(api, {
    host: HostType.SBS,
    requiresRegion: true,
    requiresAuth: true,
    requiresApplicationKey: true,
  });
  return {
    getSavedBets: {
      // The list comes wrapped in an object under `savedBets`, whereas a bet asked for by id is
      // itself the answer.
      fetch: () => bets.get<{ savedBets: SavedBet[] }>('/sbs/saved-bets', { needs: { savedBets: [{ id: 'any' }] } }),
    },
    getSavedBet: { fetch: (betId: Id) => bets.get<SavedBet>(path`/sbs/saved-bets/${betId}`, { needs: { id: 'any' } }) },
    saveBet: {
      /** The service refuses with 403 once the customer has saved as many bets as there can be. */
      fetch: (bet: BetToSave) =>
        bets.post<unknown, SaveBetResult>(
          '/sbs/saved-bets',
          bet,
          {
            needs: 'success',
            // A 403 becomes a result; everything else is thrown again, as the response if there is
            // one and otherwise as the refusal itself. Whoever catches must be ready for both
            // shapes.
            answerRefusal(refusal) {
              const { response } = refusal;
              if (response?.status !== ApiErrorCodes.FORBIDDEN) throw response ?? refusal;
              return {
                isSuccess: false,
                errorType: SaveBetErrorType.MAX_SAVED_BETS_REACHED,
                description: (response.data as { message?: string } | undefined)?.message,
                statusCode: response.status,
              };
            },
          },
          () => ({ isSuccess: true }),
        ),
    },
    deleteSavedBet: { fetch: (betId: Id) => bets.delete(path`/sbs/saved-bets/${betId}`, { needs: 'success' }) },
    deleteSavedBetLeg: {
      // The leg is addressed within its bet: bet 7 and leg 2 give `/sbs/saved-bets/7/2`. Swapping
      // the two arguments would still compile, as both are an `Id`.
      fetch: (betId: Id, legId: Id) => bets.delete(path`/sbs/saved-bets/${betId}/${legId}`, { needs: 'success' }),
    },
  };
}
