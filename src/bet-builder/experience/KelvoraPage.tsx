import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { obpActions } from '../model/obpSlice';
import { EmptyKelvoraState } from './EmptyKelvoraState';
import { KelvoraFrame } from './frame/KelvoraFrame';
import { EventSwitcher } from './switcher/EventSwitcher';
import { EventSwitcherDivider } from './switcher/EventSwitcherDivider';
import type { SwitcherGames } from './switcher/switcherGames';
import type { OfferedGames } from './switcher/useOfferedGames';

interface KelvoraParams {
  eventId?: string | number;
  competitionId?: string | number;
}

const toText = (id: string | number | undefined) => (id ? String(id) : undefined);

/** Without a game of its own, the page opens with the next one of the competition, or of all. */
function findFirstEvent({ competitions, firstEvent }: SwitcherGames, competitionId: string | undefined) {
  return competitionId ? competitions[competitionId]?.firstEvent : firstEvent;
}

/** Which game the page shows. Its route keeps it: for the bar with the bet, and for who comes back by the address. */
function useKelvoraNext(games: SwitcherGames | undefined) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { eventId, competitionId } = useScreenRouteParams<KelvoraParams>();
  const ownEvent = toText(eventId);
  const selectedEvent = ownEvent ?? (games && findFirstEvent(games, toText(competitionId)));
  const isSettled = selectedEvent === ownEvent;
  useEffect(() => {
    if (!isSettled) navigation.setParams({ eventId: selectedEvent });
  }, [isSettled, selectedEvent, navigation]);

  const [initialEvent, setInitialEvent] = useState(selectedEvent);
  if (!initialEvent && selectedEvent) setInitialEvent(selectedEvent);
  return {
    initialEvent,
    selectedEvent,
    setSelectedEvent: (id: string) => navigation.setParams({ eventId: id }),
  };
}

/** What is known of the game stays for as long as it shows here. */
function useOpenGame(eventId: string | undefined) {
  const dispatch = useStoreDispatch();
  useEffect(() => {
    if (!eventId) return undefined;
    dispatch(obpActions.gameOpened(eventId));
    return () => void dispatch(obpActions.gameClosed(eventId));
  }, [eventId, dispatch]);
}

interface KelvoraPageProps extends OfferedGames {
  hasSwitcher?: boolean;
  /** Draws what can be built on one game. */
  Experience: ComponentType<{ eventId: string }>;
}

/** A game's cards below the other games. They load beside each other. */
export function KelvoraPage({ games, isLoading, onRetry, hasSwitcher = true, Experience }: KelvoraPageProps) {
  const { initialEvent, selectedEvent, setSelectedEvent } = useKelvoraNext(games);
  useOpenGame(selectedEvent);
  const withoutGame = onRetry ? <PageFailed onRetry={onRetry} /> : <EmptyKelvoraState />;
  return (
    <KelvoraFrame eventId={selectedEvent}>
      {hasSwitcher && games && Object.keys(games.competitions).length > 0 ? (
        <EventSwitcher {...{ games, launchedFrom: initialEvent, selectedEvent, setSelectedEvent }} />
      ) : (
        <EventSwitcherDivider isLoading={hasSwitcher && isLoading && !onRetry} />
      )}
      {selectedEvent ? <Experience eventId={selectedEvent} /> : isLoading ? <FullScreenProgressView /> : withoutGame}
    </KelvoraFrame>
  );
}
