/*
 * Carries out what a page of another product asks of the app. The hook builds a table with an
 * answer for each message type, and the function it returns looks up the type, calls the answer
 * with the payload as it came, and catches what that throws. Requests for the betslip become
 * thunks, marked with the page's sourceKind; if an addition is refused, the page is told through
 * tellPage. Pages of the sportsbook are opened through goInSportsbook, which steps out of another
 * product first.
 */
import { useEffect } from 'react';
import { Share } from 'react-native';
import type { Dependencies } from '#/app/dependencies';
import { useTriggerGeolocation } from '#/account/geolocation/useTriggerGeolocation';
import { accountActions } from '#/account/model/accountSlice';
import { GeolocationTriggerReason } from '#/account/model/geolocationReasons';
import { EventNames } from '#/analytics';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { type SelectionSource, ToggleSelectionIntention } from '#/betslip/model/betslipTypes';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Product } from '#/config/environment/product';
import { Flag } from '#/config/flags/flag';
import { RouteNames } from '#/config/routes/routeNames';
import { SelectionInteractionLocation, SelectionInteractionType } from '#/markets/model/selectionInteraction';
import { SelectionType } from '#/markets/selections/addToBetslipHelper';
import { addToBetslipThunk } from '#/markets/selections/addToBetslipThunk';
import { checkForExternalUrl } from '#/navigation/links/checkForExternalUrl';
import { appStateActions, Rotation } from '#/navigation/model/appStateSlice';
import { SelectionSourceKinds } from '#/navigation/quickLinks/selectionMaker';
import type { RouteParams } from '#/navigation/router/routerTypes';
import { supportChatOpenedEmitter } from '#/navigation/urls/supportChat';
import type { MessageToPage } from '#/shell/webPages/PageFrame';
import { openExternalUrl } from '#/shell/openExternalUrl';
import type { AppThunk } from '#/store/storeTypes';
import { describeForLog } from '../bridge/describeForLog';
import { crossSellWebviewAddToBetslip } from './crossSellWebviewAddToBetslip';
import { addToBetslipRejected, type NativeToAppActions, type RemoveFromBetslipPayload } from './pageMessages';

export interface PageOwner {
  /** The page belongs to it. */
  product: Product;
  /** Where its selections come from, for reports. */
  sourceKind: SelectionSource['kind'];
}

/**
 * The reason for a location check when the page gives none, by the product that the page belongs
 * to.
 */
const checkReasons = {
  [Product.SB]: GeolocationTriggerReason.PERIODIC,
  [Product.RACING]: GeolocationTriggerReason.RACING_NATIVE_TRIGGER,
  [Product.CASINO]: GeolocationTriggerReason.CASINO_NATIVE_TRIGGER,
};

/**
 * ZIB alone has a location of its own; every other kind is reported as explore.
 */
const locationOf = ({ kind }: SelectionSource) =>
  kind === SelectionSourceKinds.ZIB ? SelectionInteractionLocation.Zib : SelectionInteractionLocation.Explore;

/** The earlier analytics learn from the betslip what was taken off, and where. */
const toggleOff =
  (ids: readonly string[], source: SelectionSource): AppThunk =>
  (dispatch, getState) => {
    const { selections } = getState().betslip;
    const interaction = { type: SelectionInteractionType.Click, location: locationOf(source) };
    // The selections were read once, before the loop, so an id that came twice would find its
    // runner again and be toggled a second time. The set lets each id through once.
    for (const id of new Set(ids)) {
      // The first leg supplies the runner. An id that isn't on the betslip has no legs and is
      // passed over: with 1-7 and 1-8 there, a request for 1-7 and 1-9 dispatches one toggle.
      const [runner] = selections[id]?.legs ?? [];
      if (!runner) continue;
      const intention = ToggleSelectionIntention.TOGGLE_OFF;
      dispatch(betslipActions.toggleSelection({ runner, source, interaction, intention }));
    }
  };

/** A page names them twice: as records, and by their ids for apps that know no other way. */
const removeFromBetslip =
  ({ ids = [], marketAndSelectionIds: selections }: RemoveFromBetslipPayload, source: SelectionSource): AppThunk =>
  (dispatch, _getState, { featureFlags }) => {
    // The flag decides which of the two namings counts: the ids while it is off, the records while
    // it is on.
    if (!featureFlags.get(Flag.ZEP_ENABLE_NEW_BET_ANALYTICS)) return dispatch(toggleOff(ids, source));
    // On this path the ids aren't read, so a message without records takes nothing off.
    if (!selections) return undefined;
    const selectionType = SelectionType.REMOVE_MULTIPLE_SELECTIONS;
    return dispatch(addToBetslipThunk({ selections, selectionType, analyticsModule: 'betslip', source }));
  };

/**
 * With the flag on, the address opens only as a page that the app knows, and otherwise nothing
 * happens. With it off, an external address goes to openExternalUrl, and any other is shown in the
 * account web view.
 */
function loadExternalUrl(url: string, product: Product, { router, featureFlags }: Dependencies) {
  if (featureFlags.get(Flag.FERNOS_ENABLE_RG_UM)) {
    const page = router.internalNavigationForUrl(url);
    // The product comes after the page's own params, so it replaces one that they may hold.
    if (page) router.router.navigate(page.name, { ...page.params, product });
  } else if (checkForExternalUrl(url)) void openExternalUrl(url);
  else router.router.navigate(RouteNames.ACCOUNT_WEBVIEW, { uri: url, shouldNotRedirect: true });
}

