/*
 * Draws grey placeholders in the layout of an event's page, with no props or data, so it can stand
 * in before anything about the game is known. A row of two teams with two lines between them is
 * followed by the skeleton of the odds.
 */
import { LoadingSkeleton } from '#/content-components/loading/LoadingSkeleton';
import { roomForText } from '#/config/theme/textScale';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { OddsSkeleton } from '../odds/OddsSkeleton';

/**
 * What the text placeholders share; each adds its own width, such as 32 for a team's name.
 */
const line = { height: 12, color: 'inverse', radius: 'borderRadiusCircle' } as const;

const Team = () => (
  <Column width={96} alignChildren="center" gap="siblingSpace">
    <LoadingSkeleton width={40} height={40} color="inverse" radius="borderRadiusCircle" />
    <LoadingSkeleton width={32} {...line} />
  </Column>
);

/** In the shape of a game's page, while it loads: who plays, the tabs, the markets. */
export const EventPageSkeleton = () => (
  <Column fill overflow="hidden">
    <Row
      height={roomForText(77)}
      alignChildren="center"
      contentPosition="center"
      gap="base"
      backgroundColor="scoreboardBackground"
    >
      <Team />
      <Column width={96} alignChildren="center" gap="siblingSpace">
        <LoadingSkeleton width={72} {...line} />
        <LoadingSkeleton width={56} {...line} />
      </Column>
      <Team />
    </Row>
    <OddsSkeleton />
  </Column>
);
