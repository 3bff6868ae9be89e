import { useState } from 'react';
import { useOutsideState } from '#/config/rendering/useOutsideState';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { NetworkStatus } from './networkStatus';
import { type RequestOutcome, RequestState, type StartRequest } from './requestState';

export interface ApiState<Result> extends RequestOutcome<Result> {
  isPending: boolean;
  isLoading: boolean;
  isErrored: boolean;
  isSuccess: boolean;
  /** Resolves once the outcome shows here, with the status that it leaves; never rejects. */
  makeRequest(start: StartRequest<Result>): Promise<NetworkStatus>;
  /** The same, unasked for: a failure goes on showing until there is an answer. */
  refresh(start: StartRequest<Result>): Promise<NetworkStatus>;
  cancelRequest(): void;
  /** When the place goes: what is under way is cancelled unseen, and what was there stays for its return. */
  leaveRequest(): void;
  setData(data: Result | undefined): void;
}

const doNothing = async () => NetworkStatus.Pending;

/** One place on screen that asks a service on demand. The latest request counts and cancels the one before it. */
export function useAPI<Result>(enabled?: boolean): ApiState<Result> {
  const { featureFlags } = useDependencies();
  const [requests] = useState(() => new RequestState<Result>(() => featureFlags.get(Flag.ENABLE_ETAG_SUPPORT)));
  const outcome = useOutsideState(requests.subscribe, requests.getOutcome);
  const { status } = outcome;
  return {
    ...outcome,
    isPending: status === NetworkStatus.Pending,
    isLoading: status === NetworkStatus.Loading,
    isErrored: status === NetworkStatus.Errored,
    isSuccess: status === NetworkStatus.Success,
    makeRequest: enabled === false ? doNothing : requests.makeRequest,
    refresh: enabled === false ? doNothing : requests.refresh,
    cancelRequest: requests.cancelRequest,
    leaveRequest: requests.leaveRequest,
    setData: requests.setData,
  };
}
