import { useEffect, useEffectEvent, useRef } from 'react';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import type { EventLayout } from '#/services/documents/pages/eventLayout';
import { eventContentReceived, eventUnmount } from '#/store/content/contentActions';
import type { AppThunk } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { eventContentActions, findTabIdByPathTitle } from '../model/content/eventContentSlice';
import { getEventRecord } from '../model/eventRecordSelectors';

/** Opens the tab that a link names. The page itself tells the route the titles of its tabs, and those are open. */
const openTabOfLink =
  (eventId: number, tab: string): AppThunk =>
  (dispatch, getState) => {
    const { tabRecords = [] } = getEventRecord(getState(), { eventId })?.tabs ?? {};
    const id = findTabIdByPathTitle(tab, tabRecords);
    if (id && tabRecords.every(({ title }) => title !== tab)) dispatch(eventContentActions.selectTab({ eventId, id }));
  };

/** Puts the document that an event's page begins with into the store, on the tab that the route names. */
export function useStoredDocument<Document extends object>(
  eventId: number,
  document: Document | undefined,
  toLayout: (document: Document) => EventLayout,
) {
  const dispatch = useStoreDispatch();
  const { tab: selectedTabName } = useScreenRouteParams<{ tab?: string }>();
  const isKnown = useStateSelector((state) => getEventRecord(state, { eventId }) !== undefined);
  const isCounted = useRef(false);
  const store = useEffectEvent((received: Document) => {
    const layout = toLayout(received);
    // An empty document doesn't say whose it is: it counts as long as there is no other.
    const page = isKnown ? layout.page : { ...layout.page, eventId };
    dispatch(eventContentReceived({ selectedTabName, incrementMountCount: !isCounted.current })({ ...layout, page }));
    isCounted.current = true;
  });
  useEffect(() => {
    if (document) store(document);
  }, [document]);
  useEffect(
    () => () => {
      // Also without the document: a tab may have come before it, whose main market would be priced for good.
      dispatch(eventUnmount({ eventId }));
      isCounted.current = false;
    },
    [eventId, dispatch],
  );
  useEffect(() => {
    if (selectedTabName) dispatch(openTabOfLink(eventId, selectedTabName));
  }, [selectedTabName, eventId, dispatch]);
}
