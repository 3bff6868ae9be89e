/*
 * Draws a count in a small filled shape that overlaps the top right corner of its parent, and
 * draws nothing for a count of zero.
 */
import { textScale } from '#/config/theme/textScale';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { InboxText } from '../theme/InboxText';
import { useTheme } from '../theme/useTheme';

/**
 * A text scale below 1 leaves this at 15, while a scale of 1.4 makes it 21, so enlarged digits get
 * more room.
 */
const SIZE = 15 * Math.max(textScale, 1);

/** How many cards are new, at the corner of what it stands in. */
export function Badge({ unreadCount }: { unreadCount: number }) {
  const { counter } = useTheme();
  if (unreadCount === 0) return null;
  return (
    <Column
      absolute
      top={-3}
      right={-5}
      minWidth={SIZE}
      height={SIZE}
      paddingX={unreadCount > 9 ? 3 : 0}
      borderRadius={10}
      alignChildren="center"
      contentPosition="center"
      backgroundColor={counter.background}
      interactionEnabled={false}
      accessibilityHideChildren
    >
      <InboxText fontSize={10} isBold color={counter.color}>
        {unreadCount}
      </InboxText>
    </Column>
  );
}
