import { isLoggedIn } from '#/config/session/sessionSelectors';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useStateSelector } from '#/store/useStateSelector';
import { ConnectedNativeWebView } from '../messages/ConnectedNativeWebView';
import { useGetWebViewModalUrl } from './useGetWebViewModalUrl';

/** A web page that a link of the app leads to. */
export default function WebViewModal() {
  const uri = useGetWebViewModalUrl();
  const knowsCustomer = useStateSelector(isLoggedIn);
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <ConnectedNativeWebView uri={uri} injectAuthTokens={knowsCustomer} showNavigationButtons fill />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
