import { expect, test } from 'vitest';
import type { BetDefinition } from '#/services/betting/betDefinitions';
import type { PlaceBetResultCode } from '#/services/documents/betting';
import { bet, documentOf } from '../model/receipts/testPlacements';
import { separatePlacedBets } from './separatePlacedBets';

const taken = (betNo: number) => bet(betNo, { resultCode: 'SUCCESS' });
const refused = (betNo: number, resultCode: PlaceBetResultCode = 'INSUFFICIENT_FUNDS') => ({ betNo, resultCode });

test.each([
  ['all taken', 'SUCCESS', [taken(1), taken(2)], [1, 2]],
  ['no codes', 'SUCCESS', [bet(1), bet(2, { resultCode: '' as never })], [1, 2]],
  ['some taken, called a success', 'SUCCESS', [taken(1), refused(2)], [1]],
  ['some taken, called a failure', 'FAILURE', [refused(1), taken(2)], [2]],
  ['none taken, called a success', 'SUCCESS', [refused(1), refused(2)], undefined],
  ['one that fell with the other', 'FAILURE', [refused(1), { betNo: 2, resultCode: 'SUCCESS' }], undefined],
  ['a success without bets', 'SUCCESS', [], []],
] as const)('%s', (_name, respCode, result, placed) => {
  const sent: BetDefinition[] = [{ betNo: 1 }, { betNo: 2 }];
  const separated = separatePlacedBets(documentOf({ respCode, result: [...result] }), sent);
  expect(separated?.doc.results.map(({ betNo }) => betNo)).toEqual(placed);
  if (placed?.length) expect(separated?.betDefinitions.map(({ betNo }) => betNo)).toEqual(placed);
  if (placed?.length) expect(separated?.unplacedBets).toBe(2 - placed.length);
});
