import { expect, test } from 'vitest';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import type { Attempt, SentBets } from './attemptNotes';
import { findOwnBets, type ListedBetsReader } from './findOwnBets';

type Game = SentBets & { game: string };

const attemptOf = (pressedAt: number, game: string) =>
  ({ pressedAt, serverTimeOffset: 0, bets: { game } }) as Attempt<Game>;
const listedAt = (minute: number, betType: string) =>
  ({ betReceiptId: `O/${minute}`, placedDate: `2026-09-13T12:0${minute}:00Z`, betType }) as MyBetDetails;

/** Like the bet builder's: it knows a bet by its game. */
const reader: ListedBetsReader<Game, MyBetDetails> = {
  findInListedBets: ({ game }, listed) => listed.find(({ betType }) => betType === game),
  listReceipts: ({ betReceiptId }) => [betReceiptId],
};

test('bets that look alike are told once all are there, each as its own', () => {
  const [first, second, other] = [attemptOf(1, 'Bears'), attemptOf(2, 'Bears'), attemptOf(3, 'Lions')];
  const find = (own: Attempt<Game>, ...listed: MyBetDetails[]) => {
    const others = [other, second, first].filter((attempt) => attempt !== own);
    return findOwnBets(reader, [own, ...others], listed)?.betReceiptId;
  };
  const [bears, laterBears, lions] = [listedAt(4, 'Bears'), listedAt(6, 'Bears'), listedAt(5, 'Lions')];
  expect([first, second, other].map((own) => find(own, lions, bears))).toEqual([undefined, undefined, 'O/5']);
  expect([first, second, other].map((own) => find(own, laterBears, lions, bears))).toEqual(['O/4', 'O/6', 'O/5']);
});

test('a bet that was there before a later press for the like is that of the first', () => {
  const bet = listedAt(4, 'Bears');
  const later = attemptOf(Date.parse('2026-09-13T12:05:00Z'), 'Bears');
  expect(findOwnBets(reader, [attemptOf(1, 'Bears'), later], [bet])).toBe(bet);
});
