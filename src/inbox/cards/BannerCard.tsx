import { Anchor } from './Anchor';
import { CardPicture } from './CardPicture';
import type { CardProps } from './cardProps';
import { usePictureWidth } from './cardWidth';
import { ClassicCard } from './ClassicCard';
import { useScaledImageSize } from './useScaledImageSize';

/** A picture that says it all. Without it, the card still says that it is there. */
export function BannerCard(props: CardProps) {
  const { imageUrl, title = QVLocalisedString('inbox.card.promotion') } = props.card;
  const height = useScaledImageSize(imageUrl, usePictureWidth());
  if (height === 0) return <ClassicCard {...props} card={{ ...props.card, imageUrl: undefined, title }} />;
  return (
    <Anchor {...props} texts={[QVLocalisedString('inbox.card.banner')]} isFilled={false}>
      <CardPicture src={imageUrl} height={height} />
    </Anchor>
  );
}
