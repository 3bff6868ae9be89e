import { EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getNavigatedToAnalyticParams } from '#/navigation/router/getNavigatedToAnalyticParams';

/** An analytics handler for links of the header, which a route names. */
export function useHeaderNavigationLogger(eventLabel: string) {
  const { analytics } = useDependencies();
  return (destinationScreenName: string) =>
    analytics.log(
      EventNames.NAVIGATED_TO,
      getNavigatedToAnalyticParams({ destinationScreenName, eventLabel, module: 'header' }),
    );
}
