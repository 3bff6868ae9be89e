/*
 * Draws a leg as two lines of text beside an icon that is joined to its neighbours: selection and
 * price above, event and start below. The whole row becomes a link when the leg has a press
 * handler. Without one, the row itself is the single stop for a screen reader, which is why the
 * texts carry labels that end in a full stop and a space: read one after another, they stay apart.
 */
import { BodyText, Box, Flex, Text } from '#/design-system/talvora';
import { ConnectedIcon } from './ConnectedIcon';
import { getLegItemAccessibilityLabel } from './getLegItemAccessibilityLabel';
import type { Leg } from './leg';
import { LegIcon } from './LegIcon';
import { PopularCardLink } from './PopularCardLink';

interface ExpandedLegItemProps {
  leg: Leg;
  /**
   * Hides the line above the icon, as isLast hides the one below; a lone leg has both set and no
   * line at all.
   */
  isFirst: boolean;
  isLast: boolean;
}

/** One selection with its price, its event and its start. */
export function ExpandedLegItem({ leg, isFirst, isLast }: ExpandedLegItemProps) {
  // Price, event and start may each be missing or empty, and `!!` keeps an empty string from being
  // rendered outside a text element, which React Native rejects. The start has an automatic left
  // margin, so it stays at the right end even without an event name.
  const { runnerName, handicap, marketName, eventName, eventDate, odds, onPressLink } = leg;
  return (
    <PopularCardLink onPressLink={onPressLink} testID="pressableExpandedLeg">
      <Flex align="center" gap="space2" accessible={!onPressLink} testID="ExpandedLegItem">
        <ConnectedIcon isFirst={isFirst} isLast={isLast}>
          <LegIcon icon={leg.icon} logoUrl={leg.logoUrl} />
        </ConnectedIcon>
        <Box flex={1} py="space2">
          <Flex>
            <BodyText
              flex={1}
              accessibilityLabel={getLegItemAccessibilityLabel(
                leg.selectionAccessibilityLabel,
                marketName,
                runnerName,
                handicap,
              )}
              testID="runnerDetails"
            >
              <Text typography="bodyMediumStrong">{`${runnerName}${handicap ? ` ${handicap}` : ''} - `}</Text>
              {marketName}
            </BodyText>
            {!!odds && (
              <BodyText strong flexShrink={0} ml="space2" accessibilityLabel={`Odds: ${odds}. `}>
                {odds}
              </BodyText>
            )}
          </Flex>
          <Flex pt="space05" justify="space-between" gap="space2">
            {!!eventName && (
              <BodyText
                size="sm"
                flexShrink={1}
                numberOfLines={1}
                color={onPressLink ? 'contentLink' : 'contentDefault'}
                accessibilityLabel={`${eventName}. `}
                testID="eventName"
              >
                {eventName}
              </BodyText>
            )}
            {!!eventDate && (
              <BodyText
                size="sm"
                flexShrink={0}
                ml="auto"
                color="contentSubtle"
                accessibilityLabel={`Starts ${eventDate}. `}
              >
                {eventDate}
              </BodyText>
            )}
          </Flex>
        </Box>
      </Flex>
    </PopularCardLink>
  );
}
