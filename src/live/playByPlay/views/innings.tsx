/*
 * Draws the rows of an inning, from its head down to single events. Inning, half inning and at-bat
 * each open through a SectionHead, which gets its state and press handler from the row; nothing is
 * kept here. The entries inside a half inning close with an EntryDivider, and isLast tells it
 * whether to draw the stronger line that ends the half. Each row's size serves as a minimum
 * height, so long texts can grow past the estimate.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ParseStringToStyledElements } from '#/design-system/sportsbook/text/ParseStringToStyledElements';
import { Text } from '#/design-system/sportsbook/text/Text';
import { CircleIndicators } from '#/content-components/scoreboards/bases/CircleIndicators';
import { PlayerImage } from '../../widgets/PlayerImage';
import type { RowType } from '../data/vocabulary';
import type { RowView } from '../rows/rowRecords';
import { EntryDivider } from './EntryDivider';
import { SectionHead, SectionName } from './SectionHead';

/**
 * Asks for both borders outright, so the bottom line stays when the inning is closed, where the
 * head would by default drop it.
 */
export const InningAccordion = ({ row: { inning, size, expanded, onExpanded } }: RowView<RowType.Inning>) => (
  <SectionHead
    minHeight={size}
    expanded={expanded}
    onExpanded={onExpanded}
    label={inning.inningName ?? ''}
    teams={[inning.leftTeam, inning.rightTeam]}
    borderTopWidth={1}
    borderBottomWidth={1}
  >
    <SectionName>{inning.inningName}</SectionName>
  </SectionHead>
);

/**
 * The divider takes the place of the head's bottom border. It has the stronger colour in both
 * states, but runs from edge to edge only while closed; once open it is inset, as more of the half
 * inning follows.
 */
export function HalfInningAccordion({ row: { halfInning, size, expanded, onExpanded } }: RowView<RowType.HalfInning>) {
  const { name, logoUrl, inProgress, leftTeam, rightTeam } = halfInning;
  return (
    <Column backgroundColor="content">
      <SectionHead
        minHeight={size}
        expanded={expanded}
        onExpanded={onExpanded}
        label={name ?? ''}
        logoUrl={logoUrl}
        inPlay={inProgress}
        teams={[leftTeam, rightTeam]}
        borderBottomWidth={0}
      >
        <SectionName>{name}</SectionName>
      </SectionHead>
      <EntryDivider isLast isFullWidth={!expanded} />
    </Column>
  );
}

/** Who pitches. */
export const PitchPlayer = ({ row: { title, pitchCount, size, isLast } }: RowView<RowType.Header>) => (
  <Column backgroundColor="content">
    <Row minHeight={size} alignChildren="center" gap="siblingSpace" paddingX="screenEdge">
      <Text fill fontVariation="bold">
        {title}
      </Text>
      {pitchCount !== undefined && <Text>{QVLocalisedString('playByPlay.mlb.pitchCount', { pitchCount })}</Text>}
    </Row>
    <EntryDivider isLast={isLast} />
  </Column>
);

/**
 * The title goes through the parser because it can carry styling; a missing one is handed over as
 * an empty string.
 */
export const Update = ({ row: { title = '', size, isLast } }: RowView<RowType.Update>) => (
  <Column backgroundColor="content">
    <Row minHeight={size} alignChildren="center" paddingX="screenEdge" paddingY="siblingSpace">
      <ParseStringToStyledElements>{title}</ParseStringToStyledElements>
    </Row>
    <EntryDivider isLast={isLast} />
  </Column>
);

/**
 * The pitcher coming in is pictured first, then the one going out. What is left of the row after
 * the named fields is gathered in pitchers, of which only the two images are used.
 */
export const PitcherSub = ({ row: { title = '', size, isLast, ...pitchers } }: RowView<RowType.PitcherSub>) => (
  <Column backgroundColor="marketsSuspended">
    <Row minHeight={size} alignChildren="center" gap="siblingSpace" paddingX="screenEdge" paddingY="siblingSpace">
      <PlayerImage imageSize={47} playerImageUrl={pitchers.pitcherInImage} />
      <PlayerImage imageSize={47} playerImageUrl={pitchers.pitcherOutImage} />
      <Column fill>
        <ParseStringToStyledElements>{title}</ParseStringToStyledElements>
      </Column>
    </Row>
    <EntryDivider isLast={isLast} />
  </Column>
);

/**
 * The number of slots is fixed by the caller, four for balls and three for strikes, so the width
 * doesn't change as the count goes up.
 */
const Count = ({ label, filled, slots }: { label: string; filled: number | undefined; slots: number }) => (
  <Column alignChildren="center" gap="smaller">
    <CircleIndicators filledQuantity={filled} slots={slots} darkInactive color="primary" />
    <Text fontSize="tinycopy" textTransform="uppercase" color="contentSubtle">
      {label}
    </Text>
  </Column>
);

/** An at-bat: it opens onto its pitches. The one that is on shows its count. */
export function BatterAccordion({ row }: RowView<RowType.Batter>) {
  // While the at-bat is open its divider is left out, so no line parts the batter from the rows
  // that follow.
  const { eventRow, isAtBat, isLast, size, expanded, onExpanded } = row;
  const { batterName = '', playerImage, balls, strikes } = eventRow;
  const [ballsLabel, strikesLabel] = [
    QVLocalisedString('playByPlay.mlb.statistics.balls'),
    QVLocalisedString('playByPlay.mlb.statistics.strikes'),
  ];
  // Spoken form of the circles, which carry no number to read out. With 2 balls and no strikes
  // recorded it gives 2 and 0 with their labels; for a batter not at bat it is false and is
  // filtered out, leaving the name alone.
  const count = isAtBat && `${balls ?? 0} ${ballsLabel}, ${strikes ?? 0} ${strikesLabel}`;
  return (
    <Column backgroundColor="content">
      <SectionHead
        minHeight={size}
        expanded={expanded}
        onExpanded={onExpanded}
        label={[batterName, count].filter(Boolean).join(', ')}
        borderBottomWidth={0}
      >
        <Row alignChildren="center" gap="small">
          <PlayerImage imageSize={41} playerImageUrl={playerImage} />
          <Text fill numberOfLines={2}>
            {batterName}
          </Text>
          {isAtBat && (
            <>
              <Count label={ballsLabel} filled={balls} slots={4} />
              <Count label={strikesLabel} filled={strikes} slots={3} />
            </>
          )}
        </Row>
      </SectionHead>
      {!expanded && <EntryDivider isLast={isLast} />}
    </Column>
  );
}
