import * as v from 'valibot';
import { MY_BETS_PARAMS, MY_BETS_RECORDS_BATCH } from '#/services/documents/myBets';
import { commaSeparated, readInput } from '../../refusal.ts';
import type { Bet } from '../../world/book/bookTypes.ts';
import {
  bookmakerOf,
  regionOf,
  requireApplicationKey,
  requireRegion,
  requireSession,
  type ServiceCall,
} from '../service.ts';
import { toBetRecord } from './betRecords.ts';

const position = v.pipe(v.string(), v.digits(), v.transform(Number));
const query = v.object({
  _ak: v.pipe(v.string(), v.nonEmpty()),
  isSettled: v.optional(v.picklist(['true', 'false'])),
  fromRecord: v.optional(position, '1'),
  toRecord: v.optional(position, String(MY_BETS_RECORDS_BATCH)),
  sortDir: v.optional(v.picklist([MY_BETS_PARAMS.ASC, MY_BETS_PARAMS.DESC]), MY_BETS_PARAMS.DESC),
  sortParam: v.optional(
    v.picklist([MY_BETS_PARAMS.PLACEMENT_DATE, MY_BETS_PARAMS.CLOSEST_START_TIME, MY_BETS_PARAMS.SETTLEMENT_DATE]),
    MY_BETS_PARAMS.PLACEMENT_DATE,
  ),
  betIds: v.optional(commaSeparated),
  eventIds: v.optional(commaSeparated),
  disableLiveEventLinks: v.optional(v.string()),
});

const partsOf = ({ legs }: Bet) => legs.flatMap(({ parts }) => parts);
const sortKeys = {
  PLACEMENT_DATE: ({ placedAt }: Bet) => placedAt,
  SETTLEMENT_DATE: ({ settledAt }: Bet) => settledAt ?? 0,
  /** Of the games that still decide it: a parlay whose first game is over waits for its next one. */
  CLOSEST_START_TIME: (bet: Bet) =>
    Math.min(...partsOf(bet).flatMap(({ parent, result }) => (result || !parent ? [] : Date.parse(parent.openDate)))),
};

/** A page of the customer's bets; records are counted from 1. */
export function fetchMyBets(call: ServiceCall) {
  requireApplicationKey(call);
  requireRegion(call);
  const { customer } = requireSession(call);
  const wanted = readInput(query, call.query);
  const region = regionOf(call);
  const isWanted = (bet: Bet) =>
    (!bet.region || bet.region === region) &&
    (wanted.isSettled === undefined || (wanted.isSettled === 'true') === (bet.state !== 'open')) &&
    (wanted.betIds?.includes(String(bet.betId)) ?? true) &&
    (!wanted.eventIds || partsOf(bet).some(({ market }) => wanted.eventIds?.includes(String(market.eventId))));

  const bookmaker = bookmakerOf(call.world);
  const sortKey = sortKeys[wanted.sortParam];
  const direction = wanted.sortDir === MY_BETS_PARAMS.ASC ? 1 : -1;
  const matches = bookmaker
    .betsOf(customer)
    .filter(isWanted)
    .toSorted((first, second) => direction * (sortKey(first) - sortKey(second) || first.betId - second.betId));
  const hasLinks = wanted.disableLiveEventLinks !== 'true';
  return {
    bets: matches
      .slice(Math.max(wanted.fromRecord - 1, 0), wanted.toRecord)
      .map((bet) => toBetRecord(call.world, bet, bookmaker.rewardOf(customer, bet.rewardId), hasLinks)),
    moreAvailable: matches.length > wanted.toRecord,
    numberOfMatches: matches.length,
  };
}
