import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Text } from '#/design-system/sportsbook';
import { QuickLink } from '#/navigation/quickLinks/QuickLink';
import { useQuickLinkCreator } from '#/navigation/quickLinks/quickLinkCreator';
import { useNavigationLogger } from '#/navigation/router/useNavigationLogger';
import { linkRowStyle } from './linkRowStyle';
import type { AbsoluteLinkRow } from './listRows';

/** A link that leaves the app. */
export function AbsoluteLink({ linkDetails }: Omit<AbsoluteLinkRow, 'kind'>) {
  const logNavigation = useNavigationLogger('account_link');
  const quickLink = useQuickLinkCreator(linkDetails);
  if (!quickLink) return null;

  return (
    <QuickLink {...linkRowStyle} quickLink={quickLink} analyticsHandler={logNavigation}>
      <Text shrink color="primary">
        {quickLink.details.title}
      </Text>
      <LinkArrow color="primary" />
    </QuickLink>
  );
}
