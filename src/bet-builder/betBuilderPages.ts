import { RouteNames } from '#/config/routes/routeNames';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import { numberForm } from '#/navigation/routes/linkParams';
import { ofBetslip, overTabs, type Pages } from '#/navigation/routes/pageRecord';
import { overlay, withoutHeader } from '#/navigation/routes/screenConfig';

export const betBuilderPages = {
  [RouteNames.KELVORA]: overTabs({
    path: '/kelvora',
    linkParams: { eventId: numberForm, competitionId: numberForm },
    options: { ...withoutHeader, title: 'Kelvora' },
    screen: lazyScreen(() => import('./experience/KelvoraScreen')),
  }),
  [RouteNames.OBP_BETSLIP]: ofBetslip({
    options: withoutHeader,
    screen: lazyScreen(() => import('./betslip/OBPBetslipScreen')),
  }),
  [RouteNames.OBP_BET_PLACEMENT]: ofBetslip({
    options: overlay,
    screen: lazyScreen(() => import('./placement/ObpBetPlacement')),
  }),
  [RouteNames.EXPANDABLE_OBP_PLAYER_MODAL]: overTabs({
    options: withoutHeader,
    screen: lazyScreen(() => import('./cards/expansion/ExpandableOBPPlayerModalScreen')),
  }),
} satisfies Pages;
