import { staticImage } from '#/config/environment/staticImage';
import type { QuickBetsMarket } from '#/services/documents/live/quickBets';

export const DEFAULT_HEADSHOT = staticImage('/images/headshots/avatar.png');

export interface PlayerCardContent {
  title: string;
  subtitle: string;
  playerPicture?: string;
  teamLogo?: string;
  tagTitle?: string;
  isInteractable: boolean;
}

type PlayerCardSource = Pick<QuickBetsMarket, 'marketHeader' | 'player' | 'marketName' | 'logo' | 'options'>;

function tagOf({ onDeck, inHole }: NonNullable<QuickBetsMarket['player']>): string | undefined {
  if (onDeck) return QVLocalisedString('quickbets.playerHeader.onDeck');
  return inHole ? QVLocalisedString('quickbets.playerHeader.inHole') : undefined;
}

/** What a player's card says: all from the market's header, or pieced together from what is known of the player. */
export function toPlayerCardContent(
  { marketHeader = {}, player = {}, marketName, logo, options }: PlayerCardSource,
  isFromMarketHeader: boolean,
): PlayerCardContent {
  const subtitle = marketHeader.subtitle ?? '';
  if (isFromMarketHeader) {
    return {
      title: marketHeader.title ?? '',
      subtitle,
      playerPicture: marketHeader.logo,
      teamLogo: marketHeader.sublogo,
      tagTitle: marketHeader.tagTitle,
      isInteractable: marketHeader.isInteractable ?? false,
    };
  }
  return {
    title: player.name ?? marketName,
    subtitle,
    playerPicture: player.image ?? DEFAULT_HEADSHOT,
    teamLogo: logo,
    tagTitle: tagOf(player),
    isInteractable: options?.isCollapsable ?? false,
  };
}
