import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Account } from '#/navigation/headers/Account';
import { Logos } from '#/navigation/headers/Logos';
import { useXSellHeader, XsellHeader } from '#/navigation/products/XsellHeader';

const HEADER_HEIGHT = 56;

/** The brand, and the customer's account or the way to one. */
export function HomeHeader() {
  const { gradientCoordinates } = useStyleTheme();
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
        <Row height={HEADER_HEIGHT} alignChildren="center">
          <Logos />
          <Account />
        </Row>
      </LinearGradient>
      {showXSellHeader && <XsellHeader products={products} />}
    </>
  );
}
