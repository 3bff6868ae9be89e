import { Dimensions } from 'react-native';
import { useOwnSelector } from '#/store/useOwnSelector';
import { isNative } from '#/config/platform/platformChecks';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { ScoreStyling } from '#/design-system/sportsbook/constants/scoreStyling';
import { useSmallWebDisplayOnly } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { CompetitorStyle, type SportDetailsType } from '#/live/model/liveVocabulary';
import { getSportDetails, type HomeOrAway } from '#/live/model/scoreRecord';
import { createGetHasScoreDetails, createGetIsFinished } from '#/live/model/scoreSelectors';
import type { SportDetails } from '#/services/documents/live/sportDetails';
import { createGetEventMarketInPlay } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { fittingNameSize } from '../../marketDetails/fittingNameSize';
import { ScoreBox } from '../ScoreBox';
import { TeamPlayerLogo } from '../../players/TeamPlayerLogo';
import { type CurrentPlayer, getCurrentBatterOrPitcher } from '../currentPlayer';
import { PossessionIndicator } from './PossessionIndicator';
import { ScoreDetails } from './ScoreDetails';
import { ScoreDetailsWithPeriods } from './ScoreDetailsWithPeriods';

interface CompetitorLineProps {
  name: string;
  logo?: string;
  ranking?: number | string;
  style?: CompetitorStyle;
  eventId: number;
  homeOrAway?: HomeOrAway;
  /** A record that the caller holds already; it is read in place of the stored one. */
  sportDetails?: SportDetails;
  sportType?: string;
  isInPostInplayPeriod?: boolean;
  hideScores?: boolean;
  hideCurrentScoresWhenFinished?: boolean;
  /** Period by period. */
  renderCustomScoreDetails?: boolean;
  displayInBox?: boolean;
  pitcherName?: string;
  isScoreBoard?: boolean;
  /** Between the line and the edge of its card: there the mark of possession stands. */
  distanceFromLeft?: 'screenEdge' | 'screenEdgeHalf' | 'base' | 'small' | 'siblingSpace';
  testID?: string;
}

interface CompetitorComponentProps extends CompetitorLineProps {
  isEventLive: boolean;
  isEventFinished: boolean;
  hasScoreDetails: boolean;
}

const minHeights: Record<CompetitorStyle, number> = { standard: 44, compact: 20, bet_scoreboard: 15 };
const suffixed = (testID: string | undefined, suffix: string) => testID && `${testID}-${suffix}`;

function Possession({
  eventId,
  homeOrAway,
  sportDetails,
  distanceFromLeft = 'screenEdge',
  ...line
}: CompetitorLineProps) {
  const { spacing } = useStyleTheme();
  if (!homeOrAway) return null;
  return (
    <Row
      absolute
      alignChildren="center"
      minHeight={minHeights[line.style ?? 'standard']}
      left={spacing.smaller - spacing[distanceFromLeft]}
    >
      <PossessionIndicator
        eventId={eventId}
        homeOrAway={homeOrAway}
        sportDetails={sportDetails}
        testID={suffixed(line.testID, 'possession')}
      />
    </Row>
  );
}

/** Any closer, the tails of the name's letters would touch it. */
function SubText({ player, pitcherName }: { player?: CurrentPlayer; pitcherName?: string }) {
  const style = { fontSize: 'tinycopy', color: 'subCopy', lineHeight: 11, numberOfLines: 1 } as const;
  if (!player) return <Text {...style}>{pitcherName}</Text>;
  return (
    <Text {...style}>
      <Text {...style} fontVariation="bold">
        {`${QVLocalisedString('inplay.abbreviations.BASEBALL')[player.type]}:\u00A0`}
      </Text>
      {player.name}
    </Text>
  );
}

function Scores(props: CompetitorComponentProps & { homeOrAway: HomeOrAway }) {
  const { eventId, homeOrAway, sportDetails, sportType, testID, hasScoreDetails, displayInBox } = props;
  const isNarrowWeb = useSmallWebDisplayOnly();
  const side = { eventId, homeOrAway, sportDetails };
  const styling = props.style === CompetitorStyle.BET_SCOREBOARD ? ScoreStyling.MY_BETS : ScoreStyling.DEFAULT;
  const hideCurrentGamesOrLegs = Boolean(props.hideCurrentScoresWhenFinished && props.isEventFinished);
  return (
    <Row alignChildren="center" marginLeft={isNarrowWeb ? 'smaller' : 'siblingSpace'}>
      {props.renderCustomScoreDetails && sportType ? (
        <ScoreDetailsWithPeriods
          {...side}
          sportType={sportType as SportDetailsType}
          styling={styling}
          testID={suffixed(testID, 'score-details')}
        />
      ) : (
        hasScoreDetails && <ScoreDetails {...side} hideCurrentGamesOrLegs={hideCurrentGamesOrLegs} />
      )}
      {!hideCurrentGamesOrLegs && (
        <ScoreBox {...side} displayInBox={displayInBox} styling={styling} testID={suffixed(testID, 'current-score')} />
      )}
    </Row>
  );
}

