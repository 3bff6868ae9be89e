import type { ReactElement, ReactNode } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { DataDrivenPage } from './DataDrivenPage';
import { PageContentRoutes } from './screenState/pageVocabulary';

export interface PassTheLegPageProps {
  /** Above the page's own rows; scrolls with them. */
  head: ReactElement;
  Loading: ReactNode;
}

const whitelist = [RouteNames.DDUI_MODAL, RouteNames.PASS_THE_LEG_SHARE];

/** Its prices add legs to a group build. */
export const PassTheLegPage = (props: PassTheLegPageProps) => (
  <DataDrivenPage
    {...props}
    endpoint={PageContentRoutes.PASS_THE_LEG}
    routeName={RouteNames.PASS_THE_LEG}
    whitelist={whitelist}
  />
);
