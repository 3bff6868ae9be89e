import { expect, test } from 'vitest';
import { sibMethods } from './sibMethods';

test('a price that names no selection costs the customer none of the others', async () => {
  const odds = { decimalDisplayOdds: { decimalOdds: 2.5 } };
  const data = {
    betCombinations: [{ winAvgOdds: odds }],
    winRunnerOdds: [{ odds }, { runner: { marketId: '1', selectionId: 7 }, odds }],
  };
  const { getImplyBetsDataForEditedBettingOpportunity: operation } = sibMethods({
    post: async () => ({ status: 200, data }),
  } as never);
  const { runnerIdsAndOdds } = await operation.fetch([{ marketId: '1', selectionId: 7 }]).promise;
  expect(runnerIdsAndOdds).toMatchObject({ '1-7': { decimalOdds: 2.5 } });
});

test('a parlay is priced, though an empty record stands in place of its features', async () => {
  const data = {
    betCombinations: [
      { betType: 'DOUBLE', features: {} },
      { betType: 'SINGLE', features: ['SGM'] },
    ],
  };
  const { getImplyBetsData } = sibMethods({ post: async () => ({ status: 200, data }) } as never);
  const price = getImplyBetsData.fetch((_body, answer) => answer.data.betCombinations, []);
  expect(await price.promise).toEqual([{ betType: 'DOUBLE' }, { betType: 'SINGLE', features: ['SGM'] }]);
});
