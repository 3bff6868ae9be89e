import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isWeb } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { getGlobalRouterState } from '../model/globalRouterState';
import type { RouteParams } from '../router/routerTypes';

/** What the customer does to leave a page for the one before it. */
const waysBack = ['GO_BACK', 'POP'];

interface ReturnToSearchProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener'>;
  /** Of the page around it: a page that is there already may show another game from now on. */
  params: object | undefined;
}

/**
 * On the phone a page in a tab takes away the search that lay over the tabs and has led to it: whoever goes back from
 * the page finds the search again. In a browser its history sees to that.
 */
export function ReturnToSearch({ navigation, params }: ReturnToSearchProps) {
  const { router } = useDependencies();
  const search = useRef<RouteParams>(undefined);
  useEffect(() => {
    const { previousRoute } = getGlobalRouterState() ?? {};
    if (previousRoute?.name === RouteNames.SEARCH) search.current = previousRoute.params;
  }, [params]);
  useEffect(() => {
    if (isWeb) return undefined;
    let isBack = false;
    const stop = navigation.addListener('beforeRemove', ({ data }) => {
      isBack = waysBack.includes(data.action.type);
    });
    return () => {
      stop();
      if (isBack && search.current) router.router.navigate(RouteNames.SEARCH, search.current);
    };
  }, [navigation, router]);
  return null;
}
