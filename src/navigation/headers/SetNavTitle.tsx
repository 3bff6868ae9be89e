import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { startTransition, useContext, useEffect } from 'react';
import type { ScreenOptions } from '../stacks/appRouting';

interface NavTitle {
  title: string;
  /** For the header alone, where the title is longer than it has room for. */
  headerTitle?: string;
}

/** By the params that a page was opened with: the next page in the same screen has others, and a title of its own. */
const titles = new WeakMap<object, NavTitle>();

/** Names the page in the header of its screen, for titles that come with the content. */
export function SetNavTitle({ title, headerTitle }: NavTitle) {
  const navigation = useContext(NavigationContext);
  const params = useContext(NavigationRouteContext)?.params;
  useEffect(() => {
    const known = params && titles.get(params);
    if (!params || (known?.title === title && known.headerTitle === headerTitle)) return;
    titles.set(params, headerTitle === undefined ? { title } : { title, headerTitle });
    // The navigator asks for the screen's options anew, and draws all its screens: that may wait.
    startTransition(() => navigation?.setOptions({}));
  }, [navigation, params, title, headerTitle]);
  return null;
}

/** For navigators: a screen's options with the title that its content has named. */
export const withContentTitle =
  (options: ScreenOptions): ScreenOptions =>
  (screen) => ({
    ...(typeof options === 'function' ? options(screen) : options),
    ...(screen.route.params && titles.get(screen.route.params)),
  });
