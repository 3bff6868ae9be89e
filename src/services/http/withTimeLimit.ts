import type { OperationHandle } from './httpTypes';

/** Gives a request up after a while. The client itself waits for ever, say when the connection dies in a tunnel. */
export async function withTimeLimit<Result>(
  { promise, cancelToken }: OperationHandle<Result>,
  limitInMs: number,
): Promise<Result> {
  const timer = setTimeout(() => cancelToken.cancel(), limitInMs);
  try {
    return await promise;
  } finally {
    clearTimeout(timer);
  }
}
