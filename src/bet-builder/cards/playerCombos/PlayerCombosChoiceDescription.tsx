/*
 * Turns a card's template into a line of names with pills between them and a sentence below. The
 * placeholders are filled in first, and only then is the text split at its ** marks, so a bold
 * part may contain a filled-in value. To a screen reader the whole block is one element with one
 * label.
 */
import { Fragment } from 'react';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

interface TextSegment {
  text: string;
  isBold: boolean;
}

/**
 * The capturing group makes split keep the bold runs, which therefore always land at odd indexes.
 * The lazy .*? ends each run at the next **, so two runs in one text stay apart. A text that
 * starts with a run yields an empty first piece, which is filtered out only after the indexes are
 * used.
 */
const boldRun = /(\*\*.*?\*\*)/;

/** "for **80+ yards** in the game" has a bold segment between two plain ones. */
const parseBoldTextSegments = (text: string): TextSegment[] =>
  text
    .split(boldRun)
    .map((piece, index) =>
      index % 2 === 1 ? { text: piece.slice(2, -2), isBold: true } : { text: piece, isBold: false },
    )
    .filter((segment) => segment.text);

const AndPill = () => (
  <Box paddingX="siblingSpace" borderRadius={10} backgroundColor="neutral">
    <Text fontVariation="bold">{QVLocalisedString('obp.cards.playerCombos.and')}</Text>
  </Box>
);

interface PlayerCombosChoiceDescriptionProps {
  /** "{playerListAnd} to combine for **{line}+ points** in the {period}" */
  template: string;
  /** Those whose numbers are added up. */
  names: readonly string[];
  line: number;
  period: string;
}

/** Says in words what the choices below it are about. */
export function PlayerCombosChoiceDescription({ template, names, line, period }: PlayerCombosChoiceDescriptionProps) {
  // One name alone has nothing to be combined with.
  if (names.length < 2) return null;
  // The names are drawn as pills, so their placeholder is emptied. With 50 and "First Half" the
  // example template becomes " to combine for **50+ points** in the first half". Its leading space
  // parts the last name from the sentence in the label and is trimmed for the visible text. The
  // values come from functions because replace would give a $ in a plain string a special meaning.
  // Each call replaces just the first match.
  const what = template
    .replace('{playerListAnd}', '')
    .replace('{line}', () => String(line))
    .replace('{period}', () => period.toLowerCase());
  return (
    <Column
      width="100%"
      alignChildren="center"
      gap="smaller"
      marginBottom="base"
      accessible
      accessibilityLabel={names.join(` ${QVLocalisedString('obp.cards.playerCombos.and')} `) + what}
    >
      <Row flexWrap="wrap" gap="smaller" alignChildren="center" contentPosition="center">
        {names.map((name, index) => (
          <Fragment key={index}>
            {index > 0 && <AndPill />}
            <Text>{name}</Text>
          </Fragment>
        ))}
      </Row>
      <Text textAlign="center" lineHeight="large">
        {parseBoldTextSegments(what.trim()).map(({ text, isBold }, index) => (
          <Text key={index} fontVariation={isBold ? 'bold' : 'default'}>
            {text}
          </Text>
        ))}
      </Text>
    </Column>
  );
}
