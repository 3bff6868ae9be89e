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
 * again until it comes. A new list takes the place of one that is under way.
 */
export function createChoicePages<Answer>() {
  let running: OperationHandle<Answer> | undefined;
  let currentList = 0;

  function cancel() {
    currentList += 1;
    running?.cancelToken.cancel('Another list is wanted');
    running = undefined;
  }

  /** Tells whether the whole list has been asked about. */
  function send(choiceIds: readonly string[], { size, ask, onAnswer, onFailure }: PagedRequest<Answer>) {
    cancel();
    const list = currentList;
    const isWanted = () => list === currentList;

    /** Gives back those that have failed. */
    async function askFor(pages: readonly string[][]) {
      const failed: string[][] = [];
      for (const page of pages) {
        running = ask(page);
        const outcome = await running.promise.then(
          (answer) => () => onAnswer(answer),
          (error: unknown) => () => {
            failed.push(page);
            onFailure(error, page);
          },
        );
        if (!isWanted()) return [];
        outcome();
      }
      return failed;
    }

    let missing = paginateChoiceIds([...new Set(choiceIds)], size);
    return new Promise<boolean>((resolve) => {
      void askUntilAnswered(async () => {
        missing = await askFor(missing);
        resolve(isWanted());
        if (missing.length > 0) throw new Error('Some pages are missing.');
      }, isWanted);
    });
  }

  return { send, cancel };
}
