import { EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getNavigatedToAnalyticParams } from './getNavigatedToAnalyticParams';

/** An analytics handler for the links of a module. They go by their titles, unless they are given a label. */
export function useNavigationLogger(module: string, label?: string) {
  const { analytics } = useDependencies();
  return (destinationScreenName: string, title: string) =>
    analytics.log(
      EventNames.NAVIGATED_TO,
      getNavigatedToAnalyticParams({ destinationScreenName, eventLabel: label ?? title, module }),
    );
}
