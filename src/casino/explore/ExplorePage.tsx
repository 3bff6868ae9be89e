import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Product } from '#/config/environment/product';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { SelectionSourceKinds } from '#/navigation/quickLinks/selectionMaker';
import { XSellPage } from '../connectedPage/XSellPage';
import { generateExploreUrl } from './generateExploreUrl';

/** A page of the explore site: players and games to discover, and to bet on. */
export function ExplorePage({ pathExtension }: { pathExtension?: string }) {
  const { runtimeEnv } = useDependencies();
  const theme = useStyleTheme().type;
  const address = generateExploreUrl(runtimeEnv.getHost(HostType.QVX), theme, pathExtension);
  return <XSellPage address={address} product={Product.SB} sourceKind={SelectionSourceKinds.EXPLORE} />;
}
