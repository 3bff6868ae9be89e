import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { getUserId } from '#/config/session/sessionSelectors';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { useStateSelector } from '#/store/useStateSelector';
import { Inbox } from './feed/Inbox';
import { AppName } from './host/appName';
import { AppStateContext } from './host/AppStateContext';

export default function BrazeInboxScreen() {
  const { analytics, router } = useDependencies();
  const userId = useStateSelector(getUserId);

  function handleClickOfCard(link: string, openURLInWebView: boolean) {
    const page = router.internalNavigationForUrl(link);
    if (page) router.router.navigate(page.name, page.params);
    else if (openURLInWebView) router.router.navigate(RouteNames.WEB_VIEW_MODAL, { uri: link });
    else void openExternalUrl(link);
  }
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <AppStateContext value={{ appName: AppName.SB_V2, analytics, handleClickOfCard }}>
          {/* Another customer has cards of their own. */}
          <Inbox key={userId} />
        </AppStateContext>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
