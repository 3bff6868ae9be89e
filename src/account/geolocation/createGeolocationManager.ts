import type { Dependencies } from '#/app/dependencies';
import { GeolocationEvents } from '#/analytics/catalogue/eventNames';
import { Product } from '#/config/environment/product';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { getCurrentProduct, isLoggedOut } from '#/config/session/sessionSelectors';
import { alertActions } from '#/navigation/model/alertSlice';
import { GeoComplyDialogs } from '#/navigation/model/DialogConstants';
import { answerInTime } from '#/shell/bridge/answerInTime';
import type { LocationCheck, LocationVerdict } from '#/shell/device/geolocation';
import type { GeolocationManager } from '../model/managerTypes';
import { showGeolocationErrorDialogThunk } from './dialogs/showGeolocationErrorDialogThunk';
import { geolocationLogger, LogLevel } from './geolocationLogger';
import { GeolocationFailureReason, GeolocationTriggerReason } from '../model/geolocationReasons';
import { selectGeolocationErrors, selectHasGoodLocation } from '../model/geolocationSelectors';
import { ERROR_TYPES, geolocationActions, type GeolocationError } from '../model/geolocationSlice';
import { handleGeolocationErrorThunk, triggerGeoConfigErrorThunk, triggerGeolocationThunk } from './geolocationThunks';
import { type GeolocationWrapper, getGeolocationWrapper } from './getGeolocationWrapper';
import { watchLocation } from './locationWatch';
import { forgetToldErrors } from './toldErrors';

interface Surroundings extends Pick<Dependencies, 'store' | 'analytics' | 'featureFlags' | 'storage'> {
  wrapper?: GeolocationWrapper;
}

/** With that the customer can do something else than wait: they may try again. */
const LONGEST_CHECK_IN_MS = 30_000;

/** The customer knows nothing of these, and what has been verified stays good until the new verdict. */
const QUIET_RENEWALS: readonly string[] = [
  GeolocationTriggerReason.PERIODIC,
  GeolocationTriggerReason.FOREGROUND_PERIODIC,
];

const failed = (errorReason: GeolocationFailureReason) => ({ isSuccess: false, errorReason });

const settingFailures: readonly string[] = [
  ERROR_TYPES.NO_LOCATION_SERVICES_ERROR,
  ERROR_TYPES.LOCATION_PERMISSIONS_ERROR,
  ERROR_TYPES.LOCATION_REQUEST_ERROR,
];
const isOfSetting = (error: GeolocationError) =>
  error.type === 'failure' && settingFailures.includes(error.failure.type);

const describe = (error: GeolocationError) => (error.type === 'failure' ? error.failure.type : error.type);

