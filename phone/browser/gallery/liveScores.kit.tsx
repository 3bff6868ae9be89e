import { BaseballBases } from '#/content-components/live/BaseballBases';
import { BaseballPlateDetails } from '#/content-components/live/BaseballPlateDetails';
import { GameClock } from '#/content-components/live/GameClock';
import { GameSituation } from '#/content-components/live/GameSituation';
import { GradientWrapperX } from '#/content-components/live/GradientWrapperX';
import { PossessionIndicator } from '#/content-components/live/PossessionIndicator';
import { ScoreBox } from '#/content-components/live/ScoreBox';
import { ScoreDetails } from '#/content-components/live/ScoreDetails';
import { ScoreDetailsWithPeriods } from '#/content-components/live/ScoreDetailsWithPeriods';
import { StatsBox } from '#/content-components/live/StatsBox';
import type { HomeOrAway } from '#/live/model/scoreRecord';
import type { SportDetailsType } from '#/live/model/liveVocabulary';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { SportDetails } from '#/services/statistics/sportDetails';
import type { GalleryKit } from './galleryTypes.ts';

const football: SportDetails = {
  kind: 'AmericanFootballDetails',
  home: { score: 21, pointsPerPeriod: [7, 14] },
  away: { score: 9, pointsPerPeriod: [3, 6] },
  possession: 'HOME',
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
  home: { runs: 3, runsPerInning: [0, 2, 0, 1] },
  away: { runs: 10, runsPerInning: [4, 0, 5, 1] },
  currentInning: 5,
  inningHalf: 'TOP',
  balls: 3,
  strikes: 2,
  outs: 1,
  bases: { first: { loaded: true }, second: { loaded: false }, third: { loaded: true } },
};
const soccer: SportDetails = {
  kind: 'FootballDetails',
  home: { score: 1 },
  away: { score: 1 },
  status: 'SECOND_HALF',
  regularTimeMilliseconds: 5_400_000,
  addedTimeMilliseconds: 120_000,
};

interface BoardProps {
  details: SportDetails;
  names: readonly [string, string];
}

function Board({ details, names }: BoardProps) {
  return (
    <Column padding="small" gap="smaller" backgroundColor="content" borderRadius={8}>
      {(['HOME', 'AWAY'] as HomeOrAway[]).map((side, index) => (
        <Row key={side} alignChildren="center">
          <Text marginRight="smaller">{names[index]}</Text>
          <PossessionIndicator eventId={1} homeOrAway={side} sportDetails={details} />
          <Row fill />
          <ScoreDetailsWithPeriods
            eventId={1}
            homeOrAway={side}
            sportDetails={details}
            sportType={details.kind as SportDetailsType}
          />
          <ScoreBox eventId={1} homeOrAway={side} sportDetails={details} />
        </Row>
      ))}
      <Row alignChildren="center">
        <GameClock eventId={1} sportDetails={details} />
        <GameSituation situation={details.kind === 'AmericanFootballDetails' ? '1st & 10 at KC 35' : undefined} />
        <BaseballBases eventId={1} sportDetails={details} />
        <Row fill />
        <GameClock eventId={1} sportDetails={details} isCompact />
      </Row>
    </Column>
  );
}

export default {
  title: 'Live scores',
  sections: {
    Scoreboards: () => (
      <Column gap="small">
        <Board details={football} names={['Kansas City', 'Denver']} />
        <Board details={tennis} names={['A. Marsh', 'J. Okafor']} />
        <Board details={baseball} names={['Seattle', 'Boston']} />
        <Board details={soccer} names={['Leeds', 'Porto']} />
      </Column>
    ),
    'Count of a batter: scoreboard and coupon': () => (
      <Row padding="small" gap="large" alignChildren="center" backgroundColor="content">
        <BaseballPlateDetails eventId={1} sportDetails={baseball} />
        <BaseballPlateDetails eventId={1} sportDetails={baseball} isOnCoupon />
      </Row>
    ),
    'Statistics, plain scores': () => (
      <Row padding="small" alignChildren="center" backgroundColor="content">
        <StatsBox stat="0" />
        <StatsBox stat="27.5" />
        <ScoreBox eventId={1} homeOrAway="HOME" sportDetails={football} displayInBox={false} />
        <ScoreBox eventId={1} homeOrAway="AWAY" sportDetails={football} displayInBox={false} styling="MY_BETS" />
      </Row>
    ),
    'Sets and games': () => (
      <Column padding="small" backgroundColor="content" alignChildren="start">
        <ScoreDetails eventId={1} homeOrAway="HOME" sportDetails={tennis} />
        <ScoreDetails eventId={1} homeOrAway="AWAY" sportDetails={tennis} />
      </Column>
    ),
    'Fading edges': () => (
      <Box>
        <ScrollView horizontal>
          {Array.from({ length: 20 }, (_, index) => (
            <Text key={index} padding="small">{`Play ${index + 1}`}</Text>
          ))}
        </ScrollView>
        <GradientWrapperX gradientColors="transparentToBackground" />
      </Box>
    ),
  },
} satisfies GalleryKit;
