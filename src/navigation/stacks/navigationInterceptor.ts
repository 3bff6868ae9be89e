import { HostType } from '#/config/environment/hostTypes';
import type { RuntimeEnv } from '#/config/environment/runtimeEnvTypes';
import { appendPageQuery } from '../routes/linkParams';
import type { RouteParams } from '../router/routerTypes';

interface Destination {
  name: string;
  path: string;
  params?: RouteParams;
}

/** Account pages open in a web view: the destination gets the page's address and title, unless it brings its own. */
export function createNavigationInterceptor(runtimeEnv: Pick<RuntimeEnv, 'getHost'>) {
  return (_currentPath: string | undefined, { name, path, params }: Destination): RouteParams | undefined => {
    if (params?.isAccountRoute !== true || params.shouldNotRedirect === true) return undefined;
    const { externalPath, ...query } = params;
    const address = runtimeEnv.getHost(HostType.ACCOUNT_WEB, undefined, name) + (externalPath || path);
    return { ...params, title: params.title ?? '', uri: appendPageQuery(address, query) };
  };
}
