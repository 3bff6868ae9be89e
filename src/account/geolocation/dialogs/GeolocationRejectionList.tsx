/*
 * Shows refusals of a location check as a header with their number and one card for each entry, in
 * the order of the given list. A card has an optional title beside a warning icon, and below it
 * the message, which is rendered as HTML. The component keeps no state; all it shows comes from
 * the list.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { HtmlText } from '#/design-system/sportsbook/text/HtmlText';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { GeolocationError } from '../../model/geolocationSlice';

/** Why the location service said no, in its own words. */
type GeolocationRejection = Extract<GeolocationError, { type: 'rejection' }>;

export function GeolocationRejectionList({ list }: { list: readonly GeolocationRejection[] }) {
  const errorNumber = list.length;
  // Exactly 1 takes the singular text; 0 takes the same text as 2 or more. An empty list therefore
  // still gives a header, with 0 as its number, so a caller that wants nothing shown has to leave
  // the component out.
  const countKey = errorNumber === 1 ? 'geoComply.errorModal.errorCountOne' : 'geoComply.errorModal.errorCount';
  return (
    <Column gap="siblingSpace" marginTop="large">
      <Text accessibilityRole="header" fontSize="title" fontVariation="bold" color="copyDarkBackground">
        {QVLocalisedString(countKey, { errorNumber })}
      </Text>
      {list.map(({ title, message = '' }) => (
        <Column
          key={`${message}${title}`}
          padding="base"
          gap="smaller"
          backgroundColor="shadowBackground"
          borderRadius="default"
        >
          {title && (
            <Row alignChildren="center" gap="siblingSpace">
              <Icon name="warning" size={15} fill="copyDarkBackground" />
              <Text shrink fontVariation="bold" color="copyDarkBackground">
                {title}
              </Text>
            </Row>
          )}
          <HtmlText lineHeight={22} color="copyDarkBackground" linkColor="linkDarkBackground">
            {message}
          </HtmlText>
        </Column>
      ))}
    </Column>
  );
}
