import { isEnumValue } from '../model/isEnumValue';
import { FEShape, LineMarkers } from '../model/playKinds';
import type { DatavizPlay, DatavizResponse, PlayAction } from '../model/response';
import type { QueuedPlay } from '../sequence/playQueue';

/** A football play with both lines, or without any. */
export const hasMarkers = ({ scrimmageLine, yardLine }: DatavizPlay) =>
  scrimmageLine !== undefined && yardLine !== undefined;

/** Whether the action says enough for the field to show it: the play would wait for what never comes. */
function isDrawn(action: PlayAction, position: number, play: DatavizPlay): boolean {
  const { type, yardStart, yardEnd, scrimmageMarker, yardMarker } = action;
  if (type === FEShape.Cross) return Number.isFinite(yardEnd);
  if (isEnumValue(FEShape, type)) return Number.isFinite(yardStart) && Number.isFinite(yardEnd);
  if (!isEnumValue(LineMarkers, type)) return true;
  const isFirst = play.actions?.findIndex((other) => other.type === type) === position;
  return isFirst && hasMarkers(play) && (scrimmageMarker !== undefined || yardMarker !== undefined);
}

/** The service tells of one play at a time. */
export function listFootballPlays({ play }: DatavizResponse): QueuedPlay[] {
  if (!play?.key) return [];
  const actions = (play.actions ?? []).filter((action, position) => isDrawn(action, position, play));
  return [{ play: { ...play, key: play.key, actions }, animateActionsHash: JSON.stringify(actions) }];
}
