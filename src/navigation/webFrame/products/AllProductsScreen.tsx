import { lazy, Suspense } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isWeb } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { errorCopy } from '../../emptyStates/errorCopy';
import { ScreenEmptyState } from '../../emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody } from '../../frame/QVScreenBase';
import { ScreenLoading } from '../../frame/ScreenLoading';

const AllProductsScreenContent = lazy(() => import('./AllProductsScreenContent'));

/** The maker's products; in the app only. */
export default function AllProductsScreen() {
  const isOffered = useFeatureFlag(Flag.ZEP_ENABLE_X_SELL_HEADER) && !isWeb;
  const { titleCopy, subtitleCopy, buttonCopy } = errorCopy.pageNotFound;
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <Suspense fallback={<ScreenLoading />}>
          {isOffered ? (
            <AllProductsScreenContent />
          ) : (
            <ScreenEmptyState
              statusCode="404"
              titleCopy={titleCopy}
              subtitleCopy={subtitleCopy}
              buttonCopy={buttonCopy}
              buttonRouteName={RouteNames.HOME}
            />
          )}
        </Suspense>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
