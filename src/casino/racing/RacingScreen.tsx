import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Product } from '#/config/environment/product';
import { RouteNames } from '#/config/routes/routeNames';
import { StorageKey } from '#/config/storage/storageKeys';
import { createGetLoadingStatus } from '#/config/staticConfig/siteDataSelectors';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { AppStoreLinkButton } from '#/casino/racing/AppStoreLinkButton';
import { errorCopy } from '#/navigation/emptyStates/errorCopy';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { SelectionSourceKinds } from '#/navigation/quickLinks/selectionMaker';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { useProductWhileOpen } from '../product/useProductWhileOpen';
import { XSellPage } from '../connectedPage/XSellPage';
import { isRacingFeatureActive } from './isRacingFeatureActive';
import { useRacingSettings } from './useRacingSettings';

const isConfigLoading = createGetLoadingStatus();

/** The racing product's own pages. While they are open, the customer is in that product. */
function RacingContentContainer({ webLink }: { webLink: string }) {
  const { storage } = useDependencies();
  useProductWhileOpen(Product.RACING);
  // My Bets tells who was here lately where the bets on races are.
  useEffect(() => storage.setItem(StorageKey.RACING_VISIT_DATE_AND_TIME, new Date().toISOString()), [storage]);
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <XSellPage address={webLink} product={Product.RACING} sourceKind={SelectionSourceKinds.GENERIC} />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}

export default function RacingScreen() {
  const { pathExtension } = useScreenRouteParams<{ pathExtension?: string }>();
  const settings = useRacingSettings(pathExtension);
  if (useStateSelector(isConfigLoading)) return <FullScreenProgressView />;
  if (!isRacingFeatureActive()) {
    return (
      <ScreenEmptyState
        {...errorCopy.racingXSellUpdateRequired}
        statusCode="404"
        CustomButtonComponent={AppStoreLinkButton}
      />
    );
  }
  if (settings) return <RacingContentContainer webLink={settings.webLink} />;
  return (
    <ScreenEmptyState
      titleCopy="racing.emptyState.title"
      subtitleCopy="racing.emptyState.subtitle"
      buttonCopy="racing.emptyState.button"
      buttonRouteName={RouteNames.HOME}
    />
  );
}
