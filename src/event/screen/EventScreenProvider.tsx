import { type ReactNode, useState } from 'react';
import { getAppPart } from '#/config/dependencies/appPart';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import type { EventPageDocument } from '#/services/documents/live/eventPage';
import { layoutEventDocumentParser } from '#/services/documents/pages/eventLayout';
import { getEventCompetitionId } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { EventBetsLoader } from '../bets/EventBetsLoader';
import { useEventMarketUpdates } from '../loaders/useEventMarketUpdates';
import { useEventTab } from '../loaders/useEventTab';
import { useStoredDocument } from '../loaders/useStoredDocument';
import { CardOptions, PillsOptions } from '../model/eventPageOptions';
import { getEventRecord } from '../model/eventRecordSelectors';
import { useIsDynamicEventPageSupported } from '../odds/useIsDynamicEventPageSupported';
import { choosePill } from '../pills/choosePill';
import { EventScreenContext } from './EventScreenContext';
import { pillContents } from './pillContents';
import { useEventPhase } from './useEventPhase';

/** The odds of the page's document, in the form of the documents that its tabs come with. */
const mapInitialStateToStore = ({ content, attachments }: EventPageDocument) =>
  layoutEventDocumentParser.parse({ response: { layout: content.odds, attachments } });

interface EventScreenProviderProps {
  eventId: number;
  eventTypeId: number;
  initialState?: EventPageDocument;
  children: ReactNode;
}

/** Keeps an event's page current, and carries what its pieces share. */
export function EventScreenProvider({ eventId, eventTypeId, initialState, children }: EventScreenProviderProps) {
  const dependencies = useDependencies();
  const phase = useEventPhase(eventId);
  const [pressedPill, setPressedPill] = useState<string>();
  const knownCompetitionId = useStateSelector((state) => getEventCompetitionId(state, { eventId }));
  const info = initialState?.eventInfo;
  useStoredDocument(eventId, initialState, mapInitialStateToStore);
  useEventMarketUpdates(eventId);
  const { isInPlay, isFinished, ...tab } = useEventTab({ eventId, eventTypeId, ...phase });
  // The statistics of a game that is on open in one place; once it has ended, each has a pill.
  const wantedPill = isFinished && pressedPill === PillsOptions.STATS ? PillsOptions.BOX_SCORE : pressedPill;
  const isDynamic = useIsDynamicEventPageSupported(
    info?.eventTypeId ?? eventTypeId,
    info?.competitionId ?? knownCompetitionId,
  );
  const [laidOut, setLaidOut] = useState<{ eventId: number; isLaidOut: boolean }>();
  useWhenOpened(eventId, () => {
    // After an earlier visit they are drawn already, and have asked for themselves.
    const isDrawn = getEventRecord(dependencies.store.getState(), { eventId })?.defaultTab;
    if (!isDynamic || isFinished || isDrawn) return;
    getAppPart('prepareEventOdds')?.(dependencies, eventId).then(
      (isLaidOut) => setLaidOut({ eventId, isLaidOut }),
      // Who draws them tries again.
      () => undefined,
    );
  });
  const context = {
    eventId,
    data: initialState,
    isInPlay,
    isFinished,
    isDynamic,
    isLaidOut: laidOut?.eventId === eventId ? laidOut.isLaidOut : undefined,
    selectedPill: choosePill({
      wanted: [wantedPill, info?.selectedPill].filter((id) => id && pillContents.has(id)),
      pills: initialState?.layoutConfig?.find(({ type }) => type === CardOptions.PILLS)?.data,
      hasBegun: isInPlay || isFinished,
    }),
    handlePillSelected: setPressedPill,
    ...tab,
  };
  return (
    <EventScreenContext value={context}>
      <EventBetsLoader eventId={eventId} isInPlay={isInPlay} isFinished={isFinished} />
      {children}
    </EventScreenContext>
  );
}
