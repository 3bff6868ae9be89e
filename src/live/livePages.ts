import { EventNames } from '#/analytics/catalogue/eventNames';
import { RouteNames } from '#/config/routes/routeNames';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import { overTabs, type Pages } from '#/navigation/routes/pageRecord';
import { withoutHeader } from '#/navigation/routes/screenConfig';

export const livePages = {
  [RouteNames.PLAYER_PROPS]: overTabs({
    path: '/player-props',
    addressParams: ['eventId', 'playerId', 'selectionId', 'competitionName', 'marketType'],
    pageViewedEvent: EventNames.PLAYER_PROPS_PAGE_VIEWED,
    options: withoutHeader,
    screen: lazyScreen(() => import('./playerCard/modal/PlayerPropsModalScreen')),
  }),
  [RouteNames.BOX_SCORE]: overTabs({
    path: '/box-score',
    addressParams: ['eventId'],
    options: withoutHeader,
    screen: lazyScreen(() => import('./boxScore/BoxScoreModalScreen')),
  }),
  [RouteNames.PLAY_BY_PLAY]: overTabs({
    path: '/play-by-play',
    addressParams: ['eventId'],
    options: withoutHeader,
    screen: lazyScreen(() => import('./playByPlay/PlayByPlayModalScreen')),
  }),
} satisfies Pages;
