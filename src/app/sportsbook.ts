import { handInParts } from '#/config/dependencies/appPart';
import { RouteNames } from '#/config/routes/routeNames';
import { contentPages } from '#/pages/contentPages';
import { appParts } from './appParts';

// What the start draws by itself needs none of them.
handInParts(appParts);
// Most starts lead there. What fails now is loaded when the page opens.
contentPages[RouteNames.HOME].screen.preload().catch(() => undefined);

export { createSportsbookDependencies } from './container/createSportsbookDependencies';
export { RegionSelector } from './start/RegionSelector';
export { SportsbookLoadingWrapper } from './start/skeleton/SportsbookLoadingWrapper';
