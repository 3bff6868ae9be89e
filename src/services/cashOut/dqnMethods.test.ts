/*
 * Checks, with a fake client that records addresses, that long bet lists are split over several
 * requests and merged again.
 */
import { expect, test } from 'vitest';
import type { HttpClient } from '../http/httpTypes';
import { dqnMethods } from './dqnMethods';

test('a thousand bets are asked about in addresses that every server takes; each has its answer', async () => {
  const addresses: string[] = [];
  const api = {
    async get(address: string) {
      addresses.push(address);
      const betIds = new URL(address, 'https://x.example').searchParams.get('betIds')?.split(',') ?? [];
      // The first bet of each batch is left out of the answer, to show what becomes of bets
      // without one.
      return { data: Object.fromEntries(betIds.slice(1).map((betId) => [betId, { betId, tokenRewards: [{}] }])) };
    },
  };
  const { getBetQuotes, getBetTokens } = dqnMethods(api as unknown as HttpClient);
  // Ids of 15 digits: a thousand in one address would take over 15,000 characters.
  const betIds = Array.from({ length: 1000 }, (_, index) => String(1e14 + index));
  expect(Object.keys(await getBetQuotes.fetch(betIds).promise)).toContain(betIds.at(-1));
  expect(Math.max(...addresses.map(({ length }) => length))).toBeLessThan(2000);

  // What is offered for no longer isn't kept.
  const tokens = await getBetTokens.fetch(betIds).promise;
  // Unanswered bets keep their key, with undefined as the value.
  expect(Object.keys(tokens)).toHaveLength(1000);
  expect([tokens[betIds[0] ?? ''], tokens[betIds[1] ?? '']]).toEqual([undefined, [{}]]);
});
