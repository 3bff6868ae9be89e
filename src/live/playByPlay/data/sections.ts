import type { PlaySection } from '#/services/documents/live/playByPlay';

/** A section's plays. Where its document leaves them out, the reference has them; until then the section is partial. */
export function completeSection<Section extends PlaySection>(
  section: Section,
  reference: readonly Section[] | undefined,
  liveKey: string,
) {
  const known = reference?.find(({ key }) => key === section.key)?.plays;
  return {
    // So whatever is being played is open or closed as the one before it was.
    key: section.inProgress ? liveKey : section.key,
    plays: section.plays ?? known,
    isPartial: section.hasPlays === true && !known,
  };
}
