import type { ReactElement, ReactNode, RefObject } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { DataDrivenPage } from './DataDrivenPage';
import { PageContentRoutes } from './screenState/pageVocabulary';
import { FirstTabHandle, type ShowFirstTab } from './tabBars/FirstTabHandle';

export interface PassTheLegPageProps {
  /** Above the page's own rows; scrolls with them. */
  head: ReactElement;
  Loading: ReactNode;
  /** Gets the way to the tab with the legs. */
  showLegs: RefObject<ShowFirstTab | null>;
}

const whitelist = [RouteNames.DDUI_MODAL, RouteNames.PASS_THE_LEG_SHARE];

/** Its prices add legs to a group build. */
export const PassTheLegPage = ({ head, showLegs, ...props }: PassTheLegPageProps) => (
  <DataDrivenPage
    {...props}
    head={
      <>
        <FirstTabHandle handle={showLegs} />
        {head}
      </>
    }
    endpoint={PageContentRoutes.PASS_THE_LEG}
    routeName={RouteNames.PASS_THE_LEG}
    whitelist={whitelist}
  />
);