/** Runs the location checks and reports them to the store, from a customer's first check to the end of the session. */
export function createGeolocationManager({
  store,
  analytics,
  featureFlags,
  storage,
  wrapper = getGeolocationWrapper(),
}: Surroundings): GeolocationManager {
  const logger = geolocationLogger(store.getState, { analytics, featureFlags });
  /** For whom the location is checked. An answer for a former session is no longer anybody's. */
  let session: { userDetails: LocationCheck['userDetails']; stopWatching(): void } | undefined;
  let checks = 0;
  /** What an earlier check says after it is old, and a token is good for the session that it was made for. */
  let latestVerdict: { check: number; sessionId?: string } = { check: 0 };

  /** The slice holds one product; a check of another one that ends late must not replace its state. */
  const isCurrent = (product: Product) => getCurrentProduct(store.getState()) === product;

  function beginSession(userDetails: LocationCheck['userDetails']) {
    const stopRenewing = watchLocation(store, checkAgain);
    const stopListening = wrapper?.onInvalidated(invalidate);
    const stopReporting = wrapper?.reportTo(logger);
    return {
      userDetails,
      stopWatching() {
        stopRenewing();
        stopListening?.();
        stopReporting?.();
      },
    };
  }

  function invalidate(invalidatedForReason: unknown) {
    const product = getCurrentProduct(store.getState());
    // Checks that are still under way were asked about the former place.
    latestVerdict = { check: checks };
    logger.log(GeolocationEvents.GEOLOCATION_INVALIDATED, LogLevel.Info, { product });
    store.dispatch(geolocationActions.locationInvalidated({ product, invalidatedForReason }));
    // Casino and racing tell their games first, and these ask for the next check.
    if (product === Product.SB) checkAgain(GeolocationTriggerReason.PERIODIC);
  }

  /** A check that nobody but this manager asked for. */
  function checkAgain(reason: GeolocationTriggerReason) {
    if (!session || isLoggedOut(store.getState())) return;
    const product = getCurrentProduct(store.getState());
    // What they say may be mended by now; if not, the new verdict says so again.
    store.dispatch(alertActions.alertRemoveIds(GeoComplyDialogs));
    void check({ product, userDetails: session.userDetails }, reason, 'Geolocation Manager').then(({ errorReason }) => {
      if (errorReason === GeolocationFailureReason.CONFIG_FAILED) store.dispatch(triggerGeoConfigErrorThunk(product));
    });
  }

  function reportStart(product: Product) {
    const renewal = selectHasGoodLocation(product)(store.getState());
    store.dispatch(geolocationActions.locationInProgress({ product, renewal }));
  }

  function reportVerdict(product: Product, verdict: LocationVerdict) {
    if (!('jwt' in verdict)) return void store.dispatch(handleGeolocationErrorThunk(product, verdict.errors));
    forgetToldErrors(storage);
    store.dispatch(geolocationActions.locationPassed({ product, jwt: verdict.jwt }));
  }

  async function verify(request: Parameters<GeolocationManager['triggerGeolocation']>[0], reason: string) {
    try {
      const verdict = await wrapper?.verify(request, reason);
      return verdict && ('jwt' in verdict || 'errors' in verdict) ? verdict : undefined;
    } catch {
      return undefined;
    }
  }

  async function check(
    request: Parameters<GeolocationManager['triggerGeolocation']>[0],
    reason: string,
    source: string,
  ): ReturnType<GeolocationManager['triggerGeolocation']> {
    // Phone browsers are sent to the app.
    if (isMobileWeb) return failed(GeolocationFailureReason.LOCATION_FAILED);
    const { product, userDetails } = request;
    if (session) session.userDetails = userDetails;
    else session = beginSession(userDetails);
    const checkedSession = session;
    checks += 1;
    const number = checks;
    const details = { product, reason, source };

    logger.log(GeolocationEvents.GEOLOCATION_REQUESTED, LogLevel.Info, details);
    const canWait =
      QUIET_RENEWALS.includes(reason) &&
      latestVerdict.sessionId === userDetails.sessionId &&
      selectHasGoodLocation(product)(store.getState());
    if (isCurrent(product)) reportStart(product);
    // A token for a session that was renewed meanwhile is no good for a bet; the renewed one has a check of its own.
    const isWanted = () =>
      number > latestVerdict.check &&
      session === checkedSession &&
      checkedSession.userDetails.sessionId === userDetails.sessionId &&
      isCurrent(product);
    function report(verdict: LocationVerdict) {
      latestVerdict = { check: number, sessionId: userDetails.sessionId };
      reportVerdict(product, verdict);
    }
    const answer = verify(request, reason);
    const verdict = await (canWait ? answer : answerInTime(answer, LONGEST_CHECK_IN_MS));
    if (!verdict) {
      logger.log(GeolocationEvents.GEOLOCATION_CONFIG_ERROR, LogLevel.Error, details);
      // What a later check says is newer, and may have been said by now.
      if (number !== checks) return failed(GeolocationFailureReason.LOCATION_FAILED);
      void answer.then((lateVerdict) => {
        // They may only now have allowed the browser to tell where they are.
        if (!lateVerdict || !('jwt' in lateVerdict) || !isWanted() || number !== checks) return;
        store.dispatch(alertActions.alertRemoveIds(GeoComplyDialogs));
        report(lateVerdict);
      });
      return failed(GeolocationFailureReason.CONFIG_FAILED);
    }
    if (isWanted()) report(verdict);
    if ('jwt' in verdict) {
      logger.log(GeolocationEvents.GEOLOCATION_PASSED, LogLevel.Info, details);
      return { isSuccess: true };
    }
    const errors = verdict.errors.map(describe).join('|');
    logger.log(GeolocationEvents.GEOLOCATION_FAILED, LogLevel.Error, { ...details, errors });
    return failed(GeolocationFailureReason.LOCATION_FAILED);
  }

  return {
    triggerGeolocation: check,

    /** A location token belongs to one session: the next one needs its own. */
    async updateConfigSession({ session: userDetails }) {
      if (!session) return;
      const isOtherSession = session.userDetails.sessionId !== userDetails.sessionId;
      session.userDetails = userDetails;
      if (isOtherSession) checkAgain(GeolocationTriggerReason.PERIODIC);
    },

    endSession() {
      session?.stopWatching();
      session = undefined;
      store.dispatch(alertActions.alertRemoveIds(GeoComplyDialogs));
    },

    explainErrors() {
      const isSettingInTheWay = selectGeolocationErrors(store.getState()).some(isOfSetting);
      // The dialog may still stand below the page on which the customer asks: it opens anew, on top.
      store.dispatch(alertActions.alertRemoveIds(GeoComplyDialogs));
      // A phone's quick settings are changed without leaving the app. If it is still so, the new verdict says so.
      if (isSettingInTheWay) {
        store.dispatch(triggerGeolocationThunk(GeolocationTriggerReason.LOCAL_ERROR, 'Geolocation Manager'));
      } else store.dispatch(showGeolocationErrorDialogThunk());
    },
  };
}
