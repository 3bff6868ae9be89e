import { type ReactElement, type ReactNode, useState } from 'react';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { useStatsEventIdsAPI } from '#/markets/statistics/useStatsEventIds';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { getPersonalizationKeys, getPersonalizationLoadingState } from '../model/personalizationSlice';
import { DduiController } from './components/DduiController';
import { renderMap } from './components/renderMap';
import { type PageContentDocument, useGetDataDrivenContent } from './useGetDataDrivenContent';
import { DduiScreenProvider } from './screenState/DduiScreenContext';
import type { OnScreenAction } from './screenState/createScreenStateHolder';
import type { DataDrivenUiItem } from './screenState/screenStateTypes';
import type { PageContentRoutes } from './screenState/pageVocabulary';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import { PageUnavailable } from '#/navigation/emptyStates/PageUnavailable';
import { useRecovery } from '#/navigation/emptyStates/useRecovery';

interface DataDrivenPageProps {
  endpoint: PageContentRoutes;
  routeName: RouteName;
  queryParams?: Readonly<Record<string, string>>;
  /** The page is laid out for the customer. */
  isPersonalized?: boolean;
  /** It isn't known yet who the customer is: the page stays as it looks before it is there. */
  isWaiting?: boolean;
  /** Pages that may cover this one without stopping its refresh. */
  whitelist?: readonly RouteName[];
  Loading: ReactNode;
  /** It may be one that nobody knows, where its address comes from outside. */
  mayBeUnknown?: boolean;
  /** Above the page's own rows; scrolls with them. */
  head?: ReactElement;
  /** Above the list, once the page is there. */
  renderTop?(document: PageContentDocument): ReactNode;
  /** Told of each change of the page. */
  onAction?: OnScreenAction;
  transformItem?: (item: DataDrivenUiItem) => DataDrivenUiItem;
}

/** The `H2_0` page is the home page on a tab of its own. */
const stateRouteOf = (routeName: RouteName) => (routeName === RouteNames.H2_0 ? RouteNames.HOME : routeName);

const EMPTY_PAGE_LASTS = 60_000;

/** The footer alone is no page, nor is what the app doesn't know. */
const isOfPage = ({ component }: DataDrivenUiItem) => component !== 'AppFooter' && Object.hasOwn(renderMap, component);
const nothing: readonly DataDrivenUiItem[] = [];

/** A page that the gateway lays out, from its skeleton to its end. */
export function DataDrivenPage({
  endpoint,
  routeName,
  queryParams,
  isPersonalized = false,
  isWaiting = false,
  whitelist,
  Loading,
  mayBeUnknown = false,
  head,
  renderTop,
  onAction,
  transformItem,
}: DataDrivenPageProps) {
  useStatsEventIdsAPI();
  const dataDrivenUiKey = useScreenRouteKey();
  const keys = useStateSelector(getPersonalizationKeys);
  const keysState = useStateSelector(getPersonalizationLoadingState);
  const { data, error, isErrored, retry } = useGetDataDrivenContent({
    endpoint,
    enabled: !isWaiting,
    dataDrivenUiKey,
    shouldClearState: true,
    queryParams,
    personalizationKeys: isPersonalized ? keys : undefined,
    personalizationLoadingState: isPersonalized ? keysState : undefined,
  });
  // A new document is a new page, whose tabs load again.
  const [shown, setShown] = useState({ data, version: 0 });
  if (data !== shown.data) setShown({ data, version: shown.version + 1 });

  const isEmpty = data?.content?.some(isOfPage) === false;
  // It has no tabs that would keep it fresh.
  useRecovery(isEmpty, retry, EMPTY_PAGE_LASTS);

  if (isWaiting) return Loading;
  if (isErrored || (data && !data.content)) {
    if (!mayBeUnknown) return <FailedPage onRetry={retry} />;
    return <PageUnavailable error={error} onRetry={retry} leadsHome />;
  }
  if (!data?.content) return Loading;
  const items = isEmpty ? nothing : data.content;
  return (
    <>
      {renderTop?.(data)}
      <DduiScreenProvider key={shown.version} routeName={stateRouteOf(routeName)} items={items} onAction={onAction}>
        <DduiController
          items={items}
          head={head}
          positionedItems={data.positionedContent}
          routeName={routeName}
          dataDrivenUiKey={dataDrivenUiKey}
          whitelist={whitelist}
          transformItem={transformItem}
        />
      </DduiScreenProvider>
    </>
  );
}
