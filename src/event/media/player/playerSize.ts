import { EventTypeId } from '#/config/sports/eventTypeId';
import { WIDEST_HEAD } from '../../model/headWidth';

const USUAL_SHAPE = 444 / 276;
/** Of a whole hole of a golf course. */
const LARGE_HEIGHT = 362;

interface Display {
  width: number;
  height: number;
}

/** The space for a player page, before and after the page has told its shape. */
export function measurePlayer(display: Display, eventTypeId: number | undefined, aspectRatio: number | undefined) {
  const width = Math.min(display.width, WIDEST_HEAD);
  const ownHeight = eventTypeId === EventTypeId.GOLF ? LARGE_HEIGHT : width / USUAL_SHAPE;
  const height = aspectRatio ? width / aspectRatio : ownHeight;
  // Of a phone that lies on its side, half stays for the odds.
  const half = display.height / 2;
  const room = display.width > display.height ? half : Math.max(half, LARGE_HEIGHT);
  const scale = Math.min(1, room / height);
  return { width: Math.floor(width * scale), height: Math.floor(height * scale) };
}
