/*
 * Draws the last login and the running length of this session in one line. The login date comes
 * formatted from the store; the duration comes from `useSessionDuration`, which also makes this
 * component draw again with each tick.
 */
import { getLastLoginDateFormatted } from '#/store/session/lastLogin';
import { useStateSelector } from '#/store/useStateSelector';
import type { BoxProps } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { SmallText } from '#/design-system/sportsbook/text/SmallText';
import { useSessionDuration } from './useSessionDuration';

interface ResponsibleGamingSessionProps extends BoxProps {
  color?: TextColor;
}

/** When the customer was here before, and for how long they have been this time. */
export function ResponsibleGamingSession({ color = 'copyDarkBackground', ...props }: ResponsibleGamingSessionProps) {
  const lastLogin = useStateSelector(getLastLoginDateFormatted);
  const duration = useSessionDuration();
  // The two share one line, so if either is missing the other is not shown. The check has to
  // follow both hooks to keep their order the same on each draw.
  if (!lastLogin || !duration) return null;
  const { lastLogin: lastLoginLabel, sessionTime } = QVLocalisedString('account.responsibleGaming');
  return (
    <Column {...props}>
      <SmallText textAlign="center" color={color} fontVariation="numeric">
        {`${lastLoginLabel}: ${lastLogin} | ${sessionTime}: ${duration}`}
      </SmallText>
    </Column>
  );
}
