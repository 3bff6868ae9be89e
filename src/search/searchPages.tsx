import { RouteNames } from '#/config/routes/routeNames';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import { sitePathForm } from '#/navigation/routes/linkParams';
import { overTabs, type Pages } from '#/navigation/routes/pageRecord';
import { closeButton, screenConfig } from '#/navigation/routes/screenConfig';
import { ZibAIHeader } from './assistant/ZibAIHeader';

const searchScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: 'Search',
  headerRight: closeButton(navigation),
}));

const zibAiRouteConfig = screenConfig(({ navigation }) => ({
  title: 'ZibAI',
  header: () => <ZibAIHeader navigation={navigation} />,
}));

export const searchPages = {
  [RouteNames.SEARCH]: overTabs({
    path: '/search',
    options: searchScreenRouteConfig,
    screen: lazyScreen(() => import('./screen/SearchScreen')),
  }),
  [RouteNames.ZIB_AI]: overTabs({
    path: '/zib-ai',
    linkParams: { pathExtension: sitePathForm },
    options: zibAiRouteConfig,
    screen: lazyScreen(() => import('./assistant/ZibAiScreen')),
  }),
} satisfies Pages;
