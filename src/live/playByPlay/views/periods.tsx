/*
 * Draws the rows of a play list that is split into periods: a head that opens and closes, a line
 * with the two team logos, and a row for a play with the score after it. The exported views take a
 * row record whose size sets their minimum height, except that a closed head has a height of its
 * own. Logos and scores go left team first, in columns of one shared width, so that they line up
 * down the list.
 */
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { PlayerImage } from '../../widgets/PlayerImage';
import type { SectionTeam } from '../data/placeScore';
import type { RowType } from '../data/vocabulary';
import type { RowOf, RowView } from '../rows/rowRecords';
import { SectionHead, SectionName } from './SectionHead';

/**
 * Minimum height of a head while it is closed, the state in which it can list both teams. An open
 * head goes by the row's size instead.
 */
const CLOSED_HEIGHT = 61;
/**
 * Used for the logos and for the scores below them. Giving either a width of its own would put the
 * columns out of line.
 */
const SCORE_WIDTH = 36;

/** While a period is open, its plays tell the score. */
export function PeriodAccordion({ row: { period, size, expanded, onExpanded } }: RowView<RowType.Period>) {
  const { name = '', inProgress, leftTeam, rightTeam } = period;
  // Tests for undefined, so 0 is a score like any other: 0 and 7 show both teams. With one side
  // unknown, neither team is passed on.
  const hasScore = leftTeam.score !== undefined && rightTeam.score !== undefined;
  return (
    <SectionHead
      minHeight={expanded ? size : CLOSED_HEIGHT}
      expanded={expanded}
      onExpanded={onExpanded}
      label={name}
      inPlay={inProgress}
      teams={expanded || !hasScore ? [] : [leftTeam, rightTeam]}
    >
      <SectionName>{name}</SectionName>
    </SectionHead>
  );
}

const logoStyle = { width: 24, height: 24 };

/** The heads of the two columns with the score. */
export const PeriodTeamLogos = ({ row: { leftTeamLogo, rightTeamLogo, size } }: RowView<RowType.PeriodTeamLogos>) => (
  <Row
    minHeight={size}
    alignChildren="center"
    contentPosition="end"
    gap="smaller"
    paddingX="screenEdge"
    backgroundColor="cardHighlight"
  >
    {[leftTeamLogo, rightTeamLogo].map((logo, index) => (
      <Column key={index} width={SCORE_WIDTH} alignChildren="center">
        <Image src={logo} resizeMode="contain" style={logoStyle} />
      </Column>
    ))}
  </Row>
);

/**
 * A score that is absent reads as 0 here, whereas the period's head leaves out both teams in that
 * case.
 */
const ScoreAfterPlay = ({ abbr, score = 0, scored }: SectionTeam) => (
  <Column width={SCORE_WIDTH} alignChildren="center">
    <Text fontSize="smallcopy" textTransform="uppercase" color="contentSubtle">
      {abbr}
    </Text>
    <Text fontVariation={scored ? 'bold' : undefined}>{score}</Text>
  </Column>
);

const insetLogo = { width: 17, height: 17 };

/**
 * Pictures the first player of the play, and falls back on the play's own logo and image.
 */
function PlayPicture({ play }: Pick<RowOf<RowType.PeriodDetail>, 'play'>) {
  const player = play.players?.[0];
  const teamLogo = player?.teamLogo ?? play.teamLogo;
  // The small logo needs a photo to lie on. Without a photo the logo still goes to PlayerImage as
  // teamLogoUrl, at size 35 rather than 46.
  const hasInset = Boolean(player?.image && teamLogo);
  return (
    <PlayerImage
      imageSize={player?.image ? 46 : 35}
      playerImageUrl={player?.image}
      teamLogoUrl={teamLogo}
      smallImage={hasInset && <Image src={teamLogo} resizeMode="contain" style={insetLogo} />}
      fallbackImageUrl={play.image}
      fallbackImageSize={30}
    />
  );
}

/** A play, with the score after it. One that brought points stands out. */
export function PeriodDetail({ row: { play, size } }: RowView<RowType.PeriodDetail>) {
  const { leftTeam, rightTeam } = play.score;
  // Points for either side make the description bold, while the figures are bold just for the side
  // that scored.
  const isScoring = leftTeam.scored || rightTeam.scored;
  return (
    <Row
      accessible
      minHeight={size}
      alignChildren="center"
      gap="smaller"
      paddingX="screenEdge"
      paddingY="siblingSpace"
      backgroundColor="content"
      borderTopWidth={1}
      borderTopColor="default"
    >
      <Column width={58}>
        <PlayPicture play={play} />
      </Column>
      <Column fill>
        <Text fontSize="smallcopy" color="contentSubtle">
          {play.clock}
        </Text>
        <Text fontVariation={isScoring ? 'bold' : undefined}>{play.description}</Text>
      </Column>
      <ScoreAfterPlay {...leftTeam} />
      <ScoreAfterPlay {...rightTeam} />
    </Row>
  );
}
