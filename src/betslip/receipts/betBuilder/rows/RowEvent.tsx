/*
 * Shows a game's name and start time on one wrapping line, leaving out whichever is missing.
 */
import { BodyText, Flex } from '#/design-system/talvora';

interface RowEventProps {
  eventName?: string;
  formattedEventTime?: string;
  /** Begins the identifiers of both texts. */
  testIDPrefix: string;
}

/** The game of a row and its start, read out as one. */
export function RowEvent({ eventName, formattedEventTime, testIDPrefix }: RowEventProps) {
  if (!eventName && !formattedEventTime) return null;
  // Empty parts are filtered out before joining, so a time without a name is read with no leading
  // blank. The label keeps the time as it came; the capitals are for the eye.
  return (
    <Flex
      wrap
      justify="space-between"
      gap="space1"
      accessible
      accessibilityLabel={[eventName, formattedEventTime].filter(Boolean).join(' ')}
    >
      {eventName ? (
        <BodyText size="sm" color="contentDefault" flexShrink={1} testID={`${testIDPrefix}-event-name`}>
          {eventName}
        </BodyText>
      ) : null}
      {formattedEventTime ? (
        <BodyText size="sm" color="contentSubtle" testID={`${testIDPrefix}-event-time`}>
          {formattedEventTime.toUpperCase()}
        </BodyText>
      ) : null}
    </Flex>
  );
}
