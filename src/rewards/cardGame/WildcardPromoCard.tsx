import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { GameCard } from '#/services/promotions/promotionDocuments';
import { useStateSelector } from '#/store/useStateSelector';
import { selectGenerosityGames } from '../model/promotionSelectors';
import { PROMO_HEIGHT } from '../promotions/promotionSizes';
import { GameButtons } from './GameButtons';
import { GameTitle } from './GameTitle';

/** With its border. */
const CARD_WIDTH = 1 + 210 + 1;

const Icon = ({ icon }: Pick<GameCard, 'icon'>) =>
  icon?.url && (
    <Image src={icon.url} resizeMode="contain" style={{ width: icon.width, height: icon.height }} aria-hidden />
  );

const WildcardPromoCardEligible = ({ backgroundImage, icon, ...invitation }: GameCard) => (
  <Column fill contentPosition="end" padding="siblingSpace" backgroundColor="promotional">
    {backgroundImage && (
      <Image
        src={backgroundImage.url}
        resizeMode="contain"
        style={{
          position: 'absolute',
          top: 0,
          left: 0,
          width: backgroundImage.width ?? '100%',
          height: backgroundImage.height ?? '100%',
        }}
        aria-hidden
      />
    )}
    <Icon icon={icon} />
    <GameTitle {...invitation} />
    <Column marginTop="siblingSpace">
      <GameButtons {...invitation} fill />
    </Column>
  </Column>
);

const WildcardPromoCardCompleted = ({ icon, heading, subHeading }: GameCard) => (
  <Column
    fill
    alignChildren="center"
    contentPosition="center"
    gap="smaller"
    padding="base"
    backgroundColor="generosityGamesPromoComplete"
  >
    <Icon icon={icon} />
    <Text color="copyDarkBackground" fontVariation="bold" textAlign="center">
      {heading}
    </Text>
    <Text color="copyDarkBackground" textAlign="center">
      {subHeading}
    </Text>
  </Column>
);

/** Stands for the game's offer among the others; gone for whoever can't play. */
export function WildcardPromoCard() {
  const game = useStateSelector(selectGenerosityGames);
  const card = game?.content?.carouselCard;
  if (!card || game.status === 'INELIGIBLE') return null;
  const Content = game.status === 'ELIGIBLE' ? WildcardPromoCardEligible : WildcardPromoCardCompleted;
  return (
    <Column
      width={CARD_WIDTH}
      height={PROMO_HEIGHT}
      borderWidth={1}
      borderColor="primaryAccentLighter"
      borderRadius={5}
      overflow="hidden"
    >
      <Content {...card} />
    </Column>
  );
}
