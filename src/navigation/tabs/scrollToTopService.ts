import { type Observable, Subject } from 'rxjs';

const requests = new Subject<string>();

/** A second press on a tab asks the list of its first screen to go back to the top. */
export const scrollToTopService = {
  sendScrollRequest: (routeName: string) => requests.next(routeName),
  getScrollRequests: (): Observable<string> => requests.asObservable(),
};
