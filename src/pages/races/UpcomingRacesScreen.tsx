/*
 * Lists races that arrive in the route parameters and aren't fetched here. If the parameter is
 * missing, an effect navigates home and the not-found page fills the screen until that has
 * happened. An empty list is not a missing one: it gives the header with no cards and no redirect.
 */
import { useEffect, useEffectEvent } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { List } from '#/design-system/sportsbook/lists/List';
import type { UpcomingRacesCardRow } from '#/markets/model/rows/contentRows';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { PageHeader } from '#/navigation/headers/PageHeader';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { UpcomingRacesCard } from './UpcomingRacesCard';

/** The races that the page before has handed over, below each other. */
export default function UpcomingRacesScreen() {
  const { races } = useScreenRouteParams<{ races?: readonly UpcomingRacesCardRow[] }>();
  const { navigate } = useNavigation();
  // As an effect event it uses the latest navigate without being a dependency, so the effect
  // follows hasRaces alone and a new navigate function doesn't trigger it again.
  const leave = useEffectEvent(() => void navigate(RouteNames.HOME));
  const hasRaces = races !== undefined;
  useEffect(() => {
    if (!hasRaces) leave();
  }, [hasRaces]);
  // Stands after the hooks, which have to run on each render. The cards below get isOnlyItem
  // although there may be many, because here each has a row to itself and takes its full width.
  if (!races) return <PageNotFound />;
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <PageHeader title={QVLocalisedString('upcomingRaces.screen.title')} />
        <List
          items={races}
          keyExtractor={({ upcomingRaceCard }) => String(upcomingRaceCard.id)}
          itemRenderer={({ upcomingRaceCard }, index) => (
            <Box padding="base">
              <UpcomingRacesCard race={upcomingRaceCard} position={index + 1} isOnlyItem />
            </Box>
          )}
          useFlashList
          fill
        />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
