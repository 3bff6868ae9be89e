import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { Column, RowDivider, Text } from '#/design-system/sportsbook';
import { Link } from '#/navigation/links/Link';
import { useHighlight } from '../useHighlight';
import { VIPTitle } from './VIPTitle';

interface VIPLink {
  title: string;
  route: string;
  isLastItem?: boolean;
}

const links: readonly VIPLink[] = [
  { title: QVLocalisedString('account.titles.vipAccountManager'), route: RouteNames.VIP_ACCOUNT_MANAGER },
  { title: QVLocalisedString('account.titles.vipExclusiveBenefits'), route: RouteNames.VIP_EXCLUSIVE_BENEFITS },
  { title: QVLocalisedString('account.titles.vipFAQ'), route: RouteNames.VIP_FAQ, isLastItem: true },
];

/** The ways to what only VIP customers have. */
export const VIPList = () => (
  <Column backgroundColor="plain">
    <VIPTitle />
    {links.map((link) => (
      <VIPListLink key={link.route} {...link} />
    ))}
  </Column>
);

function VIPListLink({ title, route, isLastItem = false }: VIPLink) {
  const { isHighlighted, highlightEvents } = useHighlight();
  return (
    <Column width="100%">
      <Link
        {...highlightEvents}
        route={route}
        title={title}
        accessibilityLabel={title}
        direction="row"
        alignChildren="center"
        contentDistribution="space-between"
        paddingX={16}
        paddingY={isNative ? 16 : 12}
      >
        <Text color={isHighlighted ? 'primaryAccent' : 'primary'}>{title}</Text>
        <LinkArrow />
      </Link>
      {!isLastItem && <RowDivider />}
    </Column>
  );
}
