/*
 * Draws the top of the home page: logos and account in one row on a gradient, and a header for
 * other products below it when its hook says so.
 */
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Account } from '#/navigation/headers/Account';
import { getHomeHeaderHeight } from '#/navigation/headers/homeHeaderHeight';
import { Logos } from '#/navigation/headers/Logos';
import { useXSellHeader, XsellHeader } from '#/navigation/products/XsellHeader';

/** The brand, and the customer's account or the way to one. */
export function HomeHeader() {
  const { gradientCoordinates } = useStyleTheme();
  // The home page's frame is told to leave out the safe padding at the top, so the gradient takes
  // it on: its colours fill the inset and the row starts below it.
  const { top } = useSafeInsets();
  const { showXSellHeader, products } = useXSellHeader();
  return (
    <>
      <LinearGradient
        colors="appHeader"
        start={gradientCoordinates.leftTop}
        end={gradientCoordinates.rightBottom}
        paddingTop={top}
      >
        <Row height={getHomeHeaderHeight()} alignChildren="center">
          <Logos />
          <Account />
        </Row>
      </LinearGradient>
      {showXSellHeader && <XsellHeader products={products} />}
    </>
  );
}
