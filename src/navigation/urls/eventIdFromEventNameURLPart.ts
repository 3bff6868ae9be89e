/** "home-team-v-away-team-12345" names the event 12345. */
export function eventIdFromEventNameURLPart(part: string | undefined): number | undefined {
  return parseInt(part?.split('-').at(-1) ?? '', 10) || undefined;
}
