/*
 * Draws scoreboards in the states that change their look: before, during and after a game, in a
 * placed bet, and at the head of an event's page. Boards feeds the list of events to
 * SportScoreboard and derives the game's state from two flags and from whether an event has
 * details. HeadsOfPages takes another shape of score, which toBoardScore converts before GameBoard
 * draws it with one fixed pair of teams.
 */
import { EventTypeId } from '#/config/sports/eventTypeId';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { toBoardScore } from '#/content-components/scoreboards/gamePage/scores/boardScore';
import { getTeamsBySide } from '#/content-components/scoreboards/gamePage/scores/boardTeams';
import { GameBoard } from '#/content-components/scoreboards/gamePage/GameBoard';
import { EventSeparatorType } from '#/markets/model/layout/eventNames';
import { CompetitorSeparator } from '#/content-components/scoreboards/otherSportsAndPlacedBets/CompetitorSeparator';
import { SportScoreboard } from '#/content-components/scoreboards/otherSportsAndPlacedBets/SportScoreboard';
import type { EventPageScore, HeaderScore } from '#/services/documents/live/scores';
import type { SportDetails } from '#/services/documents/live/sportDetails';
import type { GalleryKit } from './galleryTypes.ts';
import { portrait } from './portrait.ts';
import { baseball, football, soccer, tennis } from './sampleScores.ts';

/**
 * Computes the total from the innings, so the two can't disagree when a sample is edited.
 */
const innings = (...runs: number[]) => ({ runs: runs.reduce((sum, inning) => sum + inning, 0), runsPerInning: runs });

/**
 * Eleven innings test the width of the board: away has 11 entries and 10 runs, home 10 entries and
 * 7 runs. That fits the top of the eleventh, as inningHalf 'TOP' comes from the baseball sample
 * along with the count and the bases.
 */
const longGame: SportDetails = {
  ...baseball,
  home: innings(0, 2, 0, 1, 0, 0, 0, 4, 0, 0),
  away: innings(4, 0, 1, 0, 0, 0, 0, 0, 2, 0, 3),
  currentInning: 11,
};
const closeToScoring: SportDetails = { ...football, isInRedzone: true, situation: '1st & 10 at HAR 12' };

/**
 * Each tuple is away, home, details, in that order; two plain strings swapped by mistake would
 * still compile. The last event has no details and stands for a game that hasn't begun.
 */
const events: readonly (readonly [string, string, SportDetails | undefined])[] = [
  ['Westerlund Gales', 'Port Alden Harbors', closeToScoring],
  ['Desmond Arkwell', 'Ade Mistelby', tennis],
  ['Dunmarrow Herrings', 'Pellbrook Tarns', longGame],
  ['Caskerton Olympic', 'Ironhaven Wanderers', soccer],
  ['Juniper Sound Arrows', 'Kestrel Point Skippers', undefined],
];

/**
 * An event without details gets neither flag, so it looks upcoming even with isFinished set. With
 * details, exactly one of inPlay and isInPostInplayPeriod is true. The home name is the key and
 * must stay unique in the list.
 */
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

const teams = getTeamsBySide(
  { name: 'Dunmarrow Otters', shortName: 'Otters', abbrName: 'DUN', logo: portrait },
  { name: 'Port Alden Harbors', shortName: 'Harbors', abbrName: 'PAL', logo: portrait },
  true,
);
/**
 * The periods add up to the score: 7 + 3 + 7 = 17 for home, 0 + 17 + 7 = 24 for away. Change both
 * together, since the football heads below spread this object.
 */
const drive: HeaderScore = {
  home: 17,
  away: 24,
  possession: 'away',
  clock: 'Q3 7:04',
  location: '3rd & 7 at DUN 32',
  timeoutsTotal: 3,
  timeoutsRemaining: { home: 2, away: 3 },
  periods: { 1: { home: 7, away: 0 }, 2: { home: 3, away: 17 }, 3: { home: 7, away: 7 } },
};
const { AMERICAN_FOOTBALL, BASEBALL, BASKETBALL } = EventTypeId;
/**
 * An empty object is a page that has no score yet. The football and basketball samples put theirs
 * under score, baseball under sportDetails, where bases is a list of numbers and not the object
 * with loaded flags that the sample scores use. The review break names no team, unlike the timeout
 * and the challenge.
 */
const heads: readonly (readonly [number, EventPageScore])[] = [
  [AMERICAN_FOOTBALL, {}],
  [AMERICAN_FOOTBALL, { score: { ...drive, isRedZone: true } }],
  [
    AMERICAN_FOOTBALL,
    {
      score: {
        ...drive,
        possession: 'home',
        isRedZone: true,
        break: { type: 'timeout', team: 'home', text: 'Timeout' },
      },
    },
  ],
  [AMERICAN_FOOTBALL, { score: { ...drive, break: { type: 'challenge', team: 'away', text: 'Challenge' } } }],
  [AMERICAN_FOOTBALL, { score: { ...drive, break: { type: 'review', text: 'Under review' } } }],
  [BASKETBALL, {}],
  [
    BASKETBALL,
    {
      score: {
        home: 102,
        away: 99,
        possession: 'home',
        clock: 'Q4 0:31',
        fouls: { home: 3, away: 6 },
        bonus: { home: 'double_bonus', away: 'no_bonus' },
      },
    },
  ],
  [
    BASEBALL,
    {
      sportDetails: {
        home: { runs: 13 },
        away: { runs: 10 },
        balls: 3,
        strikes: 2,
        outs: 1,
        bases: [1, 3],
        inningHalf: 'TOP',
        currentInning: 9,
      },
    },
  ],
];

/**
 * Event types repeat in the list, so the index is the key; the list is fixed, which keeps it
 * stable.
 */
const HeadsOfPages = () => (
  <Column gap="small">
    {heads.map(([eventTypeId, head], index) => (
      <Column
        key={index}
        paddingX="screenEdge"
        paddingY="siblingSpace"
        overflow="hidden"
        backgroundColor="scoreboardBackground"
      >
        <GameBoard {...teams} score={toBoardScore(head)} isOver={false} eventTypeId={eventTypeId} hasHelmets={false} />
      </Column>
    ))}
  </Column>
);

export default {
  title: 'Scoreboards',
  sections: {
    'On a page': () => <Boards />,
    'At the head of an event’s page': HeadsOfPages,
    'In a placed bet': () => <Boards isMyBets />,
    Finished: () => <Boards isFinished />,
    // Reads the values off EventSeparatorType, so a separator added there turns up here without a
    // change.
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
