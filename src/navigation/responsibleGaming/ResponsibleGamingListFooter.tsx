/*
 * Stacks the logos, the message and, on request, the session line in one centred column. The parts
 * look up their own data, so only order, sizes and colours are settled here.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { LicenceAndRegulatoryLogo } from '#/design-system/shared/page/LicenceAndRegulatoryLogo';
import { ResponsibleGamingLogo } from './ResponsibleGamingLogo';
import { ResponsibleGamingMessage } from './ResponsibleGamingMessage';
import { ResponsibleGamingSession } from './ResponsibleGamingSession';
import { SecondaryLicenseAndRegulatoryLogo } from './SecondaryLicenseAndRegulatoryLogo';

/** What a region's authorities want to see at the end of a list. */
export function ResponsibleGamingListFooter({ showSession = false }: { showSession?: boolean }) {
  // The session line needs its colour set: its default, `copyDarkBackground`, is meant for dark
  // grounds like the header's, while the logo here is the one for light grounds.
  return (
    <Column alignChildren="center">
      <Row marginBottom="siblingSpace">
        <ResponsibleGamingLogo color="dark" iconHeight={36} testID="rg-logo-footer" />
        <LicenceAndRegulatoryLogo iconHeight={36} />
      </Row>
      <SecondaryLicenseAndRegulatoryLogo iconHeight={60} />
      <ResponsibleGamingMessage centeredText />
      {showSession && <ResponsibleGamingSession color="subCopy" marginTop="siblingSpace" />}
    </Column>
  );
}
