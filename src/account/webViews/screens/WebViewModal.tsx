import { isAndroidDevice } from '#/config/platform/platformChecks';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { ConnectedNativeWebView } from '../messages/ConnectedNativeWebView';
import hasHideNativeHeadersFlag from './hasHideNativeHeadersFlag';
import { useCheckForActiveGeolocationBanner } from '#/navigation/banners/useCheckForActiveGeolocationBanner';
import { useGetWebViewModalUrl } from './useGetWebViewModalUrl';

/** A web page that a link of the app leads to. */
export default function WebViewModal() {
  const uri = useGetWebViewModalUrl();
  const hasBanner = useCheckForActiveGeolocationBanner();
  const knowsCustomer = useStateSelector(isLoggedIn);
  return (
    <QVScreenBase hideGeoComply={hasBanner} safePaddingTop={isAndroidDevice && hasHideNativeHeadersFlag(uri)}>
      <QVScreenBaseBody>
        <ConnectedNativeWebView uri={uri} injectAuthTokens={knowsCustomer} showNavigationButtons fill />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
