import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isMockEnvironment } from '#/config/environment/mockServer';
import { optionalSetting } from '#/config/settings/settings';
import { isSentByTrustedPage } from '#/config/urls/isSentByTrustedPage';
import { getUserId } from '#/config/session/sessionSelectors';
import { parseAddress } from '#/config/urls/parseAddress';
import { usePageTrust } from '#/config/urls/usePageTrust';
import type { PageMessage } from '#/shell/coreModules/CoreWebView';
import { useStateSelector } from '#/store/useStateSelector';
import { selectQvProUrlBlockList } from '../../model/promotionSelectors';
import { SportsbookPage } from '../../SportsbookPage';
import { recordSubscription } from '../subscriptionWindow';
import { CORE_WEB_VIEW_HANDLER, isSubscriptionSuccess } from './checkoutMessages';

const hostOf = (address: string) => parseAddress(address)?.host;

/** The web shop's page, which tells when the customer has paid. Links may lead anywhere: only the shop is heard. */
export default function CheckoutPage({ url }: { url: string }) {
  const { storage, router, runtimeEnv } = useDependencies();
  const userId = useStateSelector(getUserId);
  const urlBlockList = useStateSelector(selectQvProUrlBlockList);
  const isTrusted = usePageTrust();

  function receive({ type, method = '', payload, pageUrl = url }: PageMessage) {
    const shopHosts = [hostOf(url), optionalSetting('MEMBERSHIP_SHOP_HOST')];
    const isHeard = shopHosts.includes(hostOf(pageUrl)) || isSentByTrustedPage({ pageUrl }, url, isTrusted);
    if (isHeard && isSubscriptionSuccess(type, method, payload)) recordSubscription(storage, userId);
  }

  const { protocol } = parseAddress(url) ?? {};
  if (protocol !== 'https:' && !(protocol === 'http:' && isMockEnvironment(runtimeEnv.target))) return null;
  return (
    <SportsbookPage
      address={url}
      config={{
        bridgeMessageHandlerNames: [CORE_WEB_VIEW_HANDLER],
        urlBlockList,
        onUrlBlocked: () => router.goBackWithinSite(),
      }}
      onMessage={receive}
    />
  );
}
