/*
 * Draws the words of a card as one column: title, description, then a row with the link and the
 * age of the card. Parts that are missing take no space, but the last row is there in any case
 * because of its time label. The spacing and the title size come from a table with one entry for
 * each look.
 */
import { useMinutes } from '#/config/rendering/useMinutes';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Column, type ColumnProps } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { InboxContentCard } from '../source/contentCards';
import { InboxText } from '../theme/InboxText';
import { useTheme } from '../theme/useTheme';
import { getTimestampLabel } from './getTimestampLabel';

/**
 * Drawn for any card with a url. If the card has no link text, the arrow stands alone and still
 * shows that the card leads somewhere.
 */
function CtaSection({ linkText }: Pick<InboxContentCard, 'linkText'>) {
  const { cta } = useTheme();
  return (
    <Row maxWidth="100%" alignChildren="center" gap="siblingSpace">
      {linkText ? (
        <InboxText shrink color={cta} isBold>
          {linkText}
        </InboxText>
      ) : null}
      <LinkArrow color={cta} />
    </Row>
  );
}

/** Below a picture the words have more room than beside an icon. */
const looks = {
  caption: { titleSize: 'title', belowTitle: 4, besideDescription: 0, belowDescription: 15 },
  classic: { titleSize: 'subheading', belowTitle: 5, besideDescription: 4, belowDescription: 5 },
} as const;

/**
 * Takes the layout props of a column as well and hands them to the outermost one: the caption card
 * sets its padding this way, the classic card its fill.
 */
interface CardWordsProps extends Omit<ColumnProps, 'children'> {
  card: InboxContentCard;
  look: keyof typeof looks;
}

/** What a card says, where it leads, and since when the customer has had it. */
export function CardWords({ card, look, ...box }: CardWordsProps) {
  const { cards, timeLabel } = useTheme();
  const { title, description, url, linkText, created } = card;
  // With the look "caption", 15 separates the description from the last row; with "classic" it is
  // 5.
  const { titleSize, belowTitle, besideDescription, belowDescription } = looks[look];
  // The row at the end calls the hook useMinutes for the time that the label is measured against,
  // so that row must not be moved into a condition.
  return (
    <Column {...box}>
      {title ? (
        <InboxText fontSize={titleSize} isBold color={cards.title} marginBottom={belowTitle}>
          {title}
        </InboxText>
      ) : null}
      {description ? (
        <InboxText color={cards.description} paddingRight={besideDescription}>
          {description}
        </InboxText>
      ) : null}
      <Row flexWrap="wrap" alignChildren="center" gap="siblingSpace" paddingTop={belowDescription}>
        {url ? <CtaSection linkText={linkText} /> : null}
        <InboxText color={timeLabel} style={{ marginLeft: 'auto' }}>
          {getTimestampLabel(created, useMinutes())}
        </InboxText>
      </Row>
    </Column>
  );
}
