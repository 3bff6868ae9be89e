/*
 * Shows a custom page under one shared frame and banner, with its body laid out in one of two
 * ways. The id comes from the route's parameters. With it and the experiment's value,
 * `isCustomCMSPageV2` decides whether `DataDrivenPage` fetches a layout from the gateway or
 * `CustomCMSPageContent` draws the page. A route without an id gets the not-found state inside the
 * same frame.
 */
import type { ValueOf } from '#/config/flags/flagTypes';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { JoinNowBanner } from '#/navigation/entry/JoinNowBanner';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { SetNavTitle } from '#/navigation/headers/SetNavTitle';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { PageLoadingSkeleton } from '../dataDriven/components/pageSkeletons';
import { DataDrivenPage } from '../dataDriven/DataDrivenPage';
import { PageContentRoutes } from '../dataDriven/screenState/pageVocabulary';
import { CustomCMSPageContent } from './CustomCMSPageContent';

/** Pages that the experiment names are laid out by the gateway. */
const isCustomCMSPageV2 = (
  customPageId: string | undefined,
  experiment: ValueOf<typeof Multivariant.DELVARIS_CUSTOM_CMS_PAGE_V2>,
): boolean =>
  isNative && Boolean(customPageId) && Boolean(experiment && experiment.supportedCustomPageIds?.[customPageId ?? '']);

/**
 * The id comes from the route and may name no page, so `mayBeUnknown` makes a missing page end in
 * `PageUnavailable` instead of `FailedPage`. `renderTop` runs only once the document is there, so
 * the title isn't set while the skeleton shows.
 */
const CustomCMSPageScreenV2Content = ({ customPageId }: { customPageId: string }) => (
  <DataDrivenPage
    endpoint={PageContentRoutes.CUSTOM_CMS_PAGE}
    routeName={RouteNames.CUSTOM_CMS_PAGE}
    queryParams={{ customPageId }}
    whitelist={[RouteNames.DDUI_MODAL]}
    Loading={<PageLoadingSkeleton />}
    mayBeUnknown
    renderTop={({ displayTitle = '' }) => <SetNavTitle title={displayTitle} />}
  />
);

/** A page that editors have put together, such as the hub of a league. */
export default function CustomCMSPageScreen() {
  const { customPageId } = useScreenRouteParams<{ customPageId?: string }>();
  // The flag's hook sits in the argument list, so it runs on every render. Moved behind the id or
  // platform check, it would be called conditionally and break React's order of hooks.
  const isV2 = isCustomCMSPageV2(customPageId, useFeatureFlag(Multivariant.DELVARIS_CUSTOM_CMS_PAGE_V2));
  // These are two component types: if the experiment's value changes while the page is open, React
  // unmounts one body and mounts the other, and local state is lost.
  const Content = isV2 ? CustomCMSPageScreenV2Content : CustomCMSPageContent;
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <JoinNowBanner />
        <Column fill>
          {customPageId ? <Content key={customPageId} customPageId={customPageId} /> : <PageNotFound />}
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
