import { splitTime, twoDigits } from './timeParts';

/** "47'" */
export function liveTimeToMinFormat(timeInMs: number): string {
  return `${Math.floor(timeInMs / 60_000)}'`;
}

/** "45'", then "47'": the minutes of added time are counted on. */
export const soccerLiveTimeToMinFormat = (regularTimeInMs: number, addedTimeInMs: number) =>
  liveTimeToMinFormat(regularTimeInMs + addedTimeInMs);

/** "12:05" */
export function liveTimeToMinAndSecFormat(timeInMs: number): string {
  const { seconds } = splitTime(timeInMs);
  return `${Math.floor(timeInMs / 60_000)}:${twoDigits(seconds)}`;
}

/** "12:05", and in the last minute "59s" */
export function liveTimeToMinOrSecFormat(timeInMs: number): string {
  return timeInMs < 60_000 ? `${splitTime(timeInMs).seconds}s` : liveTimeToMinAndSecFormat(timeInMs);
}
