import { Observable, type OperatorFunction } from 'rxjs';

/** What is declared within this time goes into one request. */
const GATHER_IN_MS = 50;

interface Question<Key, Answer> {
  /** A failure is an answer, too: it must not reject. */
  ask(keys: readonly Key[]): Promise<Answer>;
  /** After everything was answered, until everything is asked for again; less after a failure. */
  getPauseInMs(): number;
}

/**
 * Keeps many things current that come and go on screen. Each value names all that are wanted now, each once. One
 * request runs at a time and is always heard out; what has come up meanwhile is asked for after it, without the others.
 */
export const askTogether =
  <Key, Answer>({ ask, getPauseInMs }: Question<Key, Answer>): OperatorFunction<readonly Key[], Answer> =>
  (wanted$) =>
    new Observable((subscriber) => {
      let wanted: readonly Key[] = [];
      let asked: ReadonlySet<Key> = new Set();
      let isAsking = false;
      let gathering: ReturnType<typeof setTimeout> | undefined;
      let pause: ReturnType<typeof setTimeout> | undefined;
      let lengthInMs = Infinity;

      async function askForNew() {
        gathering = undefined;
        const keys = wanted.filter((key) => !asked.has(key));
        if (isAsking || keys.length === 0) return;
        const isEverything = keys.length === wanted.length;
        asked = new Set(wanted);
        isAsking = true;
        const answer = await ask(keys);
        isAsking = false;
        if (subscriber.closed) return;
        const pauseInMs = getPauseInMs();
        // What has just come up may have failed alone: it doesn't wait for the next turn of all.
        if (isEverything || pauseInMs < lengthInMs) {
          clearTimeout(pause);
          lengthInMs = pauseInMs;
          pause = setTimeout(askForAll, pauseInMs);
        }
        subscriber.next(answer);
        void askForNew();
      }

      function askForAll() {
        asked = new Set();
        void askForNew();
      }

      subscriber.add(() => {
        clearTimeout(gathering);
        clearTimeout(pause);
      });
      subscriber.add(
        wanted$.subscribe({
          next(keys) {
            wanted = keys;
            // What comes back after it was away is new again.
            asked = new Set(keys.filter((key) => asked.has(key)));
            if (asked.size < keys.length) gathering ??= setTimeout(askForNew, GATHER_IN_MS);
          },
          error: (error: unknown) => subscriber.error(error),
        }),
      );
    });
