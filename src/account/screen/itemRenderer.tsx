import { ModuleNames } from '#/analytics';
import { createLinkAnalyticsHandler } from '#/analytics/createLinkAnalyticsHandler';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Box, Column, Row, RowDivider, SectionSpace, Tag, Text } from '#/design-system/sportsbook';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Link } from '#/navigation/links/Link';
import { QuickLink } from '#/navigation/quickLinks/QuickLink';
import { useQuickLinkCreator } from '#/navigation/quickLinks/quickLinkCreator';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import { useNavigationLogger } from '#/navigation/router/useNavigationLogger';
import { AccountBalance } from '../balance/AccountBalance';
import { AddWithdrawFunds } from '../balance/AddWithdrawFunds';
import { Logout } from '../balance/Logout';
import { GenerosityList } from '../rewardsList/GenerosityList';
import { VIPList } from '../vip/VIPList';
import { linkRowStyle } from './linkRowStyle';
import { type AbsoluteLinkRow, type ListRow, type RouteLinkRow, VM } from './listRows';

/** A link that leaves the app. */
function AbsoluteLink({ linkDetails }: Omit<AbsoluteLinkRow, 'kind'>) {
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

function AccountLinks({ title, route, newButton }: Omit<RouteLinkRow, 'kind'>) {
  const { analytics } = useDependencies();
  return (
    <Link
      {...linkRowStyle}
      route={route}
      title={title}
      analyticsHandler={createLinkAnalyticsHandler(analytics, { route })}
    >
      <Row shrink alignChildren="center" gap="siblingSpace">
        <Text shrink color="primary">
          {title}
        </Text>
        {newButton && (
          <Tag title={QVLocalisedString('account.titles.new')} backgroundColour="newTag" textColour="newTagText" />
        )}
      </Row>
      <LinkArrow />
    </Link>
  );
}

export function itemRenderer(row: ListRow) {
  switch (row.kind) {
    case VM.AccountBalance:
      return <AccountBalance />;
    case VM.AccountAddWithdrawFunds:
      return <AddWithdrawFunds />;
    case VM.GenerosityBalances:
      return <GenerosityList moduleName={ModuleNames.ACCOUNT} />;
    case VM.VIPList:
      return <VIPList />;
    case VM.AccountLinksHeader:
      return (
        <Row backgroundColor="content" paddingX="screenEdge" paddingTop="base" paddingBottom="siblingSpace">
          <Text accessibilityRole="header" fontVariation="bold" fontSize="subheading" color="copy">
            {row.title}
          </Text>
        </Row>
      );
    case VM.AccountLinks:
      return <AccountLinks title={row.title} route={row.route} newButton={row.newButton} />;
    case VM.AbsoluteLink:
      return <AbsoluteLink linkDetails={row.linkDetails} />;
    case VM.GroupSpacer:
      return (
        <Column width="100%">
          <RowDivider fullWidth />
          <SectionSpace />
          <SectionSpace />
          <RowDivider fullWidth />
        </Column>
      );
    case VM.Separator:
      return (
        <Box width="100%" backgroundColor="plain">
          <RowDivider fullWidth={row.isFullLength} />
        </Box>
      );
    case VM.SectionSpace:
      return <SectionSpace />;
    case VM.AccountLogout:
      return (
        <Row backgroundColor="plain" borderBottomWidth={1} borderBottomColor="internal">
          <Logout caller="mobile-view" iconPosition="right" />
        </Row>
      );
    case VM.AccountResponsibleGaming:
      return <WrapperForResponsibleGamingMessageAndFooterMessage showSession={false} />;
    default:
      return null;
  }
}
