import { staticImage } from '#/config/environment/staticImage';

/** Of a player without a headshot. */
export const DEFAULT_PLAYER_IMAGE_SRC = staticImage('/images/headshots/default.png');
