import { AxiosError } from 'axios';
import type { OperationHandle } from './httpTypes';

/** Gives a request up after a while. Nobody else does: it waits for ever, say when the connection dies in a tunnel. */
export async function withTimeLimit<Result>(
  { promise, cancelToken }: Pick<OperationHandle<Result>, 'promise'> & Partial<OperationHandle<Result>>,
  limitInMs = 30_000,
): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => {
      // First, as whoever waits is to learn of a failure: nobody has changed their mind.
      reject(new AxiosError('No answer in time', AxiosError.ETIMEDOUT));
      cancelToken?.cancel();
    }, limitInMs);
  });
  try {
    return await Promise.race([promise, end]);
  } finally {
    clearTimeout(timer);
  }
}
