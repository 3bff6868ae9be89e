/*
 * Turns the address of an event into its page. The route's parameters give the event's type, its
 * id and which layout it opens in; a recorded game may replace the id. The new layout is imported
 * directly, while the earlier one is loaded on demand with the skeleton in its place. An address
 * without a usable id or type ends in PageNotFound.
 */
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { JoinNowBanner } from '#/navigation/entry/JoinNowBanner';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { eventIdFromEventNameURLPart } from '#/navigation/urls/eventIdFromEventNameURLPart';
import { useGetEventFromEventTypeUrl } from '#/navigation/urls/urlCreatorHooks';
import { getReplayTimestamp } from '#/services/replay/debugSlice';
import { useStateSelector } from '#/store/useStateSelector';
import { EventPageSkeleton } from './EventPageSkeleton';
import { EventScreen } from './EventScreen';
import { isNewEventPage } from './isNewEventPage';

interface EventRouteParams {
  eventTypeName?: string;
  competitionName?: string;
}

/** Whether an event opens in the new layout of the event page. */
function useIsNewEventPage(params: EventRouteParams): boolean {
  // The flags are read unconditionally, as hooks must be; isNewEventPage then decides. A
  // multivariant that is off gives a falsy value, which is passed on as undefined.
  return isNewEventPage({
    params,
    eventTypeId: useGetEventFromEventTypeUrl(params.eventTypeName ?? '')?.eventTypeId,
    isBaseballFlagEnabled: useFeatureFlag(Flag.TRAVOK_NEW_EVENT_PAGE_BASEBALL_1_92),
    americanFootballCompetitions:
      useFeatureFlag(Multivariant.TRAVOK_NEW_EVENT_PAGE_AMERICAN_FOOTBALL_2_100) || undefined,
    basketballCompetitions: useFeatureFlag(Multivariant.TRAVOK_NEW_EVENT_PAGE_BASKETBALL_2_107) || undefined,
    isLongTailSportsFlagEnabled: useFeatureFlag(Flag.TRAVOK_NEW_EVENT_PAGE_FOR_LONG_TAIL_SPORTS),
  });
}

// Few games still open in the earlier layout.
const EarlierEventPage = lazyPart(async () => (await import('./EarlierEventPage')).EarlierEventPage, {
  Loading: EventPageSkeleton,
  isIndispensable: true,
});

const upward = { orientation: 'up', blur: 4 } as const;

/** One game, with all that can be bet on it, in the layout that its competition has. */
export default function EventRouteScreen() {
  const params = useScreenRouteParams<EventRouteParams & { eventName?: string }>();
  const eventTypeId = useGetEventFromEventTypeUrl(params.eventTypeName ?? '')?.eventTypeId;
  // A recorded game may be played back in place of the one that the address names.
  const recordedEventId = Number(useStateSelector(getReplayTimestamp)?.stubEventId);
  // Without a recording, Number(undefined) is NaN, which is falsy, so the id from the address is
  // used. A stubEventId of "42" becomes 42 and wins over the address.
  const eventId = recordedEventId || eventIdFromEventNameURLPart(params.eventName ?? '');
  // Judged by the address alone: a recorded game is played back in the layout of the game that the
  // address names.
  const isNew = useIsNewEventPage(params);
  const Page = isNew ? EventScreen : EarlierEventPage;
  // The key mounts a fresh page for another event, so state such as a pressed pill doesn't pass
  // from one game to the next. The join banner stands above the earlier layout and below the new
  // one, there with a shadow that points up.
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        {!isNew && <JoinNowBanner />}
        <Column fill backgroundColor="screen">
          {eventId && eventTypeId ? (
            <Page key={eventId} eventId={eventId} eventTypeId={eventTypeId} />
          ) : (
            <PageNotFound />
          )}
        </Column>
        {isNew && <JoinNowBanner shadow={upward} />}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
