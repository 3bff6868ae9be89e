import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import type { EventPageDocument } from '#/services/documents/live/eventPage';
import { eventContentReceived, eventUnmount } from '#/store/content/contentActions';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { PillsOptions } from '../model/eventPageOptions';
import { getEventInPlayByEventId } from '../model/eventPlaySelectors';
import { EventScreenContext } from './EventScreenContext';
import { mapInitialStateToStore } from './mapInitialStateToStore';

interface EventScreenProviderProps {
  eventId: number;
  initialState?: EventPageDocument;
  children: ReactNode;
}

/** Puts the odds of the page's document into the store, for as long as the page stands. */
function useStoredOdds(eventId: number, document: EventPageDocument | undefined) {
  const dispatch = useStoreDispatch();
  const { tab } = useScreenRouteParams<{ tab?: string }>();
  const store = useEffectEvent((received: EventPageDocument) =>
    dispatch(eventContentReceived({ incrementMountCount: true })(mapInitialStateToStore(received, tab))),
  );
  useEffect(() => {
    if (!document) return undefined;
    store(document);
    return () => void dispatch(eventUnmount({ eventId }));
  }, [document, eventId, dispatch]);
}

/** Carries the event's document and the pressed pill to all pieces of the page. */
export function EventScreenProvider({ eventId, initialState: data, children }: EventScreenProviderProps) {
  useStoredOdds(eventId, data);
  const [pressedPill, setPressedPill] = useState<string>();
  const isInPlay = useStateSelector((state) => getEventInPlayByEventId(state, eventId));
  const selectedPill = pressedPill ?? (data?.eventInfo?.selectedPill || PillsOptions.ODDS);
  return (
    <EventScreenContext value={{ data, isInPlay, selectedPill, handlePillSelected: setPressedPill }}>
      {children}
    </EventScreenContext>
  );
}
