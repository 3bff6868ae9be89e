import { use } from 'react';
import { RouteNames, type RouteName } from '#/config/routes/routeNames';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useNavigation } from '#/navigation/router/useNavigation';
import { LiveEventLinks } from '#/services/documents/myBetVocabulary';
import { MyBetsTab } from '../../model/myBetsVocabulary';
import { IsOtherStateContext, SelectedTabContext } from '../myBetsContexts';
import { useMyBetsLiveBettingFeatures } from './useMyBetsLiveBettingFeatures';

interface LiveEventLinkProps {
  linkCopy: string;
  navigationHandler: () => void;
}

const LiveEventLink = ({ linkCopy, navigationHandler }: LiveEventLinkProps) => (
  <Touchable
    direction="row"
    alignChildren="center"
    gap="smaller"
    minHeight={44}
    accessibilityRole="link"
    accessibilityLabel={linkCopy}
    onInteraction={navigationHandler}
  >
    <Text color="link" fontSize="smallcopy">
      {linkCopy}
    </Text>
    <LinkArrow />
  </Touchable>
);

interface LiveEventLinksContainerProps {
  eventId: number | undefined;
  links: readonly string[] | undefined;
  comp: string | undefined;
  hasRoomAbove?: boolean;
}

/** From a bet among the customer's own to what happens in its game. A page of the game has these itself. */
export function LiveEventLinksContainer({
  eventId,
  links = [],
  comp,
  hasRoomAbove = true,
}: LiveEventLinksContainerProps) {
  const { navigate } = useNavigation();
  const tab = use(SelectedTabContext);
  const isOwnPlacedBet = !use(IsOtherStateContext) && (tab === MyBetsTab.ACTIVE || tab === MyBetsTab.SETTLED);
  const { isBoxScoreAvailable, isPlayByPlayAvailable } = useMyBetsLiveBettingFeatures(
    comp,
    links.includes(LiveEventLinks.PLAY_BY_PLAY),
    links.includes(LiveEventLinks.BOX_SCORE),
  );
  if (!isOwnPlacedBet || !eventId || (!isBoxScoreAvailable && !isPlayByPlayAvailable)) return null;
  const open = (route: RouteName) => () => navigate(route, { eventId });
  return (
    // The room that a thumb needs reaches into that above the links.
    <Row gap="large" marginTop={hasRoomAbove ? -12 : 0} paddingX="screenEdge">
      {isBoxScoreAvailable && (
        <LiveEventLink
          linkCopy={QVLocalisedString('boxScore.modal.title')}
          navigationHandler={open(RouteNames.BOX_SCORE)}
        />
      )}
      {isPlayByPlayAvailable && (
        <LiveEventLink
          linkCopy={QVLocalisedString('playByPlay.modal.title')}
          navigationHandler={open(RouteNames.PLAY_BY_PLAY)}
        />
      )}
    </Row>
  );
}
