import { StyleSheet } from 'react-native';
import { EventNames, ModuleNames } from '#/analytics';
import { RouteNames } from '#/config/routes/routeNames';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { MembershipRoute } from '../../model/membershipContent';
import { selectorQvProRewardHubTileContent } from '../../model/promotionSelectors';
import { qvProAnalyticsThunk } from '../membershipAnalytics';
import { useFollowMembershipRoute } from '../useFollowMembershipRoute';
import { QVProTileCTAButton } from './QVProTileCTAButton';
import { QVProTileTitle } from './QVProTileTitle';

/** Who subscribes comes back to the hub. */
const programPage: MembershipRoute = {
  name: RouteNames.PROMOTIONS_QUORVEL_PRO,
  routeParams: { entryPointRoute: RouteNames.PROMOTIONS },
};

/** The paid membership in the promotions hub; nothing while the service has no words for it. */
export function QVProRewardHubTile() {
  const dispatch = useStoreDispatch();
  const findWay = useFollowMembershipRoute();
  const tile = useStateSelector(selectorQvProRewardHubTileContent);
  if (!tile) return null;
  const { backgroundImage, titleTop, titleBottom, callToAction, callToActionSubtitle } = tile;

  function open() {
    const { linkUrl, follow } = findWay(tile?.callToActionRoute ?? programPage);
    dispatch(
      qvProAnalyticsThunk(EventNames.QV_PRO_REWARD_HUB_CLICKED, {
        module: ModuleNames.REWARDS_HUB,
        linkUrl,
        linkText: callToAction,
        textHeader: titleTop,
        textBody: titleBottom,
      }),
    );
    follow();
  }
  return (
    <Column
      marginX="siblingSpace"
      padding="base"
      overflow="hidden"
      backgroundColor="qvProProgramBackground"
      borderWidth={1}
      borderRadius={8}
      borderColor="qvPro"
    >
      <Image src={backgroundImage?.url} resizeMode="cover" style={StyleSheet.absoluteFill} aria-hidden />
      <Row alignChildren="center" gap="base">
        <Icon name="qvPro" width={68} height={44} />
        <Column shrink>
          <QVProTileTitle color="copyDarkBackground" fontSize="subheading">
            {titleTop}
          </QVProTileTitle>
          {titleBottom && (
            <QVProTileTitle color="qvPro" fontSize="subtitle" letterSpacing={1}>
              {titleBottom}
            </QVProTileTitle>
          )}
        </Column>
      </Row>
      <QVProTileCTAButton
        callToAction={callToAction}
        callToActionSubtitle={callToActionSubtitle}
        onInteraction={open}
      />
    </Column>
  );
}
