import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isWeb } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { errorCopy } from '../emptyStates/errorCopy';
import { ScreenEmptyState } from '../emptyStates/ScreenEmptyState';
import { QVScreenBase, QVScreenBaseBody } from '../frame/QVScreenBase';
import { lazyScreen } from '../frame/lazyScreen';

const AllProductsScreenContent = lazyScreen(() => import('./AllProductsScreenContent'));

/** The maker's products; in the app only. */
export default function AllProductsScreen() {
  const isOffered = useFeatureFlag(Flag.ZEP_ENABLE_X_SELL_HEADER) && !isWeb;
  const { titleCopy, subtitleCopy, buttonCopy } = errorCopy.pageNotFound;
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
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
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
