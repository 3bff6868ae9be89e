import { useRoute } from '@react-navigation/native';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { appendPageQuery } from '#/navigation/routes/linkParams';
import { findPage } from '#/navigation/routes/pageTable';
import { usePageTrust } from '#/config/urls/usePageTrust';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';

interface WebPageParams {
  uri?: string;
  isAccountRoute?: boolean;
  /** The account site's path, where it differs from the route's own. */
  externalPath?: string;
  shouldNotRedirect?: boolean;
}

/** The address of the page that the screen's route stands for. The core web view finds the account site by itself. */
export function useGetWebViewModalUrl(): string {
  const isCoreWebViewOn = useFeatureFlag(Flag.FERNOS_ENABLE_COREWEBVIEW);
  const isTrusted = usePageTrust();
  const { name } = useRoute();
  const params = useScreenRouteParams<WebPageParams>();
  const { uri = '', isAccountRoute = false, externalPath, shouldNotRedirect = false } = params;
  const ownPath = findPage(name)?.path ?? '';
  const isOnAccountSite = isCoreWebViewOn && isAccountRoute && !shouldNotRedirect;
  // The flows that the shell presents have a page of the account site, too, though no address is made for them.
  const page = isOnAccountSite ? externalPath || ownPath : uri || ownPath;
  // The parameters are for the maker's own pages: any other opens outside the app.
  return isTrusted(page) ? appendPageQuery(page, { ...params }) : page;
}
