/*
 * Shows an event's name and date in one row with the narrative below. The box is a single
 * accessible element with one combined label, so a screen reader meets it as one stop instead of
 * three.
 */
import { BodyText, Box, Flex } from '#/design-system/talvora';
import { getExpandedNarrativeLabel } from './narrativeLabels';

interface ExpandedNarrativeProps {
  eventName?: string;
  /**
   * Seen only beside an event name; without one the whole row is left out.
   */
  eventDate?: string;
  narrative?: string;
}

/** Why a card is worth a look, told whole under its event and start. */
export function ExpandedNarrative({ eventName, eventDate, narrative }: ExpandedNarrativeProps) {
  // A date alone isn't enough to draw anything.
  if (!eventName && !narrative) return null;
  return (
    <Box
      flexGrow={1}
      gap="space2"
      accessible
      accessibilityLabel={getExpandedNarrativeLabel(eventName, eventDate, narrative)}
    >
      {!!eventName && (
        <Flex justify="space-between" gap="space2">
          <BodyText strong flexShrink={1} testID="eventName">
            {eventName}
          </BodyText>
          {!!eventDate && (
            <BodyText size="sm" color="contentSubtle" flexShrink={0} testID="eventDate">
              {eventDate}
            </BodyText>
          )}
        </Flex>
      )}
      {!!narrative && (
        <BodyText size="sm" testID="narrativeText">
          {narrative}
        </BodyText>
      )}
    </Box>
  );
}
