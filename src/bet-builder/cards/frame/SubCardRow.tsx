import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { textScale } from '#/config/theme/textScale';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';

/** On a narrower screen, for its texts, a picture would leave no room for a whole name. */
const NARROWEST_WITH_PICTURE = 300;

interface SubCardRowProps {
  picture?: ReactNode;
  title: ReactNode;
  isLast?: boolean;
  /** Its choices. */
  children: ReactNode;
}

/** One of the bets that a card lists: what it is about, and its choices at the end of the row. */
export function SubCardRow({ picture, title, isLast, children }: SubCardRowProps) {
  const { width } = useWindowDimensions();
  const hasPicture = Boolean(picture) && width / textScale >= NARROWEST_WITH_PICTURE;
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
