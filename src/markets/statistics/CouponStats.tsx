/*
 * Fetches the statistics of one event and lays them out as the last games on top, with the record
 * and the spread pies side by side below. Until the answer comes a placeholder holds the room; a
 * failed request or an answer without data gives one large error tile. With partial data each
 * empty widget gets its own tile, so the others keep their places. The teams arrive in the order
 * of their prices and are put away first before anything is drawn, an order on which the widgets
 * below depend.
 */
import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { CouponStats as CouponStatsDocument } from '#/services/documents/couponStats';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { getEventName } from '#/store/content/contentNames';
import { useStateSelector } from '#/store/useStateSelector';
import { assignTeamIds, checkEmptyStatsData, putAwayFirst } from '../model/statistics/couponStats';
import type { TeamNames } from './spreadPies';
import { LastFiveGames, type TeamLogo } from './LastFiveGames';
import { RecordAgainst } from './RecordAgainst';
import { COUPON_STATS_HEIGHT, StatsPiesContainer } from './StatsPies';

/**
 * Three heights result: 56 for the top row, as LastFiveGames has, 102 for a tile in the lower row,
 * and 176 for the one tile that replaces all widgets.
 */
interface StatsWidgetErrorProps {
  isTopRowWidget?: boolean;
  isFullyUnavailable?: boolean;
}

/** Keeps the place of statistics that the service doesn't have. */
const StatsWidgetError = ({ isTopRowWidget = false, isFullyUnavailable = false }: StatsWidgetErrorProps) => (
  <Column
    width="100%"
    height={isFullyUnavailable ? 176 : isTopRowWidget ? 56 : 102}
    marginBottom={isTopRowWidget ? 'siblingSpace' : 0}
    alignChildren="center"
    contentPosition="center"
    backgroundColor="cardHighlight"
    borderRadius={4}
  >
    <Icon name="warningDiamond" size={16} fill="copy" />
    <Text color="copy" fontSize="smallcopy" marginTop="siblingSpace">
      Currently Unavailable
    </Text>
  </Column>
);

/**
 * The event id serves twice: it picks the statistics to fetch and the event name in the store,
 * which helps to tell the away team from the home team.
 */
interface CouponStatsProps {
  eventId: number;
  /** In the order in which they stand beside their prices. */
  teams: readonly [TeamLogo, TeamLogo];
}

/**
 * Keeps the answer and the failure in local state. A failure stays noted, but the content looks at
 * stats first, so an answer that comes after it is still shown.
 */
function useCouponStats(eventId: number) {
  const { methods } = useDependencies();
  const [stats, setStats] = useState<CouponStatsDocument>();
  const [hasFailed, setHasFailed] = useState(false);
  useRequestFor(String(eventId), {
    start: () => methods[HostType.IPS].getCouponStats.fetch(eventId),
    onSuccess: setStats,
    // The error itself is dropped, as the tile shows the same text for each cause.
    onFailure: () => setHasFailed(true),
  });
  return { stats, hasFailed };
}

/** The room of the widgets while their answer is on its way. */
const Placeholder = () => (
  <Column gap="siblingSpace">
    <Box height={56} backgroundColor="cardHighlight" borderRadius={4} />
    <Box height={COUPON_STATS_HEIGHT} backgroundColor="cardHighlight" borderRadius={4} />
  </Column>
);

function CouponStatsContent({ eventId, teams }: CouponStatsProps) {
  const { stats, hasFailed } = useCouponStats(eventId);
  const eventName = useStateSelector((state) => getEventName(state, eventId));
  const isLessThan375Width = useDisplayDimensions().width < 375;
  // No answer and no failure means that the request is still under way. The hooks have to stay
  // above this line, since React needs them to run in the same order on each render.
  if (!stats) return hasFailed ? <StatsWidgetError isFullyUnavailable /> : <Placeholder />;

  // The widgets may be missing from the answer altogether. Spread gets its default here because
  // the pies require an object; the other two fall back to an empty record where they are used.
  const { spread = {}, recordAgainst, lastFiveGames } = stats.widgets ?? {};
  const { isSpreadEmpty, isRecordAgainstEmpty, isLastFiveGamesEmpty } = checkEmptyStatsData(stats);
  // Comes before the layout, so that three empty widgets show as one tile and not as three small
  // ones.
  if (isSpreadEmpty && isRecordAgainstEmpty && isLastFiveGamesEmpty) return <StatsWidgetError isFullyUnavailable />;
  // Links the two sides to the ids under which the widgets file their data. A list for the away
  // team is found by awayTeamId, whatever the order of the teams in the props.
  const teamIds = assignTeamIds(stats.selections);
  // From here on the order is away, home. If the prices list the home team first, the two swap
  // places.
  const [away, home] = putAwayFirst(teams, eventName);
  // First means away and second means home. RecordAgainst pairs the first name with awayTeamId, so
  // swapping these would put each record beside the wrong team.
  const teamNames: TeamNames = {
    firstRunnerName: away.name,
    firstRunnerNameAbbr: away.nameAbbr,
    secondRunnerName: home.name,
    secondRunnerNameAbbr: home.nameAbbr,
  };
  return (
    <Column>
      {isLastFiveGamesEmpty ? (
        <StatsWidgetError isTopRowWidget />
      ) : (
        <Box marginBottom="siblingSpace">
          <LastFiveGames
            teamIds={teamIds}
            selections={lastFiveGames?.selections ?? {}}
            runnerLogos={[away, home]}
            isLessThan375Width={isLessThan375Width}
          />
        </Box>
      )}
      <Row gap="siblingSpace">
        <Column fill>
          {isRecordAgainstEmpty ? (
            <StatsWidgetError />
          ) : (
            <RecordAgainst teamIds={teamIds} selections={recordAgainst?.selections ?? {}} teamNames={teamNames} />
          )}
        </Column>
        <Column fill>
          {isSpreadEmpty ? (
            <StatsWidgetError />
          ) : (
            <StatsPiesContainer selections={stats.selections} spread={spread} teamNames={teamNames} />
          )}
        </Column>
      </Row>
    </Column>
  );
}

/** What to know of two teams before a bet on their game. */
export const CouponStats = (props: CouponStatsProps) => (
  <Box width="100%">
    <CouponStatsContent {...props} />
  </Box>
);
