import { Multivariant } from '#/config/flags/multivariant';

/** A kind of card can be taken out of the running app. */
const getDisabled = () => QVFeatureFlags.get(Multivariant.ZEP_DISABLED_CARD_TYPES) || {};

export const isCardEnabled = (type: string): boolean => !getDisabled().disabledCardTypes?.includes(type);
export const isSubCardEnabled = (type: string): boolean => !getDisabled().disabledSubCardTypes?.includes(type);
