import { EventLabel, EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { PlayerCardAccessPoints } from '#/content-components/players/playerCard';
import type { PlayerCardEvent, PlayerCardPlayer } from '#/services/documents/live/playerProps';
import { getPlayerCardConfig } from '../entry/getPlayerCardConfig';
import { getSportByEventId } from '../entry/playerCardLookups';

interface PressedPlayer {
  player: PlayerCardPlayer | undefined;
  event: PlayerCardEvent | undefined;
  index: number;
}

/** Puts the card of another player in the place of the open one. */
export function usePlayerSwapperPress() {
  const sportsbookContext = useDependencies();
  const { analytics, router, store } = sportsbookContext;

  function swap({ player, event, index }: PressedPlayer) {
    if (!event || !player) return;
    const { competitionName = '', eventId } = event;
    const { id: playerId, name: playerName = '' } = player;
    const card = getPlayerCardConfig({
      competitionName,
      eventId,
      playerId,
      playerName,
      accessPoint: PlayerCardAccessPoints.HEADSHOT,
      sportsbookContext,
    });
    if (!card.enabled) return;
    router.goBackWithinSite();
    analytics.log(EventNames.NAVIGATED_TO, () => ({
      competition: competitionName,
      sport: getSportByEventId(store.getState(), eventId)?.name ?? competitionName,
      eventLabel: EventLabel.PLAYER_HEADSHOT,
      module: ModuleNames.PLAYER_CAROUSEL,
      pageName: RouteNames.PLAYER_PROPS,
      position: index,
      playerName,
    }));
    card.openPlayerCard();
  }

  function handlePlayerPress(pressed: PressedPlayer) {
    try {
      swap(pressed);
    } catch (error) {
      console.error('Error handling player press:', error);
    }
  }
  return { handlePlayerPress };
}
