import type { EventStatuses } from '#/services/betBuilder/experienceDocuments';
import type { ObpState } from '../model/obpState';

interface Interest {
  /** The game on screen. */
  selectedEventId?: string;
  selectedChoices: readonly string[];
  choices: ObpState['choices'];
  experiencesV2: ObpState['experiencesV2'];
}

/** The games of which news are wanted: one that nobody has opened yet would come back as changed for ever. */
export function getInterestedEvents({ selectedEventId, selectedChoices, choices, experiencesV2 }: Interest): string[] {
  const ofChoices = selectedChoices.map((id) => String(choices[id]?.sportexEventId));
  return [...new Set([selectedEventId ?? '', ...ofChoices])].filter((eventId) => eventId in experiencesV2);
}

export const hasNews = (changes: EventStatuses | undefined): changes is EventStatuses =>
  changes !== undefined && Object.keys(changes).length > 0;

export const hasSelectedChoicesEventStatusChanged = (eventIds: readonly string[], changes: EventStatuses | undefined) =>
  eventIds.some((eventId) => Boolean(changes?.[eventId]?.logicalClock?.status));
