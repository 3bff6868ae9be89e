import { splitTime, twoDigits } from './timeParts';

/** "47'" */
export function liveTimeToMinFormat(timeInMs: number): string {
  return `${Math.floor(timeInMs / 60_000)}'`;
}

/** "45'", then "45+2'" */
export function soccerLiveTimeToMinFormat(regularTimeInMs: number, addedTimeInMs: number): string {
  const regular = Math.floor(regularTimeInMs / 60_000);
  return addedTimeInMs > 0 ? `${regular}+${liveTimeToMinFormat(addedTimeInMs)}` : `${regular}'`;
}

/** "12:05" */
export function liveTimeToMinAndSecFormat(timeInMs: number): string {
  const { seconds } = splitTime(timeInMs);
  return `${Math.floor(timeInMs / 60_000)}:${twoDigits(seconds)}`;
}

/** "12:05", and in the last minute "59s" */
export function liveTimeToMinOrSecFormat(timeInMs: number): string {
  return timeInMs < 60_000 ? `${splitTime(timeInMs).seconds}s` : liveTimeToMinAndSecFormat(timeInMs);
}
