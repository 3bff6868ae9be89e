import { isServiceResponse } from '#/services/http/answers';
import { pause, pauseUntilOnline } from '#/services/http/pause';

const FIRST_QUESTION_IN_MS = 1_000;
const NEXT_QUESTION_IN_MS = 3_000;
/** A slow service needs up to 20 s. */
const QUESTIONS = 7;

/**
 * Ends once what was sent at the same time has most likely got lost. A connection that dies in a tunnel says nothing, and
 * a service may just be slow. So harmless questions are asked beside the request: while they are answered in turn, the
 * network is well. When a later one is answered before an earlier one, it had fallen silent, and is back.
 */
export async function noticeLoss(ask: () => Promise<unknown>, isAnswered: () => boolean): Promise<void> {
  let answers = 0;
  let tellLoss = () => {};
  const loss = new Promise<true>((resolve) => (tellLoss = () => resolve(true)));
  async function question(number: number) {
    await ask().catch((error: unknown) => {
      if (!isServiceResponse(error)) throw error;
    });
    answers += 1;
    if (answers !== number) tellLoss();
  }
  await pause(FIRST_QUESTION_IN_MS);
  for (let number = 1; number <= QUESTIONS && !isAnswered(); number += 1) {
    question(number).catch(() => undefined);
    if (await Promise.race([loss, pauseUntilOnline(NEXT_QUESTION_IN_MS)])) return;
  }
}
