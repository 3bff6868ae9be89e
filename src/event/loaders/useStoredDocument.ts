import { useEffect, useEffectEvent } from 'react';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import type { EventLayout } from '#/services/documents/pages/eventLayout';
import { eventContentReceived, eventUnmount } from '#/store/content/contentActions';
import { useStoreDispatch } from '#/store/useStoreDispatch';

/** Puts the document that an event's page begins with into the store, on the tab that the route names. */
export function useStoredDocument<Document extends object>(
  eventId: number,
  document: Document | undefined,
  toLayout: (document: Document) => EventLayout,
) {
  const dispatch = useStoreDispatch();
  const { tab: selectedTabName } = useScreenRouteParams<{ tab?: string }>();
  const store = useEffectEvent((received: Document) =>
    dispatch(eventContentReceived({ selectedTabName, incrementMountCount: true })(toLayout(received))),
  );
  useEffect(() => {
    if (!document) return undefined;
    store(document);
    return () => void dispatch(eventUnmount({ eventId }));
  }, [document, eventId, dispatch]);
}
