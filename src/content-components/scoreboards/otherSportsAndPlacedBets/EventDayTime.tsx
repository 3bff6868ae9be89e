/*
 * Stacks the day above the time in two right-aligned lines of small, subdued text; an empty day
 * loses its line, so the time then stands alone.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';

export interface EventDayTimeProps {
  eventDay: string;
  eventTime: string;
}

/** When an event starts. */
export const EventDayTime = ({ eventDay, eventTime }: EventDayTimeProps) => (
  <Column>
    {eventDay !== '' && (
      <Text fontSize="smallcopy" color="subCopy" textAlign="right">
        {eventDay}
      </Text>
    )}
    <Text fontSize="smallcopy" color="subCopy" textAlign="right">
      {eventTime}
    </Text>
  </Column>
);
