import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { Box, Column, LinearGradient, RowDivider, Text } from '#/design-system/sportsbook';
import { dropDownZIndex, mainContentZIndex } from '#/design-system/sportsbook/constants/layers';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Link } from '#/navigation/links/Link';
import { useHighlight } from '../useHighlight';
import { SvgVipBannerBackground, SvgVipBannerBackgroundLogo, SvgVipBannerBackgroundShield } from './vipBannerDrawings';

function VIPTitle() {
  return (
    <LinearGradient
      colors="vipBannerBackground"
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      height={48}
      paddingX={16}
      contentPosition="center"
    >
      <Text accessibilityRole="header" fontVariation="bold" fontSize="title" color="contentOnDark">
        {QVLocalisedString('account.titles.vip')}
      </Text>
      <Box absolute top={0} right={0}>
        <SvgVipBannerBackground />
      </Box>
      <Box absolute top={0} right={0} zIndex={mainContentZIndex}>
        <SvgVipBannerBackgroundShield />
      </Box>
      <Box absolute top={8} right={16} zIndex={dropDownZIndex}>
        <SvgVipBannerBackgroundLogo />
      </Box>
    </LinearGradient>
  );
}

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
