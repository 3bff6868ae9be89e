/*
 * Draws a wrapping row with a live tag and the event's name on one side and the start time on the
 * other, leaving out whatever has nothing to say.
 */
import { LiveTag } from '#/design-system/shared/tags/LiveTag';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { Space, TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';

interface RunnerDetailsInfoProps {
  inPlay?: boolean;
  eventName?: string;
  betSlipTime?: string;
  lastRowMargin?: Space;
  invalid?: boolean;
  runnerClosed?: boolean;
  paddingX?: Space;
  color?: TextColor;
  accessibilityHideChildren?: boolean;
}

/**
 * Text of spaces alone counts as none, just as undefined does.
 */
const isText = (text: string | undefined) => Boolean(text?.trim());

/** The event of a selection, and when it starts or that it has started. */
export function RunnerDetailsInfo({
  inPlay = false,
  eventName,
  betSlipTime,
  lastRowMargin,
  invalid = false,
  runnerClosed = false,
  paddingX,
  color = 'copy',
  accessibilityHideChildren = false,
}: RunnerDetailsInfoProps) {
  // A closed runner isn't tagged as live even while in play. Its time, hidden for live events,
  // then shows again if there is one.
  const isLive = inPlay && !runnerClosed;
  const hasTime = isText(betSlipTime) && !isLive;
  // Decides only the top margin: the row is rendered even when empty, but then takes no margin, so
  // it doesn't push its neighbours apart.
  const isShown = inPlay || isText(eventName) || hasTime;
  return (
    <Row
      alignChildren="center"
      contentDistribution="space-between"
      flexWrap="wrap"
      gap="smaller"
      marginTop={isShown ? lastRowMargin : 0}
      paddingX={paddingX}
      aria-hidden={accessibilityHideChildren}
    >
      <Row shrink alignChildren="center" gap="smaller">
        {isLive && <LiveTag />}
        {isText(eventName) && (
          <Text color={color} fontSize="smallcopy" numberOfLines={2} shrink>
            {eventName}
          </Text>
        )}
      </Row>
      {hasTime && (
        <Text
          color={invalid ? 'disabledCopy' : 'subCopy'}
          fontSize="smallcopy"
          fontVariation="condensed"
          testID="runner-details-event-date"
        >
          {betSlipTime}
        </Text>
      )}
    </Row>
  );
}
