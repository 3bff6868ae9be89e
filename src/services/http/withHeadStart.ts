import type { OperationHandle } from './httpTypes';

/** By then whoever was to take the answer has gone another way. While a request is under way, nobody is faster anew. */
const ANSWER_COUNTS_FOR_MS = 5_000;
/** Later the network may be back. */
const FAILURE_COUNTS_FOR_MS = 1_000;

/**
 * An operation that can be asked before its asker is there: who then asks for the same takes over that request, with a
 * failure of just now, too: that was their first try.
 */
export function withHeadStart<Fetch extends (...request: never[]) => OperationHandle>(fetch: Fetch) {
  const asked = new Map<string, OperationHandle>();
  const send = fetch as unknown as (...request: unknown[]) => OperationHandle;

  function fetchAhead(...request: unknown[]) {
    const key = JSON.stringify(request);
    const handle = send(...request);
    const forget = () => void (asked.get(key) === handle && asked.delete(key));
    asked.set(key, handle);
    handle.promise.then(
      () => setTimeout(forget, ANSWER_COUNTS_FOR_MS),
      () => setTimeout(forget, FAILURE_COUNTS_FOR_MS),
    );
    return handle;
  }
  function takeOrFetch(...request: unknown[]) {
    const key = JSON.stringify(request);
    const handle = asked.get(key);
    asked.delete(key);
    return handle ?? send(...request);
  }
  return { fetch: takeOrFetch as unknown as Fetch, fetchAhead: fetchAhead as unknown as Fetch };
}
