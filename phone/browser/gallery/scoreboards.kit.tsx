import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { EventSeparatorType } from '#/markets/model/layout/eventNames';
import { CompetitorSeparator } from '#/markets/scoreboards/CompetitorSeparator';
import { SportScoreboard } from '#/markets/scoreboards/SportScoreboard';
import type { SportDetails } from '#/services/statistics/sportDetails';
import type { GalleryKit } from './galleryTypes.ts';
import { baseball, football, soccer, tennis } from './sampleScores.ts';

const innings = (...runs: number[]) => ({ runs: runs.reduce((sum, inning) => sum + inning, 0), runsPerInning: runs });

const longGame: SportDetails = {
  ...baseball,
  home: innings(0, 2, 0, 1, 0, 0, 0, 4, 0, 0),
  away: innings(4, 0, 1, 0, 0, 0, 0, 0, 2, 0, 3),
  currentInning: 11,
};
const closeToScoring: SportDetails = { ...football, isInRedzone: true, situation: '1st & 10 at HAR 12' };

const events: readonly (readonly [string, string, SportDetails | undefined])[] = [
  ['Westerlund Gales', 'Port Alden Harbors', closeToScoring],
  ['Desmond Arkwell', 'Ade Mistelby', tennis],
  ['Dunmarrow Herrings', 'Pellbrook Tarns', longGame],
  ['Caskerton Olympic', 'Ironhaven Wanderers', soccer],
  ['Juniper Sound Arrows', 'Kestrel Point Skippers', undefined],
];

const Boards = ({ isFinished = false, isMyBets = false }) => (
  <Column gap="small">
    {events.map(([away, home, details], index) => (
      <SportScoreboard
        key={home}
        eventId={index + 1}
        competitors={[
          { name: away, homeOrAway: 'AWAY' },
          { name: home, homeOrAway: 'HOME' },
        ]}
        marketIds={[]}
        eventDay="Sun"
        eventTime="1:05 PM ET"
        inPlay={details !== undefined && !isFinished}
        isInPostInplayPeriod={details !== undefined && isFinished}
        sportDetails={details}
        sportType={details?.kind}
        isMyBetsScoreboard={isMyBets}
        showBackgroundColor
        showBottomBorder
      />
    ))}
  </Column>
);

export default {
  title: 'Scoreboards',
  sections: {
    'On a page': () => <Boards />,
    'In a placed bet': () => <Boards isMyBets />,
    Finished: () => <Boards isFinished />,
    Separators: () => (
      <Column gap="base" padding="small" backgroundColor="content">
        {Object.values(EventSeparatorType).map((type) => (
          <Row key={type}>
            <Column fill>
              <CompetitorSeparator separatorType={type} hasLogos />
            </Column>
          </Row>
        ))}
      </Column>
    ),
  },
} satisfies GalleryKit;
