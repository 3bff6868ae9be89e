import type { MultiProductHeaderItem } from '#/config/staticConfig/siteDataTypes';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { toIconName } from '#/design-system/sportsbook/icons/iconSets';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { spokenNameOf } from './accessibilityMap';
import { XSellLink } from './XSellLink';

export const ICON_SIZE = 17;
export const PRODUCT_HEIGHT = 34;

interface XSellProductProps {
  product: MultiProductHeaderItem;
  isFirstProduct: boolean;
}

/** A button of the row of products above the home page. */
export function XSellProduct({ product, isFirstProduct }: XSellProductProps) {
  const { type } = useStyleTheme();
  return (
    <XSellLink
      product={product}
      module="top_header"
      height={PRODUCT_HEIGHT}
      hitSlop={touchSlop(PRODUCT_HEIGHT)}
      marginY="smaller"
      marginLeft={isFirstProduct ? undefined : 'siblingSpace'}
    >
      <Row
        fill
        alignChildren="center"
        gap={6}
        paddingX="siblingSpace"
        borderRadius="default"
        borderWidth={1}
        borderColor={type === SportsbookThemeMode.DARK ? 'internal' : 'information'}
        backgroundColor="multiProductHeaderButton"
        data-testid={`xsell-product-${product.title}`}
      >
        <Icon name={toIconName(product.icon)} size={ICON_SIZE} fill="copyDarkBackground" />
        <Text fontVariation="bold" color="copyDarkBackground" accessibilityLabel={spokenNameOf(product)}>
          {product.title}
        </Text>
      </Row>
    </XSellLink>
  );
}
