import { createContext, useContext } from 'react';
import type { EventPageDocument } from '#/services/documents/live/eventPage';

/** What the pieces of an event's page share. */
export interface EventScreenState {
  /** Known before the document has come. */
  eventId?: number;
  /** Missing until it has come, and when it can't be had: the page then shows what the last visit has left. */
  data?: EventPageDocument;
  isInPlay: boolean;
  isFinished: boolean;
  /** The gateway may lay out the odds. */
  isDynamic?: boolean;
  /** It does, or doesn't; missing until that is known. */
  isLaidOut?: boolean;
  /** The pill whose content shows, a `PillsOptions` value. */
  selectedPill: string;
  handlePillSelected(pillId: string): void;
  /** The markets of the selected tab could not be had. They are asked for again; `retryTab` doesn't wait. */
  hasTabFailed: boolean;
  retryTab(): void;
}

const nothing = () => undefined;

/** For pieces that stand on no such page. */
const noEventScreen: EventScreenState = {
  isInPlay: false,
  isFinished: false,
  selectedPill: '',
  handlePillSelected: nothing,
  hasTabFailed: false,
  retryTab: nothing,
};

export const EventScreenContext = createContext<EventScreenState | undefined>(noEventScreen);

export function useEventScreenContext(): EventScreenState {
  const context = useContext(EventScreenContext);
  if (!context) throw new Error('useEventContext must be within EventPageProvider');
  return context;
}
