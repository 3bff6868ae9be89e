import type { ComponentType } from 'react';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { EmptyKelvoraState } from './EmptyKelvoraState';
import { KelvoraFrame } from './frame/KelvoraFrame';
import { EventSwitcher } from './switcher/EventSwitcher';
import { EventSwitcherDivider } from './switcher/EventSwitcherDivider';
import type { SwitcherGames } from './switcher/switcherGames';
import { useKelvoraNext } from './useKelvoraNext';

interface KelvoraPageProps {
  /** Those with a bet builder, as far as they are known. */
  games?: SwitcherGames;
  isLoading: boolean;
  hasSwitcher?: boolean;
  /** Draws what can be built on one game. */
  Experience: ComponentType<{ eventId: string }>;
}

/** A game's cards below the other games. They load beside each other. */
export function KelvoraPage({ games, isLoading, hasSwitcher = true, Experience }: KelvoraPageProps) {
  const { initialEvent, selectedEvent, setSelectedEvent } = useKelvoraNext(games);
  const experience = selectedEvent ? <Experience eventId={selectedEvent} /> : <EmptyKelvoraState />;
  return (
    <KelvoraFrame eventId={selectedEvent}>
      {hasSwitcher && games && Object.keys(games.competitions).length > 0 ? (
        <EventSwitcher {...{ games, launchedFrom: initialEvent, selectedEvent, setSelectedEvent }} />
      ) : (
        <EventSwitcherDivider isLoading={hasSwitcher && isLoading} />
      )}
      {isLoading && !selectedEvent ? <FullScreenProgressView /> : experience}
    </KelvoraFrame>
  );
}
