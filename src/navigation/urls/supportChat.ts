import { type Observable, Subject } from 'rxjs';

const requests = new Subject<void>();

/** Asks for the support chat, from wherever in the app. */
export const supportChatOpenedEmitter = () => requests.next();
export const supportChatRequests$: Observable<void> = requests.asObservable();
