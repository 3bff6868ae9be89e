import type { MultiProductHeaderItem } from '#/config/staticConfig/siteDataTypes';
import { Tag } from '#/design-system/shared/tags/Tag';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { toIconName } from '#/design-system/sportsbook/icons/iconSets';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BorderColor, TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { spokenNameOf } from './accessibilityMap';
import { XSellLink } from './XSellLink';
import { ICON_SIZE } from './XSellProduct';

interface RowProps {
  product: MultiProductHeaderItem;
  /** Without one there is no line above the row. */
  borderTopColor: BorderColor | undefined;
}

const lookOf = (borderTopColor: BorderColor | undefined) =>
  ({
    alignChildren: 'center',
    contentDistribution: 'space-between',
    paddingX: 'screenEdge',
    minHeight: 44,
    ...(borderTopColor !== undefined && { borderTopWidth: 1, borderTopColor }),
  }) as const;

function ProductName({ product, color }: { product: MultiProductHeaderItem; color: TextColor }) {
  return (
    <Row shrink alignChildren="center" gap="siblingSpace">
      <Icon name={toIconName(product.icon)} size={ICON_SIZE} fill={color} />
      <Text shrink color={color} accessibilityLabel={spokenNameOf(product)}>
        {product.title}
      </Text>
    </Row>
  );
}

export function ProductRow({
  product,
  borderTopColor,
  hideBottomSheetModal,
}: RowProps & { hideBottomSheetModal?: () => void }) {
  return (
    <XSellLink
      {...lookOf(borderTopColor)}
      direction="row"
      product={product}
      module="all_products"
      hideBottomSheetModal={hideBottomSheetModal}
    >
      <ProductName product={product} color="link" />
      <LinkArrow />
    </XSellLink>
  );
}

export function UnavailableProductRow({
  product,
  borderTopColor,
  unavailableMessage,
}: RowProps & { unavailableMessage: string }) {
  return (
    <Row {...lookOf(borderTopColor)}>
      <ProductName product={product} color="copy" />
      <Tag title={unavailableMessage} textColour="hint" align="center" />
    </Row>
  );
}
