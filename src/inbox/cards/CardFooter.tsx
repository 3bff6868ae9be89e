/*
 * Draws the bottom row of a card: the link text with an arrow at the left if the card has a url,
 * and the age of the card at the right.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { InboxContentCard } from '../source/contentCards';
import { useTheme } from '../theme/useTheme';
import { getTimestampLabel } from './getTimestampLabel';

/**
 * The text may shrink when it is long, while the time label beside it keeps its full width.
 */
function CtaSection({ linkText }: Pick<InboxContentCard, 'linkText'>) {
  const { cta } = useTheme();
  return (
    <Row shrink alignChildren="center" gap="siblingSpace">
      <Text shrink color={cta} fontVariation="bold">
        {linkText}
      </Text>
      <Icon name="arrowRight" width={6} height={10} fill={cta} />
    </Row>
  );
}

/** Where the card leads, and since when the customer has had it. */
export function CardFooter({ url, linkText, created }: InboxContentCard) {
  const { timeLabel } = useTheme();
  // The automatic left margin keeps the time at the right when no link stands before it;
  // space-between alone would put a single child at the start.
  return (
    <Row alignChildren="center" contentDistribution="space-between" gap="base" paddingTop="smaller">
      {url ? <CtaSection linkText={linkText} /> : null}
      <Text flexShrink={0} color={timeLabel} style={{ marginLeft: 'auto' }}>
        {getTimestampLabel(created)}
      </Text>
    </Row>
  );
}
