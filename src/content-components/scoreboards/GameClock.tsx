import { useState } from 'react';
import { useStateSelector } from '#/store/useStateSelector';
import type { TextStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { createGetClockReading } from '#/live/model/clockSelectors';
import type { ScoreProps } from '#/live/model/scoreRecord';
import { gameClockText } from './gameClockText';

interface GameClockProps extends ScoreProps, Pick<TextStyleProps, 'fontSize' | 'fontVariation' | 'color'> {
  isCompact?: boolean;
  /** Shortens the words alone: the clock keeps its size. */
  abbr?: boolean;
  /** The time after a match in which its bets are settled. */
  isInPostInplayPeriod?: boolean;
  isEventFinished?: boolean;
  gameClockCenterAlign?: boolean;
  testID?: string;
}

const compactStyle = { color: 'subCopy', fontSize: 'tinycopy', fontVariation: 'default' } as const;
const fullStyle = { color: 'copy', fontSize: 'smallcopy', fontVariation: 'condensed' } as const;

/** The period and the clock of a live event. */
export function GameClock({
  eventId,
  sportDetails,
  isCompact = false,
  abbr = false,
  isInPostInplayPeriod = false,
  isEventFinished = false,
  gameClockCenterAlign = false,
  ...props
}: GameClockProps) {
  const [selectReading] = useState(createGetClockReading);
  // The text is what is selected: an update that doesn't change it draws nothing.
  const text = useStateSelector((state) =>
    gameClockText(selectReading(state, { eventId, sportDetails }), {
      isCompact: isCompact || abbr,
      isFinished: isInPostInplayPeriod || isEventFinished,
    }),
  );
  if (!text) return null;
  return (
    <Text
      numberOfLines={1}
      shrink
      {...(isCompact ? compactStyle : fullStyle)}
      {...(gameClockCenterAlign && { textAlign: 'center' })}
      {...props}
    >
      {text}
    </Text>
  );
}
