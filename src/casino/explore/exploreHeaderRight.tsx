import { EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { productTokenSets } from '#/config/theme/tokens/themes';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { HeaderDoneButton, type ScreenCloser } from '#/navigation/headers/HeaderDoneButton';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { HeaderEnd } from '#/navigation/headers/HeaderEnd';
import { SearchIcon } from '#/navigation/headers/SearchIcon';

const WHITE = colorRGB(productTokenSets.quorvel.colors.coreWhite);
const HIT_SLOP = { top: 20, right: 20, bottom: 20, left: 10 };

function AllSportsIcon() {
  const { analytics, router } = useDependencies();
  const label = QVLocalisedString('sidebar.allSports.title');

  function openAllSports() {
    analytics.log(EventNames.NAV_LINK_CLICKED, {
      eventCategory: 'qvx',
      eventLabel: 'allSportsIcon',
      destinationUrl: RouteNames.ALL_SPORTS,
      module: 'qvx_header',
    });
    router.router.navigate(RouteNames.ALL_SPORTS);
  }

  return (
    <Touchable
      effect="opacity"
      accessibilityRole="link"
      accessibilityLabel={label}
      alignChildren="center"
      contentPosition="center"
      hitSlop={HIT_SLOP}
      onInteraction={openAllSports}
    >
      <Icon name="azIcon" size={17} title={label} fill={WHITE} />
    </Touchable>
  );
}

/** Ways on for a page in its own tab, the way back for one that stands over the tabs. */
export function exploreHeaderRight(hasIcons: boolean, navigation: ScreenCloser) {
  if (!hasIcons) return <HeaderDoneButton navigation={navigation} />;
  return (
    <HeaderEnd>
      <AllSportsIcon />
      <Column marginLeft="base">
        <SearchIcon />
      </Column>
    </HeaderEnd>
  );
}
