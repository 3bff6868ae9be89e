import type { ServiceResponse } from '../http/httpTypes';
import { entriesWith } from './readAnswer';
import { type MyBetDetails, toMyBetDetails, type WireBet } from './myBetRecords';

/** How the customer's bets are asked for. */
export const MY_BETS_PARAMS = {
  ASC: 'ASC',
  DESC: 'DESC',
  PLACEMENT_DATE: 'PLACEMENT_DATE',
  CLOSEST_START_TIME: 'CLOSEST_START_TIME',
  SETTLEMENT_DATE: 'SETTLEMENT_DATE',
} as const;
type Param = (typeof MY_BETS_PARAMS)[keyof typeof MY_BETS_PARAMS];
export const EVENT_PAGE_BETS_SORT_DIRECTION = MY_BETS_PARAMS.DESC;

/** How many bets one answer brings. */
export const MY_BETS_RECORDS_BATCH = 20;

export interface SortInstruction {
  sortDirection?: Param;
  sortParameter?: Param;
}

export interface MyBetsDocument {
  bets: MyBetDetails[];
  /** There are more bets than this page holds. */
  moreAvailable: boolean;
  numberOfMatches: number;
  /** Of the event whose bets were asked for. */
  eventId?: number | string;
}

type MyBetsAnswer = Partial<Omit<MyBetsDocument, 'bets'>> & { bets?: WireBet[] };

const toMyBetsDocument = ({ bets, moreAvailable, numberOfMatches, eventId }: MyBetsAnswer): MyBetsDocument => ({
  bets: entriesWith(bets ?? [], 'betId').map(toMyBetDetails),
  moreAvailable: moreAvailable ?? false,
  numberOfMatches: numberOfMatches ?? 0,
  ...(eventId && { eventId }),
});

export function parseMyBetsResponse({ data, config }: ServiceResponse<MyBetsAnswer>): MyBetsDocument {
  // A customer with open bets must not be told that there are none.
  if (!Array.isArray(data.bets) && data.numberOfMatches !== 0) throw new Error('The answer has no list of bets');
  // Whatever such an answer says of further pages: there is nothing to ask for.
  if (!data.numberOfMatches && !data.bets?.length) return { bets: [], moreAvailable: false, numberOfMatches: 0 };
  const askedFor = config.metaData?.eventId as number | string | undefined;
  const document = toMyBetsDocument(askedFor ? { ...data, eventId: askedFor } : data);
  if (data.bets?.length && document.bets.length === 0) throw new Error('The answer has no list of usable bets');
  return document;
}

export const mergeMyBetsDocuments = (parts: readonly MyBetsDocument[]): MyBetsDocument => ({
  bets: parts.flatMap(({ bets }) => bets),
  moreAvailable: parts.some(({ moreAvailable }) => moreAvailable),
  numberOfMatches: parts.reduce((sum, { numberOfMatches }) => sum + numberOfMatches, 0),
});
