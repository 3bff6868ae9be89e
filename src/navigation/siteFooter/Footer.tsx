import { type ReactNode, useEffect, useState } from 'react';
import { formatDateAndClock } from '#/config/dates/dateFormats';
import { isWeb } from '#/config/platform/platformChecks';
import { placeFor } from '#/config/dependencies/placeFor';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { getResponsibleGamingMessageFooter } from '#/config/staticConfig/siteDataSelectors';
import { DisplaySize, useDisplayDimensions, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { FooterMessage } from '../responsibleGaming/FooterMessage';
import { type RemoteCopyProps, RemoteCopyRenderer } from '../responsibleGaming/RemoteCopyRenderer';
import { ResponsibleGamingMessage } from '../responsibleGaming/ResponsibleGamingMessage';
import { KeyLinks } from './KeyLinks';
import { LegalNotice } from './LegalNotice';
import { LinksMain } from './LinksMain';
import { PaymentLogos } from './PaymentLogos';

interface FooterSectionProps {
  children: ReactNode;
  paddingX?: Space;
  paddingY?: Space;
  includeBorder?: boolean;
}

/** A band of the footer, with a line above it. */
function FooterSection({ includeBorder = true, ...props }: FooterSectionProps) {
  return (
    <Row {...props} backgroundColor="cardHighlight" borderTopWidth={includeBorder ? 1 : 0} borderTopColor="default" />
  );
}

function BackToTop({ onPress }: { onPress: () => void }) {
  const isSmall = useDisplaySize() === DisplaySize.SMALL;
  return (
    <Touchable
      direction="row"
      alignChildren="center"
      gap="smaller"
      minHeight={44}
      paddingX="base"
      marginTop={isSmall ? 'base' : 0}
      accessibilityRole="button"
      effect="opacity"
      onInteraction={onPress}
    >
      <Text color="link" fontSize="smallcopy">
        {QVLocalisedString('footer.backToTop')}
      </Text>
      <Icon name="arrowAscending" size={15} fill="link" />
    </Touchable>
  );
}

/** The time, second by second. */
function useCurrentDate(): Date {
  const [date, setDate] = useState(() => new Date());
  useEffect(() => {
    const timer = setInterval(() => setDate(new Date()), 1000);
    return () => clearInterval(timer);
  }, []);
  return date;
}

/** What the clocks of the customer's betting region show. */
function DateAndTime() {
  const region = useStateSelector(getSportsbookRegion);
  const date = useCurrentDate();
  return (
    <Text color="footerLink" fontSize="smallcopy" fontVariation="numeric" minWidth={130}>
      {formatDateAndClock(date.toISOString(), region)}
    </Text>
  );
}

/** The region's message for the end of a page, or the one that it has for everywhere. */
function ResponsibleGamingMessageFooter(props: Pick<RemoteCopyProps, 'color' | 'marginBottom'>) {
  const message = useStateSelector(getResponsibleGamingMessageFooter);
  return message ? <RemoteCopyRenderer {...props} data={message} /> : <ResponsibleGamingMessage {...props} />;
}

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
