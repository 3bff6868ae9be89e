import { GameClock } from '#/content-components/live/GameClock';
import type { HomeOrAway } from '#/live/model/scoreRecord';
import { createGetOwnScore } from '#/live/model/scoreSelectors';
import { useOwnSelector } from '#/content-components/live/useOwnSelector';
import { formatAbsoluteDatesAbbreviated } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getCompetitorsByEventName } from '#/markets/model/layout/eventNames';
import { useStateSelector } from '#/store/useStateSelector';

const BADGE_SIZE = 32;

interface SideProps {
  eventId: number;
  name: string;
  homeOrAway: HomeOrAway;
  isLive: boolean;
}

/** The badge that the event's markets have for a side. */
const useBadge = (eventId: number, homeOrAway: HomeOrAway) =>
  useStateSelector(({ cache }) => {
    const { primaryMarketId = '' } = cache.cmsContent.events[eventId] ?? {};
    return cache.cmsContent.markets[primaryMarketId]?.runners?.find(({ result }) => result?.type === homeOrAway)?.logo;
  });

function Side({ eventId, name, homeOrAway, isLive }: SideProps) {
  const score = useOwnSelector(createGetOwnScore, { eventId, homeOrAway });
  const badge = useBadge(eventId, homeOrAway);
  return (
    <Row alignChildren="center" gap="small" minHeight={40}>
      {badge && <Image src={badge} resizeMode="contain" style={{ width: BADGE_SIZE, height: BADGE_SIZE }} />}
      <Text fill fontSize="subheading" fontVariation="bold" numberOfLines={2}>
        {name}
      </Text>
      {isLive && score !== undefined && (
        <Text fontSize="title" fontVariation="bold" accessibilityLabel={`${name} ${score}`}>
          {score}
        </Text>
      )}
    </Row>
  );
}

/** Who plays, and how it stands or when it begins. */
export function EventScoreboard({ eventId }: { eventId: number }) {
  const event = useStateSelector(({ cache }) => cache.cmsContent.events[eventId]);
  const region = useStateSelector(getSportsbookRegion);
  if (!event?.name) return null;
  const isLive = event.inPlay ?? false;
  return (
    <Column backgroundColor="content" paddingX="screenEdge" paddingY="base" gap="smaller">
      {getCompetitorsByEventName(event.name).map(({ name, homeOrAway }) => (
        <Side key={name} eventId={eventId} name={name} homeOrAway={homeOrAway} isLive={isLive} />
      ))}
      {isLive ? (
        <GameClock eventId={eventId} color="alert" fontVariation="bold" />
      ) : (
        <Text fontSize="smallcopy" color="subCopy">
          {formatAbsoluteDatesAbbreviated(event.openDate, region)}
        </Text>
      )}
    </Column>
  );
}
