/*
 * Draws the three kinds of row that make up a drive: its head, its result and its single plays.
 * The head is a SectionHead whose subtitle is put together from the score text, the number of
 * plays and the yards; the same subtitle goes into the spoken label. The views keep no state and
 * take all they show from the row, with its estimated size as their minimum height.
 */
import { RedZoneTag } from '#/content-components/scoreboards/otherSportsAndPlacedBets/RedZoneTag';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { RowOf, RowView } from '../rows/rowRecords';
import type { RowType } from '../data/vocabulary';
import { SectionHead, SectionName } from './SectionHead';

/** "1 PLAYS" */
const toSingular = (info: string) => info.replace(/\b1 (PLAY|YARD)S\b/g, '1 $1');

/** What came of the drive: "Touchdown · 6 plays, 75 yards". */
function describeDrive({ scoreText, playCount, yards }: RowOf<RowType.Drive>['drive']) {
  // Both numbers are needed for the sentence. The check is against undefined because 0 yards is
  // worth telling.
  const hasInfo = playCount !== undefined && yards !== undefined;
  // The singular is made after the text is filled in: "1 PLAYS, 11 YARDS" becomes "1 PLAY, 11
  // YARDS", as the word boundary keeps the 1 at the end of 11 from matching.
  const info = hasInfo && toSingular(QVLocalisedString('playByPlay.modal.drive.info', { plays: playCount, yards }));
  // Dropping empty parts first avoids a stray separator; with neither part the result is an empty
  // string.
  return [scoreText, info].filter(Boolean).join(' · ');
}

export function DriveAccordion({ row: { drive, size, ...head } }: RowView<RowType.Drive>) {
  const { presentationTeamName = '', logoUrl, inProgress, score } = drive;
  const subtitle = describeDrive(drive);
  return (
    <SectionHead
      minHeight={size}
      expanded={head.expanded}
      onExpanded={head.onExpanded}
      label={[presentationTeamName, subtitle].filter(Boolean).join(', ')}
      logoUrl={logoUrl}
      inPlay={inProgress}
      teams={[score.leftTeam, score.rightTeam]}
    >
      <SectionName>{presentationTeamName}</SectionName>
      {subtitle && (
        <Text fontSize="smallcopy" fontVariation="condensed" textTransform="uppercase" color="contentSubtle">
          {subtitle}
        </Text>
      )}
    </SectionHead>
  );
}

/** How a drive that brought points ended, on the colour of the side that made them. */
export function DriveResult({ row: { scoreText, size, color, textColor } }: RowView<RowType.DriveResult>) {
  // The team's colour is used only together with its text colour; if either is missing, both fall
  // back, to white on blue.
  const isTeamColored = Boolean(color && textColor);
  // On a team's colour, "light" gives white text and any other value black.
  const text = !isTeamColored || textColor === 'light' ? '#FFFFFF' : '#000000';
  return (
    <Row
      minHeight={size}
      alignChildren="center"
      contentPosition="center"
      style={{ backgroundColor: isTeamColored ? color : '#0070EB' }}
    >
      <Text fontSize="title" fontVariation="bold" color={text}>
        {scoreText}
      </Text>
    </Row>
  );
}

const logoStyle = { width: 24, height: 24 };

/**
 * The line is drawn above each play but the first, so lines fall between plays and none doubles
 * the border under the open head. The row is accessible as a whole, so a screen reader takes it as
 * one element.
 */
export function DriveDetail({ row: { play, firstPlay, size } }: RowView<RowType.DriveDetail>) {
  const { logoUrl, location, isRedZone, description, clock } = play;
  return (
    <Row
      accessible
      minHeight={size}
      alignChildren="center"
      gap="small"
      paddingX="screenEdge"
      paddingY="small"
      backgroundColor="content"
      borderTopWidth={firstPlay ? 0 : 1}
      borderTopColor="subtle"
    >
      {logoUrl && <Image src={logoUrl} resizeMode="contain" style={logoStyle} />}
      <Column fill gap="smallest">
        {location && (
          <Row alignChildren="center">
            <Text fontVariation="bold">{location}</Text>
            <RedZoneTag isInRedzone={isRedZone} />
          </Row>
        )}
        <Text>{description}</Text>
      </Column>
      <Text fontVariation="bold">{clock}</Text>
    </Row>
  );
}
