import { GameAndTime } from '#/betslip/betCell/GameAndTime';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { Space, TextColor } from '#/design-system/sportsbook/styles/styleProps';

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

/** The event of a selection, and when it starts or that it has started. */
export function RunnerDetailsInfo({
  inPlay = false,
  eventName = '',
  betSlipTime = '',
  lastRowMargin,
  invalid = false,
  runnerClosed = false,
  paddingX,
  color = 'copy',
  accessibilityHideChildren = false,
}: RunnerDetailsInfoProps) {
  const game = eventName.trim();
  const time = betSlipTime.trim();
  if (!inPlay && !game && !time) return null;
  return (
    <Column marginTop={lastRowMargin} paddingX={paddingX} aria-hidden={accessibilityHideChildren}>
      <GameAndTime
        isLive={inPlay && !runnerClosed}
        game={game}
        gameColor={color}
        time={time}
        timeColor={invalid ? 'disabledCopy' : 'subCopy'}
      />
    </Column>
  );
}
