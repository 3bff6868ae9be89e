import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useTheme } from '../theme/useTheme';
import { Anchor } from './Anchor';
import { CardFooter } from './CardFooter';
import { CardPicture } from './CardPicture';
import type { CardProps } from './cardProps';
import { usePictureWidth } from './cardWidth';
import { useScaledImageSize } from './useScaledImageSize';

/** A picture, and words below it. */
export function CaptionCard(props: CardProps) {
  const { cards } = useTheme();
  const { title, description, linkText, imageUrl } = props.card;
  const height = useScaledImageSize(imageUrl, usePictureWidth());
  return (
    <Anchor {...props} texts={[title, description, linkText]}>
      <CardPicture src={imageUrl} height={height} />
      <Column padding="base" gap="smaller">
        <Text fontSize="subheading" fontVariation="bold" color={cards.title}>
          {title}
        </Text>
        <Text color={cards.description}>{description}</Text>
        <CardFooter {...props.card} />
      </Column>
    </Anchor>
  );
}
