import { AuthLoginStatus } from '#/account/model/accountSlice';
import type { MultivariantPayloads } from '#/config/flags/multivariant';
import { getH20VariantFlag, H20MultiVariants, H20Variant } from '#/config/flags/variants';
import { getLoginStatus } from '#/config/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';

type Variant = MultivariantPayloads['GROVA_H_20_MULTIVARIANT'] | false;

/** Otherwise editors lay the home page out. */
export const hasGatewayLayout = (variant: Variant | undefined) =>
  getH20VariantFlag({ reason: H20Variant.HOMEPAGE, h20MultiVariantFlag: variant });

/** The gateway lays the page out for a customer: first it must be known who that is, and what they like. */
export function isWaitingForCustomer(state: RootState, variant: Variant | undefined): boolean {
  const { INITIALISING, LOGGING_IN, LOGGED_IN } = AuthLoginStatus;
  const status = getLoginStatus(state);
  if (status === INITIALISING || status === LOGGING_IN) return true;
  const isPersonalized = variant && variant.value === H20MultiVariants.PERSONALIZED;
  return Boolean(status === LOGGED_IN && isPersonalized && !state.personalization.hasFetchedKeysForSession);
}
