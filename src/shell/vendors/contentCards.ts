import { guardedModule } from '../bridge/guardedModule';
import { safeNativeEventEmitter } from '../bridge/safeNativeEventEmitter';

/** The vendor's library that holds what marketing writes to the customer. */
export interface BrazeContentCards {
  /** From then on the shell sends "contentCardsUpdated" with the whole list. More than one call does no harm. */
  subscribeToContentCardsUpdatedEvent(): void;
  getContentCards(): Promise<unknown>;
  /** The new list comes by the event. */
  requestContentCardsRefresh(): void;
  logContentCardClicked(id: string): void;
  /** The customer has seen them. */
  logContentCardImpression(cards: readonly object[]): void;
}

/** Absent on the web site. */
export const brazeContentCards = () => guardedModule<BrazeContentCards>('BrazeContentCards');

export const onContentCardsUpdated = (listener: (cards: unknown) => void) =>
  safeNativeEventEmitter(brazeContentCards()).addListener('contentCardsUpdated', listener);
