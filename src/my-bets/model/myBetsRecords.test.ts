import { expect, test } from 'vitest';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import {
  getWantedRecords,
  MY_BETS_STATE_RECORDS_INITIAL_STATE,
  outdate,
  receiveBets,
  replaceBets,
  requestMore,
} from './myBetsRecords';

/** The same numbers below `limit` for each seed. */
function createDice(seed: number) {
  let state = seed * 7919 + 13;
  return (limit: number) => (state = (state * 16807) % 2147483647) % limit;
}

/** What the customer reads after a return, down to the end, and what the service lists: without what has come since. */
function comeBack(seed: number, isSettled: boolean) {
  const roll = createDice(seed);
  let latest = 0;
  let latestTold = 0;
  let requests = 0;
  const createBets = (count: number) => Array.from({ length: count }, () => String((latest += 1))).toReversed();
  let listed = createBets(roll(100));
  let records = MY_BETS_STATE_RECORDS_INITIAL_STATE;
  const toBets = (betIds: readonly string[], hasEnded: boolean) =>
    betIds.map((betId): MyBetDetails => ({ betId, isSettled: hasEnded, legs: [], operationInfo: [], isSaved: false }));

  function load() {
    do {
      const [from, to] = getWantedRecords(records, isSettled);
      if (from === 1) latestTold = latest;
      const bets = toBets(listed.slice(from - 1, to), isSettled);
      const document = { bets, moreAvailable: to < listed.length, numberOfMatches: listed.length };
      records = receiveBets(records, document);
      if ((requests += 1) > 100) throw new Error('It asks without end.');
    } while (records.isLoadingBets);
  }
  function change() {
    const ended = isSettled ? [] : listed.filter(() => roll(10) === 0);
    listed = [...createBets(roll(2) * roll(45)), ...listed.filter((betId) => !ended.includes(betId))];
    // Of some the customer has seen how they ended.
    records = replaceBets(records, toBets(ended.slice(roll(5)), true));
  }
  function readOn() {
    records = requestMore(records);
    load();
  }

  load();
  for (let pages = roll(4); pages > 0 && records.moreAvailable; pages -= 1) readOn();
  const seen = records.bets[roll(records.bets.length + 1)];
  change();
  records = outdate(records, seen?.betId);
  load();
  for (let changes = roll(4); records.moreAvailable; changes -= 1) {
    if (changes > 0) change();
    readOn();
  }
  const read = records.bets.map(({ betId }) => betId).filter((betId) => listed.includes(betId));
  return { read, listed: listed.filter((betId) => Number(betId) <= latestTold) };
}

test.each([
  ['open', false],
  ['settled', true],
])('who comes back finds every one of their %s bets, whatever has come and gone', (_name, isSettled) => {
  for (let seed = 1; seed <= 2_000; seed += 1) {
    const { read, listed } = comeBack(seed, isSettled);
    if (read.join() !== listed.join()) expect({ seed, read }).toEqual({ seed, read: listed });
  }
});
