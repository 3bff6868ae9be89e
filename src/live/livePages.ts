/*
 * Describes the live screens by route name: where each is reached, which parameters its links
 * carry and which component it shows. The screens are imported inside callbacks, so loading this
 * record doesn't load their modules.
 */
import { EventNames } from '#/analytics/catalogue/eventNames';
import { RouteNames } from '#/config/routes/routeNames';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import { codeForm, numberForm, textForm } from '#/navigation/routes/linkParams';
import { overTabs, type Pages } from '#/navigation/routes/pageRecord';
import { withoutHeader } from '#/navigation/routes/screenConfig';

/**
 * Only the player props name a pageViewedEvent; the box score has its own viewed event in
 * useBoxScoreAnalytics. In the longer paths eventName is also a link parameter, whereas
 * eventTypeName and competitionName have no form declared beside them.
 */
export const livePages = {
  [RouteNames.PLAYER_PROPS]: overTabs({
    path: '/player-props',
    linkParams: {
      eventId: numberForm,
      playerId: numberForm,
      selectionId: numberForm,
      competitionName: textForm,
      marketType: textForm,
    },
    pageViewedEvent: EventNames.PLAYER_PROPS_PAGE_VIEWED,
    options: withoutHeader,
    screen: lazyScreen(() => import('./playerCard/modal/PlayerPropsModalScreen')),
  }),
  [RouteNames.BOX_SCORE]: overTabs({
    path: '/box-score',
    otherPaths: { '/sports/:eventTypeName/:competitionName/:eventName/box-score': {} },
    linkParams: { eventId: numberForm, eventName: codeForm },
    options: withoutHeader,
    screen: lazyScreen(() => import('./boxScore/BoxScoreModalScreen')),
  }),
  [RouteNames.PLAY_BY_PLAY]: overTabs({
    path: '/play-by-play',
    otherPaths: { '/sports/:eventTypeName/:competitionName/:eventName/play-by-play': {} },
    linkParams: { eventId: numberForm, eventName: codeForm },
    options: withoutHeader,
    screen: lazyScreen(() => import('./playByPlay/PlayByPlayModalScreen')),
  }),
} satisfies Pages;
