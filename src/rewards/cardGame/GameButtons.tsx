import { RouteNames } from '#/config/routes/routeNames';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { buttonInRow, withoutMargins } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { LinkAsButton } from '#/navigation/links/LinkAsButton';
import { withoutBet } from '#/navigation/routes/linkParams';
import type { GameTile } from '#/services/promotions/promotionDocuments';
import { useStateSelector } from '#/store/useStateSelector';
import { useLocationCheck } from '../promotions/optIn/useLocationCheck';
import { selectGenerosityGamesPromotionCode } from '../model/promotionSelectors';

interface GameButtonsProps extends Pick<GameTile, 'callToAction' | 'callToActionRoute'> {
  /** The way into the game takes the room that there is. */
  fill?: boolean;
}

/** The way into the game, once the customer's location is known, as the reward is money; and all about it. */
export function GameButtons({ callToAction, callToActionRoute, fill }: GameButtonsProps) {
  const { isLocated, locationButton } = useLocationCheck();
  const layout = fill ? buttonInRow : withoutMargins;
  const promoCode = useStateSelector(selectGenerosityGamesPromotionCode) ?? '';
  return (
    <Row alignChildren="center" gap="siblingSpace">
      {isLocated ? (
        <LinkAsButton
          {...layout}
          type="secondary"
          paddingX="small"
          text={callToAction}
          disabled={!callToActionRoute}
          route={callToActionRoute?.name}
          parameters={withoutBet(callToActionRoute?.routeParams)}
        />
      ) : (
        <Button {...layout} {...locationButton} paddingX="small" />
      )}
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
