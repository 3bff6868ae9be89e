import type { AccountManager } from '#/account/model/managerTypes';
import { Flag } from '#/config/flags/flag';
import type { FeatureFlags } from '#/config/flags/flagTypes';
import type { HttpErrorRecord } from '../answers';
import type { ServiceRequestConfig } from '../httpTypes';
import { SessionEndedReason } from './sessionEndedReason';

/** A 401 logs nobody out: it has the account side look whether the session still holds. */
export function createOnUnauthorised({
  featureFlags,
  accountManager,
}: {
  featureFlags: Pick<FeatureFlags, 'get'>;
  accountManager: Pick<AccountManager, 'clearSession'>;
}) {
  return async ({ config }: HttpErrorRecord) => {
    const request = config as Partial<ServiceRequestConfig> | undefined;
    const isPersonal = request?.requiresAccountAuth === true || request?.requiresAuth === true;
    if (featureFlags.get(Flag.HANDLE_FOUR_ZERO_ONE_ERRORS_ONLY_FOR_ACCOUNT) && !isPersonal) return;
    try {
      await accountManager.clearSession(SessionEndedReason.UNAUTHORIZED_REQUEST);
    } catch (error) {
      console.error('The session could not be checked after a 401:', error instanceof Error ? error.message : '');
    }
  };
}
