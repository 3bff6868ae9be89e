import { formatDateAndClock } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { useCurrentDate } from './useCurrentDate';

/** What the clocks of the customer's betting region show. */
export function DateAndTime() {
  const region = useStateSelector(getSportsbookRegion);
  const date = useCurrentDate();
  return (
    <Text color="footerLink" fontSize="smallcopy" fontVariation="numeric" minWidth={130}>
      {formatDateAndClock(date.toISOString(), region)}
    </Text>
  );
}
