import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { QuickActionContainer } from '#/navigation/tabs/QuickActionContainer';
import { QuickActionWrapper } from '#/navigation/tabs/QuickActionWrapper';
import { ExplorePage } from './ExplorePage';

/** One page of the explore site, a player's for example. */
export default function ExploreScreenModal() {
  const { pathExtension } = useScreenRouteParams<{ pathExtension?: string }>();
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <QuickActionWrapper
          variant="screen"
          mainContent={<ExplorePage pathExtension={pathExtension} />}
          bottomContent={<QuickActionContainer />}
        />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
