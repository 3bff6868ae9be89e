import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Icon, QuickLink, Text, useQuickLinkCreator } from '#/design-system/sportsbook';
import { getNavigatedToAnalyticParams } from '#/navigation/router/getNavigatedToAnalyticParams';
import { linkRowStyle } from './linkRowStyle';
import type { AbsoluteLinkRow } from './listRows';

/** A link that leaves the app. */
export function AbsoluteLink({ linkDetails }: Omit<AbsoluteLinkRow, 'kind'>) {
  const { analytics } = useDependencies();
  const quickLink = useQuickLinkCreator(linkDetails);
  if (!quickLink) return null;

  const logNavigation = (destinationScreenName: string, eventLabel: string) =>
    analytics.log(
      EventNames.NAVIGATED_TO,
      getNavigatedToAnalyticParams({ destinationScreenName, eventLabel, module: 'account_link' }),
    );
  return (
    <QuickLink {...linkRowStyle} quickLink={quickLink} analyticsHandler={logNavigation}>
      <Text shrink color="primary">
        {quickLink.details.title}
      </Text>
      <Icon name="arrowRight" size={9} fill="primary" />
    </QuickLink>
  );
}
