import type { ReactNode } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useHasRoomForPictures } from './useHasRoomForPictures';

interface SubCardRowProps {
  picture?: ReactNode;
  title: ReactNode;
  isLast?: boolean;
  /** Its choices. */
  children: ReactNode;
}

/** One of the bets that a card lists: what it is about, and its choices at the end of the row. */
export function SubCardRow({ picture, title, isLast, children }: SubCardRowProps) {
  const hasPicture = useHasRoomForPictures() && Boolean(picture);
  return (
    <Row width="100%" alignChildren="center" gap="siblingSpace" marginBottom={isLast ? 'base' : 'smaller'}>
      {hasPicture && picture}
      <Column fill paddingLeft={hasPicture ? 'siblingSpace' : 0}>
        {title}
      </Column>
      <Row gap="smaller">{children}</Row>
    </Row>
  );
}
