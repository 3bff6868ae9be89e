import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

interface BetOddsProps {
  price?: string;
  /** The odds that a boost made of them. */
  boostedPrice?: string;
  isVoid?: boolean;
}

/** The odds that were taken. */
export function BetOdds({ price, boostedPrice, isVoid = false }: BetOddsProps) {
  if (isVoid) {
    return (
      <Text color="void" fontVariation="bold">
        {QVLocalisedString('myBets.void')}
      </Text>
    );
  }
  if (!price) return null;
  // The service may not have kept the odds from before.
  const isBoosted = Boolean(boostedPrice) && boostedPrice !== price;
  return (
    <Row gap="smaller" alignChildren="center">
      <Text
        fontSize="subheading"
        fontVariation={isBoosted ? 'default' : 'bold'}
        color={isBoosted ? 'subCopy' : 'copy'}
        textDecorationLine={isBoosted ? 'line-through' : 'none'}
      >
        {price}
      </Text>
      {isBoosted && (
        <Text fontSize="subheading" fontVariation="bold" color="copy">
          {boostedPrice}
        </Text>
      )}
    </Row>
  );
}
