/*
 * Runs the event's name and the narrative together as one short text with a label of its own for
 * screen readers.
 */
import { BodyText, Text } from '#/design-system/talvora';
import { getNarrativeAccessibilityLabel } from './narrativeLabels';

interface NarrativeProps {
  eventName?: string;
  narrative?: string;
}

/** Why a card is worth a look, in two lines that begin with the event. */
export function Narrative({ eventName, narrative }: NarrativeProps) {
  if (!eventName && !narrative) return null;
  // Both parts nest in one text, so they share the limit of two lines. The space is added only
  // after a name, or a narrative alone would start with a gap.
  return (
    <BodyText
      size="sm"
      numberOfLines={2}
      color="contentDefault"
      accessibilityLabel={getNarrativeAccessibilityLabel(eventName, narrative)}
      testID="narrativeContainer"
    >
      {eventName && (
        <Text typography="bodySmallStrong" testID="eventName">
          {eventName}
        </Text>
      )}
      {narrative && <Text testID="narrativeText">{eventName ? ` ${narrative}` : narrative}</Text>}
    </BodyText>
  );
}
