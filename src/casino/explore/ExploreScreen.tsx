import { useNavigation } from '@react-navigation/native';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { standsOverTabs } from '#/navigation/routes/screenConfig';
import { QuickActionContainer } from '#/navigation/tabs/QuickActionContainer';
import { QuickActionWrapper } from '#/navigation/tabs/QuickActionWrapper';
import { ExplorePage } from './ExplorePage';

/** The explore site, in its own tab or over the tabs. There the betslip has to come along. */
export default function ExploreScreen() {
  const isOverTabs = standsOverTabs(useNavigation());
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        {isOverTabs ? (
          <QuickActionWrapper variant="screen" mainContent={<ExplorePage />} bottomContent={<QuickActionContainer />} />
        ) : (
          <ExplorePage />
        )}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
