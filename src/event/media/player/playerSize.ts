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
  const ownShape = eventTypeId === EventTypeId.GOLF ? display.width / LARGE_HEIGHT : USUAL_SHAPE;
  const shape = aspectRatio ?? ownShape;
  // Of a phone that lies on its side, half stays for the odds.
  const width = Math.floor(Math.min(display.width, WIDEST_HEAD, (display.height / 2) * shape));
  return { width, height: Math.floor(width / shape) };
}
