import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { H20ScreenContent } from './H20ScreenContent';
import { HomeHeader } from './HomeHeader';

/** The same page on a tab of its own. */
const H20 = () => (
  <QVScreenBase>
    <QVScreenBaseHeader>{isNative && <HomeHeader />}</QVScreenBaseHeader>
    <QVScreenBaseBody>
      <H20ScreenContent routeName={RouteNames.H2_0} />
    </QVScreenBaseBody>
  </QVScreenBase>
);
export default H20;
