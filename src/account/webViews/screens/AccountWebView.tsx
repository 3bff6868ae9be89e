import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { ConnectedNativeWebView } from '../messages/ConnectedNativeWebView';
import { useGetWebViewModalUrl } from './useGetWebViewModalUrl';
import { useWebviewAuthCheck } from './useWebviewAuthCheck';

/** A page of the account web site. */
export default function AccountWebView() {
  const uri = useGetWebViewModalUrl();
  const { requiresAuthentication } = useWebviewAuthCheck();
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <ConnectedNativeWebView uri={uri} injectAuthTokens={requiresAuthentication} fill />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
