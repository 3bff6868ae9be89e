import { useIsFocused } from '@react-navigation/native';
import { getDeviceId } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { placeFor } from '#/config/dependencies/placeFor';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { getLoginStatus, getSessionAuthToken } from '#/config/session/sessionSelectors';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { addParametersToUrl } from '#/services/http/addresses';
import { useStateSelector } from '#/store/useStateSelector';
import { SportsbookPage } from '../SportsbookPage';

const WebPage = placeFor('WebPage');

/** The customer's own link for friends. It is made anew each time that the customer comes back. */
function ReferralPage() {
  const { runtimeEnv } = useDependencies();
  const isCoreWebViewOn = useFeatureFlag(Flag.MARNEX_ENABLE_CORE_WEBVIEW_REFER_A_FRIEND);
  const hasSession = Boolean(useStateSelector(getSessionAuthToken));
  const address = addParametersToUrl(runtimeEnv.getHost(HostType.RAF), { deviceId: getDeviceId() || undefined });
  if (!useIsFocused()) return null;
  if (!isCoreWebViewOn) return <WebPage fill uri={address} injectAuthTokens showNavigationButtons={false} />;
  return hasSession && <SportsbookPage address={address} />;
}

function ReferAFriendContent() {
  const loginStatus = useStateSelector(getLoginStatus);
  if (loginStatus === 'LOGGING_IN') return <FullScreenProgressView />;
  if (loginStatus === 'LOGGED_IN') return <ReferralPage />;
  return (
    <ScreenEmptyState
      titleCopy="referAFriend.emptyState.title"
      subtitleCopy="referAFriend.emptyState.subtitle"
      buttonCopy="referAFriend.emptyState.button"
      buttonRouteName={RouteNames.LOGIN}
    />
  );
}

export default function ReferAFriendScreen() {
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <ReferAFriendContent />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
