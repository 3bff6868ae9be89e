/*
 * Shows a page of another product in a native view and covers it with a progress view until it
 * reports that it has loaded. Messages from the page first pass the check of their sender in
 * isHeard, then go to the event handler. Each FirstLoadComplete raises the count of loads, which
 * ends the wait and makes usePageUpdates inform the page. A reported failure or too long a wait
 * leads to PageFailed, where a retry mounts a new LoadingPage. On the web the browser goes to the
 * address instead.
 */
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { isWeb } from '#/config/platform/platformChecks';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { isSentByTrustedPage } from '#/config/urls/isSentByTrustedPage';
import { parseAddress } from '#/config/urls/parseAddress';
import { usePageTrust } from '#/config/urls/usePageTrust';
import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { MessageToPage, PageListener, PageMessage } from '#/shell/webPages/PageFrame';
import { XSellWebView, type XSellWebViewProps } from '#/shell/webPages/XSellWebView';
import { type PageOwner, useXSellNativeEventHandler } from './useXSellNativeEventHandler';
import { usePageUpdates } from './usePageUpdates';

interface XSellPageProps extends PageOwner {
  address: string;
  /** Of the shell's views, the one that shows the page. */
  View?: ComponentType<XSellWebViewProps>;
}

/** The view may not tell when it can't load its page. */
const PATIENCE_IN_MS = 15_000;

/**
 * Leaves out path and query, so that two pages of one site compare as equal.
 */
function originOf(address: string) {
  const { protocol, host } = parseAddress(address) ?? {};
  return host && `${protocol}//${host}`;
}

function LoadingPage({ address, View = XSellWebView, onFailed, ...owner }: XSellPageProps & { onFailed(): void }) {
  const page = useRef<PageListener>(null);
  const theme = useStyleTheme().type === 'DARK' ? 'dark' : 'light';
  const isTrusted = usePageTrust();
  // A count and not a flag, because the step from 1 to 2 is what tells usePageUpdates that another
  // page has taken the view.
  const [loads, setLoads] = useState(0);
  const isLoading = loads === 0;

  const tellPage = (message: MessageToPage) => page.current?.tell(message);
  const answer = useXSellNativeEventHandler(owner, tellPage, () => setLoads((count) => count + 1));
  usePageUpdates(owner.product, loads, tellPage);

  // The first load or unmounting clears the timer, so a page that is there can't be failed by it.
  // A new onFailed would start the wait afresh, so callers must pass the same function each time.
  useEffect(() => {
    if (!isLoading) return undefined;
    const timer = setTimeout(onFailed, PATIENCE_IN_MS);
    return () => clearTimeout(timer);
  }, [isLoading, onFailed]);

  /** The customer may have followed a link to anywhere. */
  const isHeard = (message: PageMessage) =>
    isSentByTrustedPage(message, address, (place) => originOf(place) === originOf(address) || isTrusted(place));

  return (
    <Column fill>
      <View
        ref={page}
        source={address}
        theme={theme}
        onMessage={(message) => isHeard(message) && answer(message.type, message.payload)}
        onLoadFailed={onFailed}
      />
      {isLoading && (
        <Column absolute top={0} bottom={0} left={0} right={0}>
          <FullScreenProgressView />
        </Column>
      )}
    </Column>
  );
}

/** In a browser the other product's site takes the place of the app's page. */
function LeaveForSite({ address }: { address: string }) {
  // With replace this page leaves no entry in the browser's history, so going back doesn't land
  // here and leave again.
  useEffect(() => globalThis.location.replace(address), [address]);
  return <FullScreenProgressView />;
}

/** A page of another product of the maker's, which works with the customer's betslip. */
export function XSellPage(props: XSellPageProps) {
  const [hasFailed, setHasFailed] = useState(false);
  // State keeps one function for the component's whole life, as the timer in LoadingPage requires.
  // The double arrow is needed because React calls an initialiser and stores what it returns.
  const [fail] = useState(() => () => setHasFailed(true));
  if (isWeb) return <LeaveForSite address={props.address} />;
  if (hasFailed) return <PageFailed onRetry={() => setHasFailed(false)} />;
  // A changed address changes the key, so the new page starts with no loads and a full wait.
  return <LoadingPage key={props.address} {...props} onFailed={fail} />;
}
