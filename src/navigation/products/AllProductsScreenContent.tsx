import type { ReactNode } from 'react';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { getAllMultiProductHeader } from '#/config/staticConfig/siteDataSelectors';
import type { MultiProductHeaderItem } from '#/config/staticConfig/siteDataTypes';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Heading } from '#/design-system/sportsbook/text/Heading';
import { useStateSelector } from '#/store/useStateSelector';
import { getPlatformURLInfo } from './platformLinks';
import { ProductRow, UnavailableProductRow } from './productRows';

interface AllProductsScreenContentProps {
  /** Of a host that shows the products in a sheet; called when one is pressed. */
  hideBottomSheetModal?: () => void;
}

/** Every product of the maker, with a word on those that the region doesn't offer. */
export default function AllProductsScreenContent({ hideBottomSheetModal }: AllProductsScreenContentProps) {
  const region = useStateSelector(getSportsbookRegion) ?? '';
  const products = useStateSelector(getAllMultiProductHeader);
  // There would be nothing to open.
  const shown = products.filter(({ isDisabled, links }) => isDisabled || getPlatformURLInfo(links));
  return (
    <AllProductsContentWrapper>
      <Box
        backgroundColor="content"
        borderTopWidth={1}
        borderTopColor="internal"
        borderBottomWidth={1}
        borderBottomColor="internal"
      >
        <Heading fontSize="smallheading" fontVariation="bold" color="heading" margin="screenEdge">
          {QVLocalisedString('allProducts.explore')}
        </Heading>
        {shown.map((product, index) => (
          <XsellProductModal key={product.title} {...{ product, index, region, hideBottomSheetModal }} />
        ))}
      </Box>
    </AllProductsContentWrapper>
  );
}

function AllProductsContentWrapper({ children }: { children: ReactNode }) {
  return <ScrollView bounces={false}>{children}</ScrollView>;
}

interface XsellProductModalProps extends AllProductsScreenContentProps {
  product: MultiProductHeaderItem;
  /** In the list: lines stand between the rows. */
  index: number;
  region: string;
}

function XsellProductModal({ product, index, region, hideBottomSheetModal }: XsellProductModalProps) {
  const borderTopColor = index > 0 ? 'internal' : undefined;
  if (!product.isDisabled) return <ProductRow {...{ product, borderTopColor, hideBottomSheetModal }} />;
  const unavailableMessage = QVLocalisedString('allProducts.unavailableRegion', { region });
  return <UnavailableProductRow {...{ product, borderTopColor, unavailableMessage }} />;
}
