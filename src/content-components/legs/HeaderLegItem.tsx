/*
 * Draws the row that stands over the legs of one event, on the same joined icon column as theirs,
 * so that the line runs on from the header into its legs. The sport's icon marks it, or a small
 * ring where there is none. A press handler makes the row a link and gives the event name the link
 * colour.
 */
import { BodyText, Box, Flex, Icon } from '#/design-system/talvora';
import { ConnectedIcon } from './ConnectedIcon';
import type { Leg } from './leg';
import { CircleIcon } from './LegIcon';
import { PopularCardLink } from './PopularCardLink';

interface HeaderLegItemProps extends Pick<Leg, 'icon' | 'eventDate' | 'odds' | 'onPressLink'> {
  /**
   * Required here though optional in a leg; ExpandedLegsList passes an empty string when it is
   * missing.
   */
  eventName: string;
  isFirst: boolean;
  isLast: boolean;
}

/**
 * Half the 16 of the ring that LegIcon draws for a selection without a picture.
 */
const RING_SIZE = 8;

/** The event over the legs that belong to it, with their common price. */
export const HeaderLegItem = ({
  icon,
  eventName,
  eventDate,
  odds,
  onPressLink,
  isFirst,
  isLast,
}: HeaderLegItemProps) => (
  <PopularCardLink onPressLink={onPressLink} testID="pressableSGPHeader">
    <Flex width="100%" align="center" gap="space2" testID="SGPPlusSGPLegHeader">
      <ConnectedIcon isFirst={isFirst} isLast={isLast}>
        {icon ? (
          <Box width={26} height={15} alignItems="center" justifyContent="center" testID="legIcon">
            <Icon as={icon} size="lg" color="contentDefault" />
          </Box>
        ) : (
          <CircleIcon diameter={RING_SIZE} />
        )}
      </ConnectedIcon>
      <Flex flex={1} py="space2">
        <Box flex={1}>
          <BodyText
            size="sm"
            numberOfLines={1}
            color={onPressLink ? 'contentLink' : 'contentDefault'}
            testID="eventName"
          >
            {eventName}
          </BodyText>
          {!!eventDate && (
            <BodyText size="sm" color="contentSubtle" testID="eventDate">
              {eventDate}
            </BodyText>
          )}
        </Box>
        {!!odds && (
          <BodyText strong flexShrink={0} ml="space2" testID="oddsValue">
            {odds}
          </BodyText>
        )}
      </Flex>
    </Flex>
  </PopularCardLink>
);
