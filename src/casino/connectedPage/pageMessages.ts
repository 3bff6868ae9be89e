import type { EventName } from '#/analytics/catalogue/eventNames';
import type { SelectionIds } from '#/markets/selections/analytics/describeSelection';
import type { WireMarket } from '#/services/documents/records/marketRecords';
import type { ById, CompetitionRecord, EventRecord } from '#/store/content/contentRecords';
import type { CasinoEnvironment, SessionRecord } from '../bridge/bridgeTypes';

// The words that the app and the pages of the maker's other products have in common.

export interface AddToBetslipPayload {
  /** Market and selection, with a hyphen between them. */
  ids: readonly string[];
  /** All that the selections belong to, as the content service attaches it to its pages. */
  markets?: ById<WireMarket>;
  events?: ById<EventRecord>;
  competitions?: ById<CompetitionRecord>;
  /** For reports: the part of the page that offered them, the page's tab, and the page's own words. */
  analyticsModule?: string;
  crossSellTab?: string;
  source?: string;
  eventLabel?: string;
}

export interface RemoveFromBetslipPayload {
  ids?: readonly string[];
  marketAndSelectionIds?: readonly SelectionIds[];
}

/** What a page asks of the app, with what it has to say for that. */
export interface NativeToAppActions {
  /** The page is there, and can be told something. */
  FirstLoadComplete: undefined;
  NavigateToLogin: undefined;
  NavigateToJoin: undefined;
  NavigateToAccountSummary: undefined;
  NavigateToDeposit: undefined;
  NavigateToVerification: undefined;
  NavigateToAcceptTerms: undefined;
  NavigateToSBMyBets: undefined;
  /** The customer is active. The spelling is that of the pages. */
  LogUserIntereacted: undefined;
  OpenSupportChat: undefined;
  OptInToQuorvelPro: undefined;
  LoadExternalUrl: { webViewUrl?: string };
  AddToBetslipViaDeeplink: { url?: string };
  HandleUrl: { url?: string };
  TriggerShareSheet: { message: string };
  RefreshGeolocation: { reason?: string } | undefined;
  FullScreenChanged: { isFullscreen: boolean };
  ViewPromotion: { promoCode: string };
  LogQuorvelProAnalytic: { event: EventName; payload?: Record<string, unknown> };
  AddToBetslip: AddToBetslipPayload;
  RemoveFromBetslip: RemoveFromBetslipPayload;
}

/** The customer as a page is told of them; what there is none of is absent. */
export interface PageSession extends SessionRecord {
  environment: CasinoEnvironment;
  region: string;
  isLoggedIn: boolean;
  /** In dollars. */
  playableBalance?: number;
  /** The selections on the betslip, by the ids under which a page adds them. */
  betslipIds: readonly string[];
  oddsDisplayType: string;
}

export const sessionUpdated = (payload: PageSession) => ({ type: 'sessionUpdated', payload });
export const webViewIsFocused = (isFocused: boolean) => ({ type: 'webViewIsFocused', payload: { isFocused } });
export const geolocationTokenUpdated = (geoToken: string) => ({
  type: 'geolocationTokenUpdated',
  payload: { geolocationData: { geoToken } },
});
/** None of these has gone on the betslip. */
export const addToBetslipRejected = (ids: readonly string[]) => ({ type: 'addToBetslipRejected', payload: { ids } });
