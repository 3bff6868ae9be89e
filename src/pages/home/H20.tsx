import { RouteNames } from '#/config/routes/routeNames';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { H20ScreenContent } from './H20ScreenContent';

/** The same page on a tab of its own, which has a header already. */
const H20 = () => (
  <QVScreenBase safePaddingTop={false} spansWindow>
    <QVScreenBaseBody>
      <H20ScreenContent routeName={RouteNames.H2_0} />
    </QVScreenBaseBody>
  </QVScreenBase>
);
export default H20;
