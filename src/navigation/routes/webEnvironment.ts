import { isLocalHostWeb, isWeb } from '#/config/platform/platformChecks';

// Which web site this is, told by the page's host: for the web build only.

export const isDevStack = () => /sportsbook-[a-z0-9-]+\.devstack|dark.sportsbook/i.test(globalThis.location.host);

export const isWebDevelopmentEnv = () => isLocalHostWeb || isDevStack();

/** A production page whose host names no region. */
export const isOldStatelessExperienceRequired = (getExtractedStateCode: (hostname: string) => string | undefined) =>
  isWeb && !isWebDevelopmentEnv() && !getExtractedStateCode(globalThis.location.hostname);
