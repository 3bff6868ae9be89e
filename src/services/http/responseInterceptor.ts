import axios from 'axios';
import type { AccountManager } from '#/account/managerTypes';
import { Flag } from '#/config/flags/flag';
import type { FeatureFlags } from '#/config/flags/flagTypes';
import { type ChallengeAnalytics, pxVerifyResponse } from '../px/pxVerifyResponse';
import type { AppStore } from '#/store/storeTypes';
import { isHttpErrorRecord } from './answers';
import { ApiErrorCodes } from './apiErrorCodes';
import type { ErrorHandler } from './interceptorTypes';
import { createOnForbidden, type ForbiddenHandler } from './session/onForbidden';
import { createOnUnauthorised, type UnauthorisedHandler } from './session/onUnauthorised';

interface Surroundings {
  store: () => Pick<AppStore, 'dispatch'>;
  featureFlags: Pick<FeatureFlags, 'get'>;
  analytics: ChallengeAnalytics;
  accountManager: Pick<AccountManager, 'clearSession'>;
}

export function createResponseInterceptor({ store, featureFlags, analytics, accountManager }: Surroundings) {
  const onUnauthorised = createOnUnauthorised({ featureFlags, accountManager });
  return responseInterceptorCreator(
    onUnauthorised,
    createOnForbidden(pxVerifyResponse(analytics, store)),
    featureFlags,
  );
}

/**
 * Gives every failure one shape: a server's answer rejects as the answer itself. Only a refusal under bot defence can
 * come back fulfilled, with the answer of a second try or with the client's error record.
 */
export function responseInterceptorCreator(
  onUnauthorised: UnauthorisedHandler,
  onForbidden: ForbiddenHandler,
  featureFlags: Pick<FeatureFlags, 'get'>,
): ErrorHandler {
  return async (failure) => {
    if (axios.isCancel(failure) || !isHttpErrorRecord(failure)) throw failure;

    const status = failure.response?.status;
    if (status === ApiErrorCodes.UNAUTHORIZED) void onUnauthorised(failure);
    if (status === ApiErrorCodes.FORBIDDEN && featureFlags.get(Flag.PERIMETER_X)) return onForbidden(failure);
    throw failure.response ?? failure;
  };
}
