import { MAX_CHOICES_PER_GET_REQUEST } from '#/services/betBuilder/quoteLimits';
import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import type { OperationHandle } from '#/services/http/httpTypes';

export function paginateChoiceIds(choiceIds: readonly string[], size = MAX_CHOICES_PER_GET_REQUEST): string[][] {
  const pageCount = Math.ceil(choiceIds.length / size);
  return Array.from({ length: pageCount }, (_, page) => choiceIds.slice(page * size, (page + 1) * size));
}

interface PagedRequest<Answer> {
  /** Of a page, in choices. */
  size?: number;
  ask(page: string[]): OperationHandle<Answer>;
  onAnswer(answer: Answer): void;
  onFailure(error: unknown, page: string[]): void;
}

/**
 * Asks about choices page by page, one after the other; a page that fails doesn't keep the next ones, and is asked for
 * again until it comes. A live game has news before all pages are answered: what is wanted again gets in line behind the
 * choices that still wait for their turn.
 */
export function createChoicePages<Answer>() {
  let line = new Set<string>();
  let request: PagedRequest<Answer>;
  let running: OperationHandle<Answer> | undefined;
  let isAsked: Promise<boolean> | undefined;

  function cancel() {
    line = new Set();
    isAsked = undefined;
    running?.cancelToken.cancel('Nobody waits for these choices any more');
  }

  /** Goes on until nobody waits, then puts those that have failed in line again. Tells whether all were still wanted. */
  async function askInTurn(waiting: Set<string>): Promise<boolean> {
    const failed: string[] = [];
    while (waiting.size > 0) {
      const { size, ask, onAnswer, onFailure } = request;
      const [page = []] = paginateChoiceIds([...waiting], size);
      for (const choiceId of page) waiting.delete(choiceId);
      running = ask(page);
      const outcome = await running.promise.then(
        (answer) => () => onAnswer(answer),
        (error: unknown) => () => {
          failed.push(...page);
          onFailure(error, page);
        },
      );
      if (waiting !== line) return false;
      outcome();
    }
    for (const choiceId of failed) waiting.add(choiceId);
    isAsked = undefined;
    return true;
  }

  /** What has failed earlier is asked about with the new ones: they don't wait until it is due again. */
  function begin() {
    const waiting = (line = new Set(line));
    void askUntilAnswered(
      async () => {
        isAsked = askInTurn(waiting);
        await isAsked;
        if (waiting.size > 0) throw new Error('Some choices are missing.');
      },
      () => waiting === line,
    );
  }

  /** Tells whether all in line have been asked about. The newest request speaks for all of them. */
  async function send(choiceIds: readonly string[], newest: PagedRequest<Answer>) {
    if (choiceIds.length === 0) return true;
    for (const choiceId of choiceIds) line.add(choiceId);
    request = newest;
    if (!isAsked) begin();
    return isAsked;
  }

  return { send, cancel };
}
