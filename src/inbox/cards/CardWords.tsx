import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Column, type ColumnProps } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { InboxContentCard } from '../source/contentCards';
import { InboxText } from '../theme/InboxText';
import { useTheme } from '../theme/useTheme';
import { getTimestampLabel } from './getTimestampLabel';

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

interface CardWordsProps extends Omit<ColumnProps, 'children'> {
  card: InboxContentCard;
}

/** What a card says, where it leads, and since when the customer has had it. */
export function CardWords({ card, ...box }: CardWordsProps) {
  const { cards, timeLabel } = useTheme();
  const { title, description, url, linkText, created } = card;
  return (
    <Column gap="smaller" {...box}>
      {title ? (
        <InboxText fontSize="subheading" isBold color={cards.title}>
          {title}
        </InboxText>
      ) : null}
      {description ? <InboxText color={cards.description}>{description}</InboxText> : null}
      <Row flexWrap="wrap" alignChildren="center" gap="siblingSpace" paddingTop="smaller">
        {url ? <CtaSection linkText={linkText} /> : null}
        <InboxText color={timeLabel} style={{ marginLeft: 'auto' }}>
          {getTimestampLabel(created)}
        </InboxText>
      </Row>
    </Column>
  );
}
