import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { CoreWebView } from '#/shell/coreModules/CoreWebView';
import { sportsbookPageConfig } from '#/shell/coreModules/sportsbookPageConfig';
import type { XSellWebViewProps } from '#/shell/webPages/XSellWebView';
import { useStateSelector } from '#/store/useStateSelector';

/** Shows the assistant's page, which reads the theme from its address. */
export function ZibCoreWebView({ theme: _theme, ...page }: XSellWebViewProps) {
  const region = useStateSelector(getSportsbookRegion);
  return <CoreWebView {...page} style={{ flex: 1 }} config={sportsbookPageConfig(region)} />;
}
