import axios from 'axios';
import type { OperationHandle } from '../httpTypes';
import { NetworkStatus } from './networkStatus';

export interface RequestOutcome<Result> {
  status: NetworkStatus;
  data?: Result;
  error?: unknown;
  /** What the caller attached to the request. */
  bag?: unknown;
}

export type StartRequest<Result> = () => OperationHandle<Result>;

const readEtag = (value: unknown) =>
  typeof value === 'object' && value !== null && 'etag' in value ? value.etag : undefined;

/**
 * The requests of one place on screen, of which the latest counts: what it supersedes is cancelled, and of what fails
 * only the last one shows.
 */
export class RequestState<Result> {
  private outcome: RequestOutcome<Result> = { status: NetworkStatus.Pending };
  private latest?: OperationHandle<Result>;
  /** Without those that a later one has superseded: whatever becomes of them changes nothing. */
  private readonly inFlight = new Set<OperationHandle<Result>>();
  private etag?: unknown;
  private readonly listeners = new Set<() => void>();

  /** With etags an answer that says nothing new leaves the data on screen as it is. */
  constructor(private readonly hasEtagSupport: () => boolean) {}

  readonly getOutcome = () => this.outcome;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  readonly setData = (data: Result | undefined) => {
    // The last answer isn't on screen any more: the same one is news again.
    this.etag = undefined;
    this.update({ ...this.outcome, data });
  };

  readonly cancelRequest = () => this.latest?.cancelToken.cancel();

  readonly leaveRequest = () => {
    if (this.inFlight.size === 0) return;
    const left = [...this.inFlight];
    this.inFlight.clear();
    this.latest = undefined;
    for (const { cancelToken } of left) cancelToken.cancel();
    const { data, bag } = this.outcome;
    this.update({ status: data === undefined ? NetworkStatus.Pending : NetworkStatus.Success, data, bag });
  };

  /** Resolves once the outcome has been applied, with the status that it leaves; never rejects. */
  readonly makeRequest = async (start: StartRequest<Result>): Promise<NetworkStatus> => {
    await this.ask(start, true);
    return this.outcome.status;
  };

  /** The same, unasked for: whoever reads of a failure goes on reading of it until there is an answer. */
  readonly refresh = async (start: StartRequest<Result>): Promise<NetworkStatus> => {
    await this.ask(start, this.outcome.status !== NetworkStatus.Errored);
    return this.outcome.status;
  };

  private async ask(start: StartRequest<Result>, showsLoading: boolean) {
    const hasEtagSupport = this.hasEtagSupport();
    let handle: OperationHandle<Result>;
    try {
      handle = start();
    } catch (error) {
      return this.fail(error);
    }

    if (this.latest && !handle.preventInFlightCancel) {
      this.inFlight.delete(this.latest);
      this.cancelRequest();
    }
    this.inFlight.add(handle);
    this.latest = handle;
    if (showsLoading) this.update({ ...this.outcome, status: NetworkStatus.Loading, error: undefined });
    try {
      const data = await handle.promise;
      if (this.inFlight.delete(handle)) this.succeed(data, handle, hasEtagSupport);
    } catch (error) {
      if (this.inFlight.delete(handle)) this.fail(error, handle.bag);
    }
  }

  private succeed(data: Result, handle: OperationHandle<Result>, hasEtagSupport: boolean) {
    if (this.latest === handle) this.latest = undefined;
    if (hasEtagSupport) {
      const etag = readEtag(data);
      if (etag && etag === this.etag) return this.update({ ...this.outcome, status: NetworkStatus.Success });
      this.etag = etag;
    }
    this.update({ status: NetworkStatus.Success, data, bag: handle.bag });
  }

  private fail(error: unknown, bag?: unknown) {
    this.etag = undefined;
    if (this.inFlight.size > 0) return;
    this.latest = undefined;
    this.update(
      axios.isCancel(error) ? { status: NetworkStatus.Pending, bag } : { status: NetworkStatus.Errored, error, bag },
    );
  }

  private update(outcome: RequestOutcome<Result>) {
    this.outcome = outcome;
    for (const listener of this.listeners) listener();
  }
}
