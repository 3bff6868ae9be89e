import { StyleSheet } from 'react-native';
import { EventNames, ModuleNames } from '#/analytics';
import { RouteNames } from '#/config/routes/routeNames';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { TextStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { MembershipRoute } from '../../model/membershipContent';
import { selectorQvProRewardHubTileContent } from '../../model/promotionSelectors';
import { qvProAnalyticsThunk } from '../membershipAnalytics';
import { useFollowMembershipRoute } from '../useFollowMembershipRoute';

interface QVProTileTitleProps extends Pick<
  TextStyleProps,
  'color' | 'marginLeft' | 'marginRight' | 'textDecorationLine' | 'letterSpacing' | 'fontSize'
> {
  children: string;
}

const QVProTileTitle = ({ children, fontSize = 'smallheading', ...style }: QVProTileTitleProps) => (
  <Text {...style} fontSize={fontSize} fontVariation="bold" textTransform="uppercase">
    {children}
  </Text>
);

interface QVProTileCTAButtonProps {
  callToAction: string;
  callToActionSubtitle?: string;
  onInteraction(): void;
}

/** The way from the hub's tile to the membership. */
const QVProTileCTAButton = ({ callToAction, callToActionSubtitle, onInteraction }: QVProTileCTAButtonProps) => (
  <Button
    type="qvPro"
    {...fullWidthButton}
    marginTop="base"
    accessibilityLabel={[callToAction, callToActionSubtitle].filter(Boolean).join(', ')}
    onInteraction={onInteraction}
  >
    <Column shrink alignChildren="center" marginLeft="small" marginRight="base">
      <Text color="qvProInterstitial" fontVariation="bold" numberOfLines={1}>
        {callToAction}
      </Text>
      {callToActionSubtitle && (
        <Text color="qvProInterstitial" fontSize="tinylabel" fontVariation="bold" letterSpacing={1} numberOfLines={1}>
          {callToActionSubtitle}
        </Text>
      )}
    </Column>
    <Row absolute right="small">
      <Icon name="arrowRight" size={12} fill="qvProInterstitial" />
    </Row>
  </Button>
);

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
