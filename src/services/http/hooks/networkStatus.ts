/** How a request stands. */
export enum NetworkStatus {
  /** None made yet, or the last one was cancelled. */
  Pending = 'pending',
  Loading = 'loading',
  Errored = 'errored',
  Success = 'success',
  /** Asked again while the earlier answer is on screen. */
  Fetching = 'fetching',
}
