import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { ConnectedNativeWebView } from '../messages/ConnectedNativeWebView';
import { useCheckForActiveGeolocationBanner } from '#/navigation/banners/useCheckForActiveGeolocationBanner';
import { useGetWebViewModalUrl } from './useGetWebViewModalUrl';
import { useWebviewAuthCheck } from './useWebviewAuthCheck';

/** A page of the account web site. */
export default function AccountWebView() {
  const uri = useGetWebViewModalUrl();
  const { requiresAuthentication } = useWebviewAuthCheck();
  const hasBanner = useCheckForActiveGeolocationBanner();
  return (
    <QVScreenBase hideGeoComply={hasBanner}>
      <QVScreenBaseBody>
        <ConnectedNativeWebView uri={uri} injectAuthTokens={requiresAuthentication} fill />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
