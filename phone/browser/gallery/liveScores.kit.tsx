/*
 * Puts the scoreboard components side by side, fed with fixed scores for football, tennis,
 * baseball and soccer. Board combines most of them into one two-sided scoreboard, and the other
 * sections show single pieces in variants that Board leaves out. The score details go straight in
 * as props, and the same event id 1 is used throughout.
 */
import { BaseballBases } from '#/content-components/scoreboards/bases/BaseballBases';
import { BaseballPlateDetails } from '#/content-components/scoreboards/bases/BaseballPlateDetails';
import { GameClock } from '#/content-components/scoreboards/GameClock';
import { GameSituation } from '#/content-components/scoreboards/otherSportsAndPlacedBets/GameSituation';
import { GradientWrapperX } from '#/content-components/frames/GradientWrapperX';
import { PossessionIndicator } from '#/content-components/scoreboards/otherSportsAndPlacedBets/PossessionIndicator';
import { ScoreBox } from '#/content-components/scoreboards/ScoreBox';
import { ScoreDetails } from '#/content-components/scoreboards/otherSportsAndPlacedBets/ScoreDetails';
import { ScoreDetailsWithPeriods } from '#/content-components/scoreboards/otherSportsAndPlacedBets/ScoreDetailsWithPeriods';
import { StatsBox } from '#/content-components/scoreboards/StatsBox';
import type { HomeOrAway } from '#/live/model/scoreRecord';
import type { SportDetailsType } from '#/live/model/liveVocabulary';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { SportDetails } from '#/services/documents/live/sportDetails';
import type { GalleryKit } from './galleryTypes.ts';
import { baseball, football, soccer, tennis } from './sampleScores.ts';

/**
 * The names go by position: the first belongs to the home side and the second to the away side,
 * matching the order in which Board walks through the sides.
 */
interface BoardProps {
  details: SportDetails;
  names: readonly [string, string];
}

/**
 * Draws one row for each side and a shared row below with the clock, the situation and the bases.
 * Every sport gets the same components, whatever its details hold; the only choice made here is
 * the situation text, given when the kind is AmericanFootballDetails and undefined otherwise. So
 * the football board gets the down and distance, and the tennis board gets none. The clock comes
 * twice, to compare its normal and compact forms.
 */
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

/**
 * Each section is a function without props, so its elements are made when it renders, not when the
 * module loads. The satisfies check tests the shape against GalleryKit while keeping the exact
 * section names in the type. In the section on fading edges, twenty texts, Play 1 to Play 20, give
 * the horizontal list enough width to scroll; the gradient is a sibling after the ScrollView, not
 * a child, so it does not move along with the texts.
 */
export default {
  title: 'Live scores',
  sections: {
    // One board for each sample. The names are free text, independent of the scores, and the first
    // of each pair lands on the home row.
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
