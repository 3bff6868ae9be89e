import { Flag } from '#/config/flags/flag';
import { isWeb } from '#/config/platform/platformChecks';

/** Recorded answers are played back in the web build alone, and only for those who asked for it. */
export const isReplayAvailable = () => isWeb && QVFeatureFlags.get(Flag.USE_REPLAY);
