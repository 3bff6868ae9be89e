import axios from 'axios';
import type { AccountManager } from '#/account/model/managerTypes';
import { Flag } from '#/config/flags/flag';
import type { FeatureFlags } from '#/config/flags/flagTypes';
import type { AppStore } from '#/store/storeTypes';
import { type ChallengeAnalytics, pxVerifyResponse } from '../botDefence/pxVerifyResponse';
import { isHttpErrorRecord } from './answers';
import { ApiErrorCodes } from './apiErrorCodes';
import type { ErrorHandler } from './interceptorTypes';
import { createOnForbidden } from './session/onForbidden';
import { createOnUnauthorised } from './session/onUnauthorised';

interface Surroundings {
  store: () => Pick<AppStore, 'dispatch'>;
  featureFlags: Pick<FeatureFlags, 'get'>;
  analytics: ChallengeAnalytics;
  accountManager: Pick<AccountManager, 'clearSession'>;
}

/**
 * Gives every failure one shape: a server's answer rejects as the answer itself. Only a refusal under bot defence can
 * come back fulfilled, with the answer of a second try or with the client's error record.
 */
export function createResponseInterceptor({
  store,
  featureFlags,
  analytics,
  accountManager,
}: Surroundings): ErrorHandler {
  const onUnauthorised = createOnUnauthorised({ featureFlags, accountManager });
  const onForbidden = createOnForbidden(pxVerifyResponse(analytics, store));
  return async (failure) => {
    if (axios.isCancel(failure) || !isHttpErrorRecord(failure)) throw failure;

    const status = failure.response?.status;
    if (status === ApiErrorCodes.UNAUTHORIZED) void onUnauthorised(failure);
    if (status === ApiErrorCodes.FORBIDDEN && featureFlags.get(Flag.PERIMETER_X)) return onForbidden(failure);
    throw failure.response ?? failure;
  };
}
