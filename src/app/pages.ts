import { accountPages } from '#/account/accountPages';
import { accountSitePages } from '#/account/accountSitePages';
import { betBuilderPages } from '#/bet-builder/betBuilderPages';
import { betslipPages } from '#/betslip/betslipPages';
import { casinoPages } from '#/casino/casinoPages';
import type { RouteName } from '#/config/routes/routeNames';
import { eventPages } from '#/event/eventPages';
import { inboxPages } from '#/inbox/inboxPages';
import { livePages } from '#/live/livePages';
import { myBetsPages } from '#/my-bets/myBetsPages';
import { navigationPages } from '#/navigation/navigationPages';
import type { PageRecord } from '#/navigation/routes/pageRecord';
import { contentPages } from '#/pages/contentPages';
import { parlayPages } from '#/parlays/parlayPages';
import { rewardsPages } from '#/rewards/rewardsPages';
import { searchPages } from '#/search/searchPages';

/** Every page of the app. A route name that no feature has a page for does not compile. */
export const pages: Readonly<Record<RouteName, PageRecord>> = {
  ...navigationPages,
  ...contentPages,
  ...eventPages,
  ...searchPages,
  ...parlayPages,
  ...betBuilderPages,
  ...myBetsPages,
  ...betslipPages,
  ...livePages,
  ...casinoPages,
  ...inboxPages,
  ...rewardsPages,
  ...accountPages,
  ...accountSitePages,
};
