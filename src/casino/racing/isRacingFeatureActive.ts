import { Flag } from '#/config/flags/flag';

export const isRacingFeatureActive = () => QVFeatureFlags.get(Flag.VORN_ENABLE_RACING_ANDROID);