/** The runs of nine innings, the score and the margins. */
const BESIDE_NAME = 190;

function roomForName() {
  const { width, height } = Dimensions.get('window');
  return Math.min(width, height) - BESIDE_NAME;
}

interface NameProps extends Pick<CompetitorLineProps, 'name' | 'logo' | 'ranking' | 'isScoreBoard' | 'testID'> {
  style: CompetitorStyle;
  /** Who bats or pitches now. */
  player?: CurrentPlayer;
  /** Who will pitch. */
  pitcherName?: string;
}

function Name({ name, logo, ranking, style, isScoreBoard, testID, player, pitcherName }: NameProps) {
  const isCompact = style === CompetitorStyle.COMPACT;
  const size = style === CompetitorStyle.BET_SCOREBOARD ? 12 : (fittingNameSize([name], roomForName()) ?? 14);
  const isOneLine = style !== CompetitorStyle.STANDARD || !name.includes(' ');
  return (
    <TeamPlayerLogo logo={logo} name={name} size={isScoreBoard ? 20 : 28}>
      {ranking ? (
        <Text aria-hidden fontSize="tinycopy" color="subCopy" marginRight="smallest">
          {ranking}
        </Text>
      ) : null}
      <Column shrink>
        <Text
          color="copy"
          fontSize={size}
          numberOfLines={isOneLine ? 1 : 2}
          ellipsizeMode="tail"
          testID={suffixed(testID, 'name')}
          {...(isNative ? { lineHeight: size + 3 } : { marginTop: -2 })}
        >
          {isCompact && pitcherName ? `${name} (${pitcherName})` : name}
        </Text>
        {(player || (!isCompact && pitcherName)) && <SubText player={player} pitcherName={pitcherName} />}
      </Column>
    </TeamPlayerLogo>
  );
}

/** One side of an event: who it is, whether it has the ball, and how it stands. */
export function CompetitorComponent(props: CompetitorComponentProps) {
  const { style = CompetitorStyle.STANDARD, eventId, homeOrAway, testID, isEventLive, isEventFinished } = props;
  const stored = useStateSelector((state) => getSportDetails(state, { eventId }));
  // Bets outlast their game, and its last score still names who had the ball.
  const isOn = isEventLive && !isEventFinished;
  const player = isOn ? getCurrentBatterOrPitcher(props.sportDetails ?? stored, homeOrAway) : undefined;
  const hasScores = (isEventLive || props.isInPostInplayPeriod) && !props.hideScores;
  const minHeight = minHeights[style];
  return (
    <Row alignChildren="center" contentDistribution="space-between" minHeight={minHeight} testID={testID}>
      {isOn && <Possession {...props} />}
      <Row shrink alignChildren="center" minWidth={65} minHeight={minHeight}>
        <Name {...props} style={style} player={player} pitcherName={isEventLive ? undefined : props.pitcherName} />
      </Row>
      {hasScores && homeOrAway && <Scores {...props} homeOrAway={homeOrAway} />}
    </Row>
  );
}

export interface CompetitorProps extends CompetitorLineProps {
  marketIds: readonly string[];
  /** For a caller who knows of an event whose markets aren't in the store, such as that of a placed bet. */
  inPlay?: boolean;
}

/** The same, live as soon as one of the event's markets is. */
export function Competitor({ marketIds, inPlay = false, ...props }: CompetitorProps) {
  const { eventId, sportDetails, isInPostInplayPeriod } = props;
  const isMarketInPlay = useOwnSelector(createGetEventMarketInPlay, { eventId, marketIds });
  return (
    <CompetitorComponent
      {...props}
      hasScoreDetails={useOwnSelector(createGetHasScoreDetails, { eventId, sportDetails })}
      isEventLive={inPlay || isMarketInPlay}
      isEventFinished={useOwnSelector(createGetIsFinished, { eventId, sportDetails, isInPostInplayPeriod })}
    />
  );
}
