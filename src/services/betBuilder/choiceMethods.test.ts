import { expect, test } from 'vitest';
import { qibMethods, qpbMethods } from './choiceMethods';

test('a placed bet is told, whatever stands in place of its choices', async () => {
  const placed = { betNo: 1, betReceiptId: 'O/1' };
  const answerWith = async (choices: unknown) => {
    const data = { respCode: 'SUCCESS', result: [{ ...placed, choices }] };
    const { placeObpBet } = qpbMethods({ post: async () => ({ status: 200, data }) } as never);
    return (await placeObpBet({} as never).promise).result;
  };
  expect([await answerWith({}), await answerWith([{}]), await answerWith([{ id: '1.1-1' }])]).toEqual([
    [placed],
    [placed],
    [{ ...placed, choices: [{ id: '1.1-1' }] }],
  ]);
});

test('a quote without the whole number of its price has it all the same, and one that names no choices stands beside it', async () => {
  const winAvgOdds = { americanDisplayOdds: { americanOdds: -110.4 } };
  const unnamed = { choices: {}, choiceCombinations: {} };
  const data = { betCombinations: [{ choices: ['1.1-1'], winAvgOdds }, unnamed], choiceFailures: [] };
  const { getQuoteForChoices } = qibMethods({ get: async () => ({ status: 200, data }) } as never);
  const { betCombinations } = await getQuoteForChoices({ choices: ['1.1-1'] }).promise;
  expect(betCombinations[0]?.winAvgOdds?.americanDisplayOdds?.americanOddsInt).toBe(-110);
  expect(betCombinations[1]?.choiceCombinations).toEqual([]);
});
