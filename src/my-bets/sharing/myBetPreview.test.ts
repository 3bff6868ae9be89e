import { beforeAll, expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { OddsDisplayType } from '#/store/maths/displayOdds';
import { betOf, legOn } from '../model/testBets';
import { buildMyBetsBetPreview, stripParentheticals } from './myBetPreview';

beforeAll(() => void createTestFlags({}));
const preview = (...bet: Parameters<typeof betOf>) =>
  buildMyBetsBetPreview(betOf(...bet), OddsDisplayType.AMERICAN, 'NJ');

test('a picture shows a straight bet at the price of its leg, and a total with its line', () => {
  const legs = [legOn({ selectionName: 'Over', handicap: 45.5, eventMarketDescription: 'Total Points' })];
  expect(preview({ legs, betPrices: { betPrice: { americanPrice: 250 } } })).toMatchObject({
    betType: 'straight',
    combinedOdds: '+100',
    legs: [
      {
        marketId: '1.1',
        selectionId: 7,
        selectionName: 'Over 45.5',
        price: '+100',
        startTime: 'Sun, Sep 13, 1:05 PM ET',
      },
    ],
  });
});

test('the legs of a same game parlay stand together; one without ids is left out', () => {
  const legs = [
    legOn({ selectionName: 'Alone' }),
    legOn({ selectionName: 'First', groupRef: ['a'] }),
    legOn({ selectionName: 'Gone', groupRef: ['a'], marketId: undefined }),
    legOn({ selectionName: 'Second', groupRef: ['a'] }),
  ];
  const groupsDefinition = [{ ref: ['a'], category: 'SGM' }];
  const bet = preview({ betType: 'TREBLE', legs, groupsDefinition, betPrices: { betPrice: { americanPrice: 250 } } });
  expect(bet).toMatchObject({ betType: 'sgpPlus', combinedOdds: '+250' });
  expect(bet?.legs.map(({ selectionName }) => selectionName)).toEqual(['First', 'Second', 'Alone']);
});

test('there is no picture of a round robin', () => {
  expect(preview({ betType: 'DOUBLE', numLines: 3, legs: [legOn(), legOn(), legOn()] })).toBeUndefined();
});

test.each([
  ['Bears (J. Doe) @ Otters (K. (Kit) Roe)', 'Bears @ Otters'],
  ['(Women)', ''],
  ['Bears (W @ Otters', 'Bears (W @ Otters'],
])('%s is told as "%s"', (text, shown) => expect(stripParentheticals(text)).toBe(shown));
