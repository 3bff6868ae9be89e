import { dequal } from 'dequal';
import { ScrollView } from 'react-native';
import { EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { getAvailableMultiProductHeader } from '#/config/staticConfig/siteDataSelectors';
import type { MultiProductHeaderItem } from '#/config/staticConfig/siteDataTypes';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Link } from '#/navigation/links/Link';
import { Account } from '#/navigation/headers/Account';
import { Logos } from '#/navigation/headers/Logos';
import { PRODUCT_HEIGHT, XSellProduct } from '#/navigation/products/XSellProduct';
import { useStateSelector } from '#/store/useStateSelector';

const HEADER_HEIGHT = 56;

function ViewAllButton() {
  const { analytics } = useDependencies();
  const logPress = () =>
    analytics.log(EventNames.NAVIGATED_TO, {
      eventLabel: 'View All',
      eventCategory: EventCategories.NAVIGATION,
      module: 'top_header',
    });
  return (
    <Link
      route={RouteNames.VIEW_ALL_PRODUCTS}
      analyticsHandler={logPress}
      effect="opacity"
      height={PRODUCT_HEIGHT}
      hitSlop={touchSlop(PRODUCT_HEIGHT)}
      paddingX="siblingSpace"
      contentPosition="center"
    >
      <Row alignChildren="center">
        <Text color="copyDarkBackground" marginRight={6}>
          {QVLocalisedString('allProducts.viewAll')}
        </Text>
        <LinkArrow color="copyDarkBackground" />
      </Row>
    </Link>
  );
}

/** The maker's other products. */
function XsellHeader({ products }: { products: readonly MultiProductHeaderItem[] }) {
  const { spacing } = useStyleTheme();
  const content = { flexGrow: 1, alignItems: 'center', paddingHorizontal: spacing.base } as const;
  return (
    <Box backgroundColor="multiProductHeader">
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={content}>
        {products.map((product, index) => (
          <XSellProduct key={product.title} product={product} isFirstProduct={index === 0} />
        ))}
        <Box fill />
        <ViewAllButton />
      </ScrollView>
    </Box>
  );
}

function useXSellHeader() {
  const isOn = useFeatureFlag(Flag.ZEP_ENABLE_X_SELL_HEADER);
  const products = useStateSelector(getAvailableMultiProductHeader, dequal) ?? [];
  return { showXSellHeader: isOn && products.length > 0, products };
}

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
