import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { MultiProductHeaderItem } from '#/config/staticConfig/siteDataTypes';
import type { TouchableProps } from '#/design-system/sportsbook/press/Touchable';
import { HyperLink } from '../links/HyperLink';
import { Link } from '../links/Link';
import { getPlatformURLInfo, onProductSelection } from './platformLinks';

interface XSellLinkProps extends Omit<TouchableProps, 'onInteraction'> {
  product: MultiProductHeaderItem;
  /** Where the link stands, for analytics. */
  module: string;
  /** Of a host that shows the products in a sheet. */
  hideBottomSheetModal?: () => void;
}

/** Opens another product, inside the app where the app has a page for it. */
export function XSellLink({ product, module, hideBottomSheetModal, ...props }: XSellLinkProps) {
  const { analytics, router } = useDependencies();
  const { links, title } = product;
  const info = getPlatformURLInfo(links);
  if (!info) return null;

  const link = {
    ...props,
    effect: 'opacity' as const,
    title,
    onInteraction: hideBottomSheetModal,
    analyticsHandler: () => onProductSelection(analytics, title, info, module),
  };
  const page = router.internalNavigationForUrl(info.url);
  if (page) return <Link {...link} route={page.name} parameters={page.params} />;
  return <HyperLink {...link} href={info.url} />;
}
