import { EventLabel, EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { FeaturedPlayerCarousel } from '#/content-components/players/FeaturedPlayerCarousel';
import type { StarPlayer } from '#/services/documents/pages/pageDocuments';

/** Whether the page of a competition shows its stars. Only the app has cards for them. */
export function useStarPlayerCarousel(competition: string | undefined): boolean {
  const experiment = useFeatureFlag(Multivariant.TOSCO_BRINDY_STAR_PLAYER_CAROUSEL);
  if (!isNative || !competition || !experiment) return false;
  return Boolean(experiment.supportedCompetitions?.[competition.toUpperCase()]);
}

interface StarPlayerCarouselProps {
  players: readonly StarPlayer[] | undefined;
  /** The key of the competition's page. */
  competition?: string;
  title?: string;
  /** By which reports know the first player's place. */
  firstPosition?: number;
}

/** The stars of a competition's next games; each leads to their card. */
export function StarPlayerCarousel({ players, competition, title, firstPosition = 1 }: StarPlayerCarouselProps) {
  const { analytics, router } = useDependencies();
  const jerseyEnabled = useFeatureFlag(Flag.BRINDY_PLAYER_JERSEY_NUMBER);

  function openCard({ id, name, eventId }: StarPlayer) {
    const place = players?.findIndex((player) => player.id === id) ?? 0;
    analytics.log(EventNames.NAVIGATED_TO, () => ({
      destinationUrl: RouteNames.PLAYER_PROPS,
      eventLabel: EventLabel.PLAYER_HEADSHOT,
      module: ModuleNames.FEATURED_PLAYERS,
      position: place + firstPosition,
    }));
    void router.router.navigate(RouteNames.PLAYER_PROPS, {
      competitionName: competition?.toUpperCase(),
      eventId,
      playerId: id,
      playerName: name,
    });
  }
  return (
    <FeaturedPlayerCarousel title={title} players={players} onPlayerPress={openCard} jerseyEnabled={jerseyEnabled} />
  );
}
