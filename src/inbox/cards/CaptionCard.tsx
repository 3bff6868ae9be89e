/*
 * Draws a card with its picture across the full width and its words underneath, inside the frame
 * that handles the press and the spoken label.
 */
import { Anchor } from './Anchor';
import { CardPicture } from './CardPicture';
import type { CardProps } from './cardProps';
import { usePictureWidth } from './cardWidth';
import { CardWords } from './CardWords';
import { useScaledImageSize } from './useScaledImageSize';

/** A picture, and words below it. */
export function CaptionCard(props: CardProps) {
  const { title, description, linkText, imageUrl } = props.card;
  // Without a picture this is 0 and the words stand alone; while it is undefined, a placeholder
  // holds the place.
  const height = useScaledImageSize(imageUrl, usePictureWidth());
  return (
    <Anchor {...props} texts={[title, description, linkText]}>
      <CardPicture src={imageUrl} height={height} />
      <CardWords card={props.card} look="caption" padding="base" />
    </Anchor>
  );
}
