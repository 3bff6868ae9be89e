/*
 * Draws a leg in a single row of fixed height: icon, selection and market, then the short event
 * name where there is room. The selection takes the free width and is cut at one line, so a long
 * name never makes the row taller.
 */
import { useIsNarrowForTexts } from '#/config/theme/useIsNarrowForTexts';
import { BodyText, Flex, Text } from '#/design-system/talvora';
import { getLegItemAccessibilityLabel } from './getLegItemAccessibilityLabel';
import type { Leg } from './leg';
import { LegIcon } from './LegIcon';
import { PopularCardLink } from './PopularCardLink';

/** One selection in one line: narrow letters keep names whole, and on a narrow phone they have the line for themselves. */
export function LegItem({ leg }: { leg: Leg }) {
  // The short event name goes into the label even on a narrow phone, where it isn't drawn, so a
  // screen reader's text doesn't depend on the width. An empty handicap adds nothing to either.
  const { runnerName, handicap, marketName, abbreviatedEventNameShort: eventName, onPressLink } = leg;
  // Decides only whether the event name is drawn beside the selection.
  const isNarrow = useIsNarrowForTexts();
  return (
    <PopularCardLink flex={1} onPressLink={onPressLink} testID="pressableLeg">
      <Flex
        width="100%"
        height={24}
        align="center"
        gap="space2"
        accessible={!onPressLink}
        accessibilityLabel={getLegItemAccessibilityLabel(
          leg.selectionAccessibilityLabel,
          marketName,
          runnerName,
          handicap,
          eventName,
        )}
      >
        <LegIcon icon={leg.icon} logoUrl={leg.logoUrl} />
        <BodyText flex={1} numberOfLines={1} testID="bodyText">
          <Text typography="bodyMediumStrong" testID="runnerName">
            {runnerName}
          </Text>
          {handicap && (
            <Text typography="bodyMediumStrong" testID="handicap">
              {` ${handicap}`}
            </Text>
          )}
          <Text fontFamily="metadataMedium">{` - ${marketName}`}</Text>
        </BodyText>
        {!!eventName && !isNarrow && (
          <BodyText size="sm" fontFamily="metadataMedium" color="contentSubtle" testID="eventName">
            {eventName}
          </BodyText>
        )}
      </Flex>
    </PopularCardLink>
  );
}
