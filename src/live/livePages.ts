import { EventNames } from '#/analytics/catalogue/eventNames';
import { RouteNames } from '#/config/routes/routeNames';
import { overTabs, type Pages } from '#/navigation/routes/pageRecord';

export const livePages = {
  [RouteNames.PLAYER_PROPS]: overTabs({
    path: '/player-props',
    pageViewedEvent: EventNames.PLAYER_PROPS_PAGE_VIEWED,
  }),
  [RouteNames.BOX_SCORE]: overTabs({ path: '/box-score' }),
  [RouteNames.PLAY_BY_PLAY]: overTabs({ path: '/play-by-play' }),
} satisfies Pages;
