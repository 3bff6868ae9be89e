import { type ReactNode, useState } from 'react';
import type { EventPageDocument } from '#/services/documents/live/eventPage';
import { useEventMarketUpdates } from '../loaders/useEventMarketUpdates';
import { useEventTab } from '../loaders/useEventTab';
import { useStoredDocument } from '../loaders/useStoredDocument';
import { PillsOptions } from '../model/eventPageOptions';
import { EventScreenContext } from './EventScreenContext';
import { mapInitialStateToStore } from './mapInitialStateToStore';
import { useEventPhase } from './useEventPhase';

interface EventScreenProviderProps {
  eventId: number;
  eventTypeId: number;
  initialState?: EventPageDocument;
  children: ReactNode;
}

/** Keeps an event's page current, and carries what its pieces share. */
export function EventScreenProvider({ eventId, eventTypeId, initialState, children }: EventScreenProviderProps) {
  const { status, isInPlay, isFinished } = useEventPhase(eventId);
  const [pressedPill, setPressedPill] = useState<string>();
  useStoredDocument(eventId, initialState, mapInitialStateToStore);
  useEventMarketUpdates(eventId);
  const { marketBlurbs, hasTabFailed, retryTab } = useEventTab({ eventId, eventTypeId, isInPlay, status });
  const context = {
    data: initialState,
    isInPlay,
    isFinished,
    // What is told about a live game has no pill any more once the game is over.
    selectedPill: (isInPlay && pressedPill) || initialState?.eventInfo?.selectedPill || PillsOptions.ODDS,
    handlePillSelected: setPressedPill,
    marketBlurbs: marketBlurbs ?? initialState?.content?.odds?.marketBlurbs,
    hasTabFailed,
    retryTab,
  };
  return <EventScreenContext value={context}>{children}</EventScreenContext>;
}
