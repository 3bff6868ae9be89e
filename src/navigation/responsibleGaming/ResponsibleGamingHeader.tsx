/*
 * Shows the responsible gaming message, the session line and the logo side by side, unless the
 * display is small. The wrapper reads the display size and the login state; the plain component
 * decides by these two props alone what to draw. The parts inside fetch their own data and may
 * each draw nothing.
 */
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ResponsibleGamingLogo } from './ResponsibleGamingLogo';
import { ResponsibleGamingMessage } from './ResponsibleGamingMessage';
import { ResponsibleGamingSession } from './ResponsibleGamingSession';

interface PlainResponsibleGamingHeaderProps {
  isSmall: boolean;
  isLoggedIn: boolean;
}

/**
 * Renamed on arrival, because the imported selector is also called `isLoggedIn`.
 */
export function PlainResponsibleGamingHeader({ isSmall, isLoggedIn: hasSession }: PlainResponsibleGamingHeaderProps) {
  if (isSmall) return null;
  return (
    <Row alignChildren="center">
      <Column contentPosition="center" alignChildren="end" marginRight="siblingSpace">
        <ResponsibleGamingMessage color="copyDarkBackground" />
        {hasSession && <ResponsibleGamingSession />}
      </Column>
      <ResponsibleGamingLogo color="light" iconHeight={24} />
    </Row>
  );
}

/** The strip on responsible gaming at the top of a wide page. */
export function ResponsibleGamingHeader() {
  const isSmall = useDisplaySize() === DisplaySize.SMALL;
  return <PlainResponsibleGamingHeader isSmall={isSmall} isLoggedIn={useStateSelector(isLoggedIn)} />;
}
