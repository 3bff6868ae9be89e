import { expect, test } from 'vitest';
import { qibMethods, qpbMethods } from './choiceMethods';

test('a placed bet is told with the whole number of its price, whatever stands in place of its choices', async () => {
  const placed = { betNo: 1, betPrice: { americanDisplayOdds: { americanOdds: 104.2, americanOddsInt: 104 } } };
  const answerWith = async (choices: unknown) => {
    const betPrice = { americanDisplayOdds: { americanOdds: 104.2 } };
    const data = { respCode: 'SUCCESS', result: [{ ...placed, betPrice, choices }] };
    const { placeObpBet } = qpbMethods({ post: async () => ({ status: 200, data }) } as never);
    return (await placeObpBet({} as never).promise).result;
  };
  expect([await answerWith({}), await answerWith([{}]), await answerWith([{ id: '1.1-1' }])]).toEqual([
    [placed],
    [placed],
    [{ ...placed, choices: [{ id: '1.1-1' }] }],
  ]);
});

test('a quote without the whole numbers of its prices has them all the same, and one that names nothing stands beside it', async () => {
  const winAvgOdds = { americanDisplayOdds: { americanOdds: -110.4 } };
  const edgeOffers = [{ edge: 'PRICE_BOOST', edgePrice: { americanDisplayOdds: { americanOdds: 104.2 } } }];
  const unnamed = { choices: {}, choiceCombinations: {}, edgeOffers: {}, features: {} };
  const data = { betCombinations: [{ choices: ['1.1-1'], winAvgOdds, edgeOffers }, unnamed], choiceFailures: [] };
  const { getQuoteForChoices } = qibMethods({ get: async () => ({ status: 200, data }) } as never);
  const { betCombinations } = await getQuoteForChoices({ choices: ['1.1-1'] }).promise;
  const [bet] = betCombinations;
  const prices = [bet?.winAvgOdds, bet?.edgeOffers?.[0]?.edgePrice];
  expect(prices.map((odds) => odds?.americanDisplayOdds?.americanOddsInt)).toEqual([-110, 104]);
  expect(betCombinations[1]).toEqual({ choiceCombinations: [] });
});

test('a quote that names some of its choices alone, or none of those that it lists, is of no bet that can be told', async () => {
  const quoteOf = (...choiceCombinations: object[]) => ({ betType: 'DOUBLE', choiceCombinations });
  const [named, unnamed] = [{ choiceId: '1.1-1' }, { legGroup: 'SGM-1' }];
  const betCombinations = [quoteOf(unnamed, unnamed), quoteOf(named, unnamed), quoteOf(named, named)];
  const answer = { status: 200, data: { betCombinations, choiceFailures: [] } };
  const { getCombinationQuoteForChoices } = qibMethods({ post: async () => answer } as never);
  const quote = await getCombinationQuoteForChoices({ choices: [] }).promise;
  expect(quote.betCombinations).toMatchObject([quoteOf(named, named)]);
});
