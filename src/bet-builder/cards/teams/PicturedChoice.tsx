import type { ReactElement, ReactNode } from 'react';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { IMAGE_BOX_SIZE, IMAGE_SIZE } from '../../model/cards/cardSizes';

interface PicturedChoiceProps {
  /** A team's logo, or a sign of what the choice means. */
  picture?: string | ReactElement;
  /** The choice's box, which leaves room for the picture. */
  children: ReactNode;
}

/** A choice with the picture of what it is about on its upper edge. */
export const PicturedChoice = ({ picture, children }: PicturedChoiceProps) => (
  <Column fill>
    {children}
    <Circle
      absolute
      top={0}
      alignSelf="center"
      size={IMAGE_BOX_SIZE}
      borderWidth={1}
      borderColor="primary"
      backgroundColor="screen"
      interactionEnabled={false}
    >
      {typeof picture === 'string' ? <Image src={picture} style={logo} /> : picture}
    </Circle>
  </Column>
);

const logo = { width: IMAGE_SIZE, height: IMAGE_SIZE, borderRadius: IMAGE_SIZE / 2 };
