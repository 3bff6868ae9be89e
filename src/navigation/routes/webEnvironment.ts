import { isLocalHostWeb, isWeb } from '#/config/platform/platformChecks';

// For the web site to come that has a host for each region. Only the web build asks: the answers are in the page's host.

export const isDevStack = () => /sportsbook-[a-z0-9-]+\.devstack|dark.sportsbook/i.test(globalThis.location.host);

export const isWebDevelopmentEnv = () => isLocalHostWeb || isDevStack();

/** A production page whose host names no region. */
export const isOldStatelessExperienceRequired = (getExtractedStateCode: (hostname: string) => string | undefined) =>
  isWeb && !isWebDevelopmentEnv() && !getExtractedStateCode(globalThis.location.hostname);
