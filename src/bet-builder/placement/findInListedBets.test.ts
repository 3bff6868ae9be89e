import { expect, test } from 'vitest';
import type { ChoiceBetDefinition } from '#/services/betBuilder/choiceBets';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { findInListedBets } from './findInListedBets';

test.each([
  ['Both Teams To Score: Yes | Total Goals: Over 2.5', true],
  ['Both Teams To Score | Total Goals: Over 2.5', true],
  ['Both Teams To Score: No | Total Goals: Over 2.5', false],
  ['Both Teams To Score | Total Goals: Under 2.5 | Total Corners: Over 9.5', false],
])('a bet of other odds in the list is the one on "%s": %s', (descriptions, isFound) => {
  const choices = descriptions
    .split(' | ')
    .map((description) => ({ id: description, sportexEventId: '1', description }));
  const listed = [
    { eventMarketDescription: 'Both Teams To Score', selectionName: 'Yes' },
    { eventMarketDescription: 'Total Goals', selectionName: 'Over 2.5' },
    { eventMarketDescription: 'Total Corners', selectionName: 'Under 9.5' },
  ].slice(0, choices.length);
  const bet = {
    currentSize: 5,
    betPrice: 4,
    operationInfo: [],
    legs: [{ parts: listed.map((part) => ({ ...part, eventId: '1' })) }],
  } as unknown as MyBetDetails;
  const definition = {
    stakePerLine: 5,
    choices: choices.map(({ id }) => ({ choiceId: id })),
    winExpectedOdds: { trueOdds: { decimalOdds: { decimalOdds: 3 } } },
  } as unknown as ChoiceBetDefinition;
  expect(findInListedBets([definition], choices, [bet]) !== undefined).toBe(isFound);
});

test('two bets of one press are found, though both are on the same player', () => {
  const names = ['Ann 2+ Goals: Yes', 'Ann v Bea Most Goals: Ann'];
  const choices = names.map((id) => ({ id, sportexEventId: '1', description: id }));
  const winExpectedOdds = { trueOdds: { decimalOdds: { decimalOdds: 9 } } };
  const definitions = choices.map(({ id }) => ({ stakePerLine: 5, choices: [{ choiceId: id }], winExpectedOdds }));
  const listed = [
    { eventMarketDescription: 'Ann v Bea Most Goals', selectionName: 'Ann' },
    { eventMarketDescription: 'Ann 2+ Goals', selectionName: 'Yes' },
  ].map((part) => ({
    betReceiptId: part.selectionName,
    currentSize: 5,
    betPrice: 4,
    operationInfo: [],
    legs: [{ parts: [{ ...part, eventId: 1 }] }],
  })) as unknown as MyBetDetails[];
  const answer = findInListedBets(definitions as unknown as ChoiceBetDefinition[], choices, listed);
  expect(answer?.result?.map(({ betReceiptId }) => betReceiptId)).toEqual(['Yes', 'Ann']);
});
