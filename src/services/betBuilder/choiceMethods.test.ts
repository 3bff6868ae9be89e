import { expect, test } from 'vitest';
import { qpbMethods } from './choiceMethods';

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
