import { selectIsSportsbookLocationVerified } from '#/account/model/geolocationSelectors';
import { XSellPage } from '#/casino/connectedPage/XSellPage';
import { generateExploreUrl } from '#/casino/explore/generateExploreUrl';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Product } from '#/config/environment/product';
import { isWeb } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { getSportsbookRegion, isLoggedOut } from '#/config/session/sessionSelectors';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { LocationNeeded } from '#/navigation/emptyStates/LocationNeeded';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { SelectionSourceKinds } from '#/navigation/quickLinks/selectionMaker';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { QuickActionContainer } from '#/navigation/tabs/QuickActionContainer';
import { QuickActionWrapper } from '#/navigation/tabs/QuickActionWrapper';
import { CoreWebView } from '#/shell/coreModules/CoreWebView';
import { sportsbookPageConfig } from '#/shell/coreModules/sportsbookPageConfig';
import type { XSellWebViewProps } from '#/shell/webPages/XSellWebView';
import { useStateSelector } from '#/store/useStateSelector';
import { ZIB_WEB_BASE_PATH } from '../model/assistantConstants';

/** Shows the assistant's page, which reads the theme from its address. */
function ZibCoreWebView({ theme: _theme, ...page }: XSellWebViewProps) {
  const region = useStateSelector(getSportsbookRegion);
  return <CoreWebView {...page} style={{ flex: 1 }} config={sportsbookPageConfig(region)} />;
}

/** The assistant answers only where it may, which the customer's location tells. */
function ZibAiScreenContent() {
  const { runtimeEnv } = useDependencies();
  const { pathExtension } = useScreenRouteParams<{ pathExtension?: string }>();
  const theme = useStyleTheme().type;
  const hasNobody = useStateSelector(isLoggedOut);
  const isLocated = useStateSelector(selectIsSportsbookLocationVerified);
  if (hasNobody && !isWeb) {
    return (
      <ScreenEmptyState
        titleCopy="zibAssistant.modal.emptyStateTitle"
        subtitleCopy="zibAssistant.modal.emptyStateSubTitle"
        buttonCopy="account.login"
        buttonRouteName={RouteNames.LOGIN}
      />
    );
  }
  if (!isLocated && !isWeb) {
    return (
      <LocationNeeded
        titleCopy="zibAssistant.modal.emptyStateTitle"
        subtitleCopy="zibAssistant.modal.emptyStateSubTitle"
      />
    );
  }
  return (
    <XSellPage
      address={generateExploreUrl(runtimeEnv.getHost(HostType.ZIB_WEB) + ZIB_WEB_BASE_PATH, theme, pathExtension)}
      product={Product.SB}
      sourceKind={SelectionSourceKinds.ZIB}
      View={ZibCoreWebView}
    />
  );
}

/** The betting assistant. What it adds to the betslip is at hand below it. */
export default function ZibAiScreen() {
  return (
    <QVScreenBase backgroundColor="standard">
      <QVScreenBaseBody>
        <QuickActionWrapper
          variant="screen"
          includeKeyboardPadding
          mainContent={<ZibAiScreenContent />}
          bottomContent={<QuickActionContainer />}
        />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
