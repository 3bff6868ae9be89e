import { selectIsSportsbookLocationVerified } from '#/account/model/geolocationSelectors';
import { RouteNames } from '#/config/routes/routeNames';
import { buttonInRow, withoutMargins } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { LinkAsButton } from '#/navigation/links/LinkAsButton';
import type { GameTile } from '#/services/promotions/promotionDocuments';
import { useStateSelector } from '#/store/useStateSelector';
import { selectGenerosityGamesPromotionCode } from '../model/promotionSelectors';

interface GameButtonsProps extends Pick<GameTile, 'callToAction' | 'callToActionRoute'> {
  /** The way into the game takes the room that there is. */
  fill?: boolean;
}

/** The way into the game, once the customer's location is known, as the reward is money; and all about it. */
export function GameButtons({ callToAction, callToActionRoute, fill }: GameButtonsProps) {
  const isLocated = useStateSelector(selectIsSportsbookLocationVerified);
  const promoCode = useStateSelector(selectGenerosityGamesPromotionCode) ?? '';
  return (
    <Row alignChildren="center" gap="siblingSpace">
      <LinkAsButton
        {...(fill ? buttonInRow : withoutMargins)}
        type="secondary"
        paddingX="small"
        text={callToAction}
        disabled={!isLocated || !callToActionRoute}
        route={callToActionRoute?.name}
        parameters={callToActionRoute?.routeParams}
      />
      <LinkAsButton
        {...withoutMargins}
        type="transparentWhite"
        width={44}
        height={44}
        paddingX={0}
        icon="information"
        iconSize={16}
        accessibilityLabel={QVLocalisedString('generosity.games.wildcard.hubBanner.accessibilityLabel')}
        route={RouteNames.PROMOTION_DETAILS}
        parameters={{ promoCode }}
      />
    </Row>
  );
}
