import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { EventSeparatorType } from '#/markets/model/layout/eventNames';
import { CompetitorSeparator } from '#/markets/scoreboards/CompetitorSeparator';
import { SportScoreboard } from '#/markets/scoreboards/SportScoreboard';
import type { SportDetails } from '#/services/statistics/sportDetails';
import type { GalleryKit } from './galleryTypes.ts';

const innings = (...runs: number[]) => ({ runs: runs.reduce((sum, inning) => sum + inning, 0), runsPerInning: runs });

const football: SportDetails = {
  kind: 'AmericanFootballDetails',
  home: { score: 21, pointsPerPeriod: [7, 14] },
  away: { score: 9, pointsPerPeriod: [3, 6] },
  possession: 'HOME',
  isInRedzone: true,
  situation: '1st & 10 at HAR 12',
  currentPeriod: 2,
  periodRemainingTimeMilliseconds: 605_000,
};
const tennis: SportDetails = {
  kind: 'TennisDetails',
  home: { points: '40', gamesPerSet: [6, 3], sets: 1 },
  away: { points: '15', gamesPerSet: [4, 5], sets: 0 },
  serving: 'AWAY',
  currentSet: 2,
};
const baseball: SportDetails = {
  kind: 'BaseballDetails',
  home: innings(0, 2, 0, 1, 0, 0, 0, 4, 0, 0),
  away: innings(4, 0, 1, 0, 0, 0, 0, 0, 2, 0, 3),
  currentInning: 11,
  inningHalf: 'BOTTOM',
  bases: { first: { loaded: true }, third: { loaded: true } },
};
const soccer: SportDetails = {
  kind: 'FootballDetails',
  home: { score: 1 },
  away: { score: 0 },
  status: 'SECOND_HALF',
  regularTimeMilliseconds: 4_100_000,
};

const events: readonly (readonly [string, string, SportDetails | undefined])[] = [
  ['Westerlund Gales', 'Port Alden Harbors', football],
  ['Desmond Arkwell', 'Ade Mistelby', tennis],
  ['Dunmarrow Herrings', 'Pellbrook Tarns', baseball],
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
