/*
 * Shows the carousel of star players while its feature flag is on, and null otherwise; the item's
 * fields are passed on unchanged, with 0 as the first position.
 */
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { StarPlayerCarousel } from '#/live/players/StarPlayerCarousel';
import type { StarPlayer } from '#/services/documents/pages/pageDocuments';

interface FeaturedPlayersItem {
  title?: string;
  players: readonly StarPlayer[];
  competition?: string;
}

export const FeaturedPlayerCarouselComponent = (item: FeaturedPlayersItem) =>
  useFeatureFlag(Flag.BRINDY_DDUI_FEATURED_PLAYER_CAROUSEL) ? <StarPlayerCarousel {...item} firstPosition={0} /> : null;