/**
 * Mapped over the message names, so that a message added to NativeToAppActions doesn't compile
 * until it has an answer here.
 */
type Answers = { [Type in keyof NativeToAppActions]: (payload: NativeToAppActions[Type]) => void };

/** Does what a page of another product asks of the app. */
export function useXSellNativeEventHandler(
  { product, sourceKind }: PageOwner,
  tellPage: (message: MessageToPage) => void,
  onLoaded: () => void,
): (type: string, payload: unknown) => void {
  const dependencies = useDependencies();
  const { store, router, analytics } = dependencies;
  const checkLocation = useTriggerGeolocation();

  // A page that is left while it fills the screen doesn't say that it no longer does.
  useEffect(() => () => void store.dispatch(appStateActions.setScreenRotation(Rotation.PORTRAIT)), [store]);

  const go = (name: string, params?: RouteParams) => void router.router.navigate(name, params);
  const sourceOf = (info?: string): SelectionSource => ({ kind: sourceKind, info });
  /** A page of the sportsbook: the customer leaves the other product for it. */
  function goInSportsbook(name: string, params?: RouteParams) {
    // The step back comes before the navigation; in the other order it would start from the page
    // just opened. A sportsbook page has no other product to leave.
    if (product !== Product.SB) router.goBackWithinSite();
    go(name, params);
  }
  function handleUrl({ url }: { url?: string }) {
    // A missing address and one without a page in the app end alike: nothing is opened, and the
    // customer stays where they are.
    const page = url ? router.internalNavigationForUrl(url) : null;
    if (page) goInSportsbook(page.name, page.params);
  }

  const answers: Answers = {
    FirstLoadComplete: onLoaded,
    // These go straight to the router, without the step back that goInSportsbook takes.
    NavigateToLogin: () => go(RouteNames.LOGIN),
    NavigateToJoin: () => go(RouteNames.JOIN),
    NavigateToAccountSummary: () => go(RouteNames.ACCOUNT),
    NavigateToDeposit: () => go(RouteNames.DEPOSIT),
    // Verification and the terms are told which product they were opened for.
    NavigateToVerification: () => go(RouteNames.VERIFICATION, { product }),
    NavigateToAcceptTerms: () => go(RouteNames.ACCEPT_TERMS, { product }),
    NavigateToSBMyBets: () => goInSportsbook(RouteNames.MY_BETS_TAB),
    LogUserIntereacted: () => store.dispatch(accountActions.sessionExtension()),
    OpenSupportChat: supportChatOpenedEmitter,
    OptInToQuorvelPro: () => analytics.log(EventNames.QV_PRO_OPTED_IN, {}),
    LogQuorvelProAnalytic: ({ event, payload }) => analytics.log(event, payload),
    LoadExternalUrl: ({ webViewUrl }) => webViewUrl && loadExternalUrl(webViewUrl, product, dependencies),
    AddToBetslipViaDeeplink: handleUrl,
    HandleUrl: handleUrl,
    // The customer may have changed their mind.
    TriggerShareSheet: ({ message }) => void Share.share({ message }).catch(() => undefined),
    // This payload may be missing altogether. A reason from the page comes first, otherwise the
    // product decides: a racing page without one asks with RACING_NATIVE_TRIGGER.
    RefreshGeolocation: (payload) =>
      checkLocation((payload?.reason as GeolocationTriggerReason | undefined) ?? checkReasons[product]),
    // Full screen frees the rotation, and its end brings back portrait, the same value that
    // unmounting sets.
    FullScreenChanged: ({ isFullscreen }) =>
      store.dispatch(appStateActions.setScreenRotation(isFullscreen ? Rotation.FREE : Rotation.PORTRAIT)),
    ViewPromotion: ({ promoCode }) => go(RouteNames.PROMOTIONS, { promoCode }),
    AddToBetslip: (payload) =>
      store.dispatch(
        crossSellWebviewAddToBetslip(payload, sourceOf(payload.source), (ids) => tellPage(addToBetslipRejected(ids))),
      ),
    // A removal has no source text in its payload, so the info of its source stays undefined.
    RemoveFromBetslip: (payload) => store.dispatch(removeFromBetslip(payload, sourceOf())),
  };

  return (type, payload) => {
    // A message without a type is dropped without a warning, unlike one whose type is unknown.
    if (!type) return;
    // The type is whatever string the page sent. Only the table's own keys count, since a name
    // such as toString would otherwise find a function that objects inherit.
    const answer = Object.hasOwn(answers, type) ? answers[type as keyof NativeToAppActions] : undefined;
    if (!answer) {
      const action = describeForLog({ type, payload });
      return console.warn(`ERROR - dispatch from Native of unhandled type: ${type}`, { action });
    }
    try {
      // The cast sets the payload's type aside, so its shape first shows when the answer uses it.
      // ViewPromotion without a payload throws while taking it apart, and ends as a logged error
      // with no navigation.
      (answer as (payload: unknown) => void)(payload);
    } catch {
      // Uncaught it would end the whole app on a phone.
      console.error(`A page has asked for "${type}" in a way that the app doesn’t understand`);
    }
  };
}
