import { isWeb } from '#/config/platform/platformChecks';
import { placeFor } from '#/config/dependencies/placeFor';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { FooterMessage } from '../responsibleGaming/FooterMessage';
import { BackToTop } from './BackToTop';
import { DateAndTime } from './DateAndTime';
import { FooterSection } from './FooterSection';
import { KeyLinks } from './KeyLinks';
import { LegalNotice } from './LegalNotice';
import { LinksMain } from './LinksMain';
import { PaymentLogos } from './PaymentLogos';
import { ResponsibleGamingMessageFooter } from './ResponsibleGamingMessageFooter';

const AllSportsContent = placeFor('AllSportsContent');

const LARGE_SCREEN_MARGIN = 36;
/** The links stand on one line in windows wider than this. */
const ONE_LINE_ABOVE_WIDTH = 1202;

interface FooterProps {
  isLargeScreen?: boolean;
  /** Takes the page that the footer closes back to its start, at once. */
  scrollToTop: () => void;
}

/** Closes a page of the web site where it isn't read on a phone. */
export function Footer({ isLargeScreen = false, scrollToTop }: FooterProps) {
  const { width, height } = useDisplayDimensions();
  const isLargeOrResponsiveScreen = isLargeScreen && width > ONE_LINE_ABOVE_WIDTH;
  const paddingX = isLargeScreen ? LARGE_SCREEN_MARGIN : 'base';
  return (
    <>
      <Column type="footer">
        <FooterSection paddingX={paddingX} paddingY="large">
          <LinksMain isLargeOrResponsiveScreen={isLargeOrResponsiveScreen} />
        </FooterSection>
        <FooterSection paddingX={paddingX} paddingY="small">
          <KeyLinks isLargeOrResponsiveScreen={isLargeOrResponsiveScreen} />
        </FooterSection>
        <FooterSection paddingX={paddingX} paddingY="large">
          <Box fill direction={isLargeScreen ? 'row' : 'column'} gap="base">
            <Column fill={isLargeScreen} gap="siblingSpace">
              <LegalNotice />
              <ResponsibleGamingMessageFooter color="heading" />
              <FooterMessage />
            </Column>
            <DateAndTime />
          </Box>
        </FooterSection>
      </Column>
      <Column alignChildren="center" backgroundColor="screen" paddingX={paddingX} paddingY="large">
        <PaymentLogos />
        <BackToTop onPress={scrollToTop} />
      </Column>
      {isWeb && !isLargeScreen && (
        // A long list draws what is in sight: it needs a height, and scrolls by itself.
        <Column height={height}>
          <AllSportsContent />
        </Column>
      )}
    </>
  );
}
