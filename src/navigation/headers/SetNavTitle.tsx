import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { dequal } from 'dequal';
import { startTransition, useContext, useEffect } from 'react';
import type { RouteParams } from '../router/routerTypes';
import type { ScreenOptions } from '../stacks/appRouting';

interface NavTitle {
  title: string;
  /** For the header alone, where the title is longer than it has room for. */
  headerTitle?: string;
}

/** By the navigation of its screen, which may show another page next: that one has a title of its own. */
const namedPages = new WeakMap<object, { page: RouteParams; names: NavTitle }>();

/** The same whichever of its tabs is open. */
function pageOf(params: object = {}): RouteParams {
  const { tab: _tab, tabOfPage: _tabOfPage, ...page } = params as RouteParams;
  return page;
}

/** Names the page in the header of its screen, for titles that come with the content. */
export function SetNavTitle({ title, headerTitle }: NavTitle) {
  const navigation = useContext(NavigationContext);
  const params = useContext(NavigationRouteContext)?.params;
  useEffect(() => {
    if (!navigation) return;
    const named = { page: pageOf(params), names: headerTitle === undefined ? { title } : { title, headerTitle } };
    if (dequal(namedPages.get(navigation), named)) return;
    namedPages.set(navigation, named);
    // The navigator asks for the screen's options anew, and draws all its screens: that may wait.
    startTransition(() => navigation.setOptions({}));
  }, [navigation, params, title, headerTitle]);
  return null;
}

/** For navigators: a screen's options with the title that its content has named. */
export const withContentTitle =
  (options: ScreenOptions): ScreenOptions =>
  (screen) => {
    const named = namedPages.get(screen.navigation as object);
    return {
      ...(typeof options === 'function' ? options(screen) : options),
      ...(named && dequal(named.page, pageOf(screen.route.params)) && named.names),
    };
  };
