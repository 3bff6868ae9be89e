import { RouteNames } from '#/config/routes/routeNames';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { PagePromotions } from '#/rewards/promotions/carousel/PagePromotions';
import { useStateSelector } from '#/store/useStateSelector';
import { getMajorSportRoute } from './getMajorSportRoute';

interface CustomEventPageRouteScreenProps {
  eventTypeId: number;
  /** The game is gone; otherwise it has nothing to bet on now. */
  isOver: boolean;
}

/** In place of a game that has no page: what else there is to bet on. */
export function CustomEventPageRouteScreen({ eventTypeId, isOver }: CustomEventPageRouteScreenProps) {
  const { competitionName = '' } = useScreenRouteParams<{ competitionName?: string }>();
  const sportName = useStateSelector(({ static: { eventTypes } }) => eventTypes[eventTypeId]?.mappedName);
  const leaguePage = getMajorSportRoute(competitionName);
  const leadsOn = isOver && (leaguePage !== '' || sportName !== undefined);
  return (
    <>
      <Column>
        <PagePromotions eventTypeId={eventTypeId} />
      </Column>
      <ScreenEmptyState
        statusCode="410"
        icon="emptyStateCoupons"
        copyParams={{ sport: leaguePage.toUpperCase() || sportName }}
        titleCopy={isOver ? 'emptyState.eventFinishedState.eventFinishedEndedTitle' : 'emptyState.emptyTabState.title'}
        subtitleCopy={
          isOver ? 'emptyState.eventFinishedState.eventFinishedCheckoutMoreBets' : 'emptyState.emptyTabState.subtitle'
        }
        buttonCopy={
          leadsOn
            ? 'emptyState.eventFinishedState.eventFinishedMoreBetsOfSameSport'
            : 'emptyState.emptyTabState.backButton'
        }
        buttonRouteName={leaguePage ? RouteNames.CUSTOM_CMS_PAGE : RouteNames.SPORT}
        buttonRouteParams={
          leaguePage
            ? { customPageId: leaguePage }
            : { eventTypeName: formatStringToSafePathComponent(sportName ?? '') }
        }
        buttonShouldNavigateBack={!leadsOn}
      />
    </>
  );
}
