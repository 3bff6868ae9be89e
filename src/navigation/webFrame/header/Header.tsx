import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ResponsibleGamingHeader } from '../../responsibleGaming/ResponsibleGamingHeader';
import { AlertBannerContainer } from '../../banners/AlertBannerContainer';
import type { NavigationItem } from '../navigationItem';
import { useCalculateMainContentSizes } from '../useCalculateMainContentSizes';
import { Account } from '../../headers/Account';
import { Logos } from '../../headers/Logos';
import { NavLinks } from './NavLinks';
import { SmartAppBanner } from './SmartAppBanner';
import { useDFSTabView } from './useDFSTabView';
import { XSellLinks } from './XSellLinks';

/** The fixed header of the web site. */
export default function Header({ navRoutes }: { navRoutes: readonly NavigationItem[] }) {
  const { xSellHeight, topNavBarHeight } = useDependencies().largeScreenStaticSizes;
  const { gradientCoordinates, spacing } = useStyleTheme();
  const { leftMargin, rightMargin } = useCalculateMainContentSizes();
  const { hideAuthButtons } = useDFSTabView();
  const isLarge = useDisplaySize() === DisplaySize.LARGE;
  return (
    <Column type="header" fixed top={0} left={0} right={0}>
      <SmartAppBanner />
      <Row
        overflowX="auto"
        backgroundColor="xSaleBackground"
        contentDistribution="space-between"
        minHeight={isLarge ? xSellHeight : 0}
        paddingRight={rightMargin + (isLarge ? spacing.siblingSpace : 0)}
        paddingLeft="base"
      >
        {isLarge && <XSellLinks />}
        <ResponsibleGamingHeader />
      </Row>
      <LinearGradient colors="appHeader" start={gradientCoordinates.leftTop} end={gradientCoordinates.rightBottom}>
        <Row
          minHeight={topNavBarHeight}
          paddingRight={rightMargin}
          paddingLeft={leftMargin + (isLarge ? spacing.base : 0)}
        >
          <Logos />
          {/* In a narrow window they would push the log-in out of sight; the bar at the bottom has them. */}
          {isLarge && <NavLinks navRoutes={navRoutes} />}
          {!hideAuthButtons && <Account />}
        </Row>
      </LinearGradient>
      <AlertBannerContainer />
    </Column>
  );
}
