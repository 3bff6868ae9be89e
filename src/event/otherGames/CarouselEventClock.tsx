/*
 * Draws the bottom line of a game's card. `inPlay` chooses what stands on the left: the live tag
 * and the situation, or the day and time; the game clock is mounted either way. The text and arrow
 * on the right have no press handler, since the link around the card takes the press.
 */
import { GameClock } from '#/content-components/scoreboards/GameClock';
import { GameSituation } from '#/content-components/scoreboards/otherSportsAndPlacedBets/GameSituation';
import { LiveTag } from '#/design-system/shared/tags/LiveTag';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { EventDayTimeProps } from '#/content-components/scoreboards/otherSportsAndPlacedBets/EventDayTime';

interface CarouselEventClockProps extends EventDayTimeProps {
  eventId: number;
  inPlay: boolean;
  /** "1st & 10 at KC 35" */
  situation?: string;
}

/** The line of a carousel's card: when the event is played or where it stands, and the invitation to bet. */
export function CarouselEventClock({ eventId, eventDay, eventTime, situation, inPlay }: CarouselEventClockProps) {
  // Missing parts are filtered out before joining, so "Sat" and "19:00" give "Sat, 19:00", while
  // "Sat" alone gets no stray comma.
  return (
    <Row width="100%" alignChildren="center" contentDistribution="space-between">
      <Row alignChildren="center" shrink gap="smaller">
        {inPlay ? (
          <LiveTag testID={`live-tag-${eventId}`} />
        ) : (
          <Text fontSize="subtitle" numberOfLines={1}>
            {[eventDay, eventTime].filter(Boolean).join(', ')}
          </Text>
        )}
        <GameClock isCompact eventId={eventId} />
        {inPlay && <GameSituation situation={situation} />}
      </Row>
      <Row alignChildren="center" gap="smallest">
        <Text color="link" fontSize="subtitle">
          {QVLocalisedString('scoreboard.betNow')}
        </Text>
        <LinkArrow />
      </Row>
    </Row>
  );
}
