/*
 * Shows a market's blurb as a scrolling page under a header with the market's name. Text and name
 * come from the route, and the header's close button goes back by way of the router. Each string
 * of the blurb becomes a paragraph of its own, in the given order.
 */
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';

interface MarketBlurbParams {
  modalLayoutProps?: {
    blurb?: readonly string[];
    marketName?: string;
    /**
     * Reaches just the row with the icon and the heading; left out, that row gets no alignment
     * from the route.
     */
    rowStyles?: { alignChildren?: 'start' | 'center' | 'end' };
  };
}

/** What a market is about, in full. */
export default function MarketBlurbModal() {
  // Each value but the row style has a fallback, so a route without parameters for the modal gives
  // an untitled page with the heading and no paragraphs. The defaults stand in for undefined, not
  // for null.
  const { blurb = [], marketName = '', rowStyles } = useScreenRouteParams<MarketBlurbParams>().modalLayoutProps ?? {};
  const { goBackWithinSite } = useNavigation();
  return (
    <QVScreenBase>
      <QVScreenBaseHeader>
        <ModalHeader title={marketName} closeButtonAction={goBackWithinSite} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <ScrollView>
          <Box contentPosition="center" alignChildren="center" backgroundColor="prominentCardBannerColor">
            <Icon name="hero" width={88} height={52} />
          </Box>
          <Column padding="screenEdge" gap="base">
            <Row gap="smaller" alignChildren={rowStyles?.alignChildren}>
              <Icon name="information" size={17} fill="copy" />
              <Text fontVariation="bold" fontSize="subheading">
                {QVLocalisedString('marketBlurbs.modal.fullDetails')}
              </Text>
            </Row>
            {blurb.map((paragraph, index) => (
              <Text key={`${paragraph}-${index}`}>{paragraph}</Text>
            ))}
          </Column>
        </ScrollView>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
