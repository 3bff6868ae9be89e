/*
 * Draws a card as a row, with an optional icon at the left and the words filling the rest. An icon
 * that fails to load gives way to a bell of the app's own. The banner card also ends up here when
 * its picture can't be had.
 */
import { useState } from 'react';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useTheme } from '../theme/useTheme';
import { Anchor } from './Anchor';
import { CardWords } from './CardWords';
import type { CardProps } from './cardProps';

const ICON_SIZE = 40;

function CardIcon({ src }: { src: string }) {
  const { cards } = useTheme();
  // Keeps the address that failed, not a mere flag, so that a card whose picture changes gets a
  // new try without any reset.
  const [brokenSrc, setBrokenSrc] = useState('');
  return (
    <Column width={ICON_SIZE} height={ICON_SIZE} marginRight="base" alignChildren="center" contentPosition="center">
      {src === brokenSrc ? (
        <Icon name="notifications" size={24} fill={cards.description} />
      ) : (
        <Image
          src={src}
          resizeMode="contain"
          style={{ width: ICON_SIZE, height: ICON_SIZE }}
          onError={() => setBrokenSrc(src)}
        />
      )}
    </Column>
  );
}

/** Words, with an icon beside them if there is one. */
export function ClassicCard(props: CardProps) {
  const { title, description, linkText, imageUrl } = props.card;
  // Only an undefined imageUrl leaves out the icon's column; the banner card passes exactly that
  // to get words alone.
  return (
    <Anchor {...props} texts={[title, description, linkText]}>
      <Row alignChildren="center" padding="base">
        {imageUrl !== undefined && <CardIcon src={imageUrl} />}
        <CardWords card={props.card} look="classic" fill />
      </Row>
    </Anchor>
  );
}
