/*
 * Loads the layout of one event, stores it, and draws the page from the store rather than from the
 * answer. The event's record is read back with a selector, so one that is already stored can be
 * shown before the request is answered. What comes out is the ended game, a skeleton, a failure,
 * the empty page or the full one. The full page hands its phase, tab and selected pill to the
 * parts below through EventScreenContext.
 */
import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import type { EventLayout } from '#/services/documents/pages/eventLayout';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useLogEventContentLoaded } from '../analytics/useLogEventContentLoaded';
import { EventBetsLoader } from '../bets/EventBetsLoader';
import { EventPageTitle } from '../header/EventPageTitle';
import { useEventMarketUpdates } from '../loaders/useEventMarketUpdates';
import { useEventTab } from '../loaders/useEventTab';
import { useFirstDocument } from '#/services/http/hooks/useFirstDocument';
import { useStoredDocument } from '../loaders/useStoredDocument';
import { LiveRecordLoader } from '../loaders/LiveRecordLoader';
import { EventMedia } from '../media/EventMedia';
import { PillsOptions } from '../model/eventPageOptions';
import { getEventRecord } from '../model/eventRecordSelectors';
import { CustomEventPageRouteScreen } from '../odds/CustomEventPageRouteScreen';
import { EmptyEventPage } from './EmptyEventPage';
import { EventPageSkeleton } from './EventPageSkeleton';
import { EventScoreboard } from '../scoreboard/EventScoreboard';
import { EventScreenContext } from './EventScreenContext';
import { HeaderAndContent } from './HeaderAndContent';
import { PillContent } from './PillContent';
import { useEventPhase } from './useEventPhase';

interface EventPageProps {
  eventId: number;
  eventTypeId: number;
}

/**
 * Kept outside the component, so that useStoredDocument gets the same function on each render.
 */
const asItIs = (document: EventLayout) => document;

/** The page of competitions that the live service has no document for: a game's score, its tabs and their markets. */
export function EarlierEventPage({ eventId, eventTypeId }: EventPageProps) {
  const { methods, runtimeEnv } = useDependencies();
  const { data, isErrored, isMissing, retry } = useFirstDocument(() =>
    methods[HostType.SB_API].getEventPageData.fetch({ _ak: runtimeEnv.getApiKey(ApiKey.QUORVEL), eventId }),
  );
  const hasBets = useFeatureFlag(Flag.FEZZA_EVENT_PAGE_BETS);
  const phase = useEventPhase(eventId);
  // The pressed pill outlives the end of play in this state, but is read just while the game is
  // on.
  const [pressedPill, setPressedPill] = useState<string>(PillsOptions.ODDS);
  useStoredDocument(eventId, data, asItIs);
  useEventMarketUpdates(eventId);
  const { isInPlay, isFinished, ...tab } = useEventTab({ eventId, eventTypeId, ...phase });
  const defaultTab = useStateSelector((state) => getEventRecord(state, { eventId })?.defaultTab);
  const competitionId = useStateSelector((state) => getEventCMSContent(state, { eventId })?.competitionId);
  // The last of the hooks: they have to stay above the early returns, since React needs the same
  // hooks in the same order on each render.
  useLogEventContentLoaded(eventId, isInPlay, Boolean(defaultTab));
  // Asked first, so a game that is gone shows as over even if a record of it is still stored.
  if (isMissing) return <CustomEventPageRouteScreen eventTypeId={eventTypeId} isOver />;
  // An undefined defaultTab means that there is no record yet. An error counts just then: a stored
  // record outranks a failed request. An empty defaultTab passes on to the next line.
  if (defaultTab === undefined) return isErrored ? <PageFailed onRetry={retry} /> : <EventPageSkeleton />;
  // A finished game without a tab goes on to the full page, where its scoreboard still has
  // something to say.
  if (!defaultTab && !isFinished) return <EmptyEventPage eventTypeId={eventTypeId} onRefresh={retry} />;
  // Only the media of a game that is on lead away from its odds, to the statistics.
  const selectedPill = isInPlay ? pressedPill : PillsOptions.ODDS;
  return (
    <EventScreenContext value={{ isInPlay, isFinished, selectedPill, handlePillSelected: setPressedPill, ...tab }}>
      <EventPageTitle eventId={eventId} />
      {hasBets && <EventBetsLoader eventId={eventId} isInPlay={isInPlay} isFinished={isFinished} />}
      {isInPlay && <LiveRecordLoader eventId={eventId} />}
      <HeaderAndContent
        header={
          <>
            <EventScoreboard eventId={eventId} isFinished={isFinished} />
            {isInPlay && <EventMedia eventId={eventId} eventTypeId={eventTypeId} competitionId={competitionId} />}
          </>
        }
      >
        <PillContent eventId={eventId} />
      </HeaderAndContent>
    </EventScreenContext>
  );
}
