import { StyleSheet } from 'react-native';
import { selectIsSportsbookLocationVerified } from '#/account/model/geolocationSelectors';
import { RouteNames } from '#/config/routes/routeNames';
import { buttonInRow, withoutMargins } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { LinkAsButton } from '#/navigation/links/LinkAsButton';
import type { GameCard } from '#/services/promotions/promotionDocuments';
import { useStateSelector } from '#/store/useStateSelector';
import { selectGenerosityGames } from '../model/promotionSelectors';

const WIDTH = 210;
const HEIGHT = 160;

const Picture = ({ picture }: { picture: GameCard['icon'] }) =>
  picture ? (
    <Image
      src={picture.url}
      resizeMode="contain"
      style={{ width: picture.width, height: picture.height }}
      aria-hidden
    />
  ) : null;

/** The way into the game: once the customer's location is known, as the reward is money. */
function WildcardPromoCardEligible({ card, promoCode }: { card: GameCard; promoCode: string }) {
  const isLocated = useStateSelector(selectIsSportsbookLocationVerified);
  const { backgroundImage, icon, titleTop, titleBottom, callToAction, callToActionRoute } = card;
  return (
    <>
      <Column style={StyleSheet.absoluteFill}>
        <Picture picture={backgroundImage} />
      </Column>
      <Column fill contentPosition="end" margin="siblingSpace" gap="smallest">
        <Picture picture={icon} />
        <Text fontSize="smallcopy" fontVariation="bold" textTransform="uppercase" color="copyDarkBackground">
          {titleTop}
        </Text>
        <Text fontSize="title" fontVariation="bold" textTransform="uppercase" color="copyDarkBackground">
          {titleBottom}
        </Text>
        <Row gap="smaller">
          <LinkAsButton
            {...buttonInRow}
            type="secondary"
            text={callToAction}
            disabled={!isLocated || !callToActionRoute}
            route={callToActionRoute?.name}
            parameters={callToActionRoute?.routeParams}
          />
          <LinkAsButton
            {...withoutMargins}
            width={44}
            height={44}
            paddingX={0}
            type="transparentWhite"
            icon="information"
            accessibilityLabel={QVLocalisedString('generosity.games.wildcard.hubBanner.accessibilityLabel')}
            route={RouteNames.PROMOTION_DETAILS}
            parameters={{ promoCode }}
          />
        </Row>
      </Column>
    </>
  );
}

const WildcardPromoCardCompleted = ({ card: { icon, heading, subHeading } }: { card: GameCard }) => (
  <Column
    fill
    alignChildren="center"
    contentPosition="center"
    padding="base"
    gap="smallest"
    backgroundColor="generosityGamesPromoComplete"
  >
    <Picture picture={icon} />
    <Text fontVariation="bold" color="heading" textAlign="center">
      {heading}
    </Text>
    <Text textAlign="center">{subHeading}</Text>
  </Column>
);

/** The game of cards among the promotions: an invitation and, after the game, what became of it. */
export function WildcardPromoCard() {
  const game = useStateSelector(selectGenerosityGames);
  const card = game?.content?.carouselCard;
  if (!card || game.status === 'INELIGIBLE') return null;
  return (
    <Column width={WIDTH} height={HEIGHT} borderRadius={4} overflow="hidden" backgroundColor="primaryAccent">
      {game.status === 'ELIGIBLE' ? (
        <WildcardPromoCardEligible card={card} promoCode={game.promotionCode ?? ''} />
      ) : (
        <WildcardPromoCardCompleted card={card} />
      )}
    </Column>
  );
}
