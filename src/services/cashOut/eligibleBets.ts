import type { MyBetLegPart } from '../documents/myBetRecords';
import type { CashOutQuote } from './dqnMethods';

/** How long an offer to cash out holds when nobody renews it, in milliseconds. */
export const CASHOUT_TOKEN_TTL = 30_000;

/** A selection of the bet. */
export interface CashOutLeg extends Pick<
  MyBetLegPart,
  'eventId' | 'eventTypeId' | 'eventMarketDescription' | 'competitionName' | 'inPlay'
> {
  /** Where it is given, it counts. */
  isInplay?: boolean;
}

/** A placed bet that can be cashed out. */
export interface CashOutRecord {
  /** Milliseconds since 1970. */
  expires: number;
  quote: {
    status?: string;
    betId: number | string;
    legs?: CashOutLeg[];
    potentialWin?: number;
    quoteResult?: CashOutQuote;
    betType?: string;
    numLines?: number;
    isSGP?: boolean;
  };
}

/** By bet id. */
export type EligibleBetsAnswer = Readonly<Record<string, Partial<Pick<CashOutRecord, 'quote'>>>>;

export function readEligibleBets(answer: EligibleBetsAnswer, now = Date.now()): Record<string, CashOutRecord> {
  return Object.fromEntries(
    Object.entries(answer).flatMap(([betId, { quote }]) =>
      quote ? [[betId, { expires: now + CASHOUT_TOKEN_TTL, quote }]] : [],
    ),
  );
}
