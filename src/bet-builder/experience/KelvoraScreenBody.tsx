import { KelvoraExperience } from './KelvoraExperience';
import { KelvoraPage } from './KelvoraPage';
import { useOfferedGames } from './switcher/useOfferedGames';

/** The page whose games and cards the content service lays out. */
export const KelvoraScreenBody = () => <KelvoraPage {...useOfferedGames()} Experience={KelvoraExperience} />;
