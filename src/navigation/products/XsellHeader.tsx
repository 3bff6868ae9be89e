import { dequal } from 'dequal';
import { EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { getAvailableMultiProductHeader } from '#/config/staticConfig/siteDataSelectors';
import type { MultiProductHeaderItem } from '#/config/staticConfig/siteDataTypes';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { Link } from '../links/Link';
import { PRODUCT_HEIGHT, XSellProduct } from './XSellProduct';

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

/** The maker's products in a row, above the home page. */
export function XsellHeader({ products }: { products: readonly MultiProductHeaderItem[] }) {
  const { spacing } = useStyleTheme();
  const content = {
    flexGrow: 1,
    alignItems: 'center',
    minHeight: PRODUCT_HEIGHT + 2 * spacing.smaller,
    paddingHorizontal: spacing.base,
  } as const;
  return (
    <Box backgroundColor="multiProductHeader">
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        fadingEdgeLength={spacing.large}
        contentContainerStyle={content}
      >
        {products.map((product, index) => (
          <XSellProduct key={product.title} product={product} isFirstProduct={index === 0} />
        ))}
        <Box fill />
        <ViewAllButton />
      </ScrollView>
    </Box>
  );
}

/** Until the site says which products there are, the row keeps its place: the page below it would move. */
export function useXSellHeader() {
  const isOn = useFeatureFlag(Flag.ZEP_ENABLE_X_SELL_HEADER);
  const products = useStateSelector(getAvailableMultiProductHeader, dequal) ?? [];
  const isLoading = useStateSelector((state) => state.static.dataLoading);
  return { showXSellHeader: isOn && (isLoading || products.length > 0), products };
}
