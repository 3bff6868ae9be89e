/*
 * Joins the loading state and retry of one hook with the games read from the store, and passes
 * them to KelvoraPage along with the component that draws a single game.
 */
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useStateSelector } from '#/store/useStateSelector';
import { KelvoraPage } from '../experience/KelvoraPage';
import { readActiveExperiences } from '../experience/switcher/switcherGames';
import { getActiveExperiences } from '../model/selectors/eventSelectors';
import { useGetActiveExperiences } from './experience/useGetActiveExperiences';
import { KelvoraExperience } from './KelvoraExperience';

/** The page whose cards the app puts together itself. */
export function GraphScreenBody() {
  const { loading, onRetry } = useGetActiveExperiences();
  const games = readActiveExperiences(useStateSelector(getActiveExperiences));
  // Only a value of exactly true turns the switcher on; a flag that is undefined counts as off.
  const hasSwitcher = useFeatureFlag(Flag.ZEP_ENABLE_OBP_EVENT_SWITCHER) === true;
  return <KelvoraPage {...{ games, onRetry, hasSwitcher }} isLoading={loading} Experience={KelvoraExperience} />;
}
