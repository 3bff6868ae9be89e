/** What a screen reader says for the event and the story of a card. */
export const getNarrativeAccessibilityLabel = (eventName?: string, narrative?: string) =>
  [eventName, narrative].filter(Boolean).join(', ');

/** The same with the start, in sentences; a name or a date at the end stays without a full stop. */
export function getExpandedNarrativeLabel(eventName?: string, eventDate?: string, narrative?: string) {
  const sentences = [eventName, eventDate && `Starts ${eventDate}`, narrative && `${narrative}.`];
  return sentences.filter(Boolean).join('. ');
}
