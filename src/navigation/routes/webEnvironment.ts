import { isLocalHostWeb, isWeb } from '#/config/platform/platformChecks';

// Only the web build asks these: they read the page's host.

export function isDevStack(): boolean {
  return /sportsbook-[a-z0-9-]+\.devstack|dark.sportsbook/i.test(window.location.host);
}

export function isWebDevelopmentEnv(): boolean {
  return isLocalHostWeb || isDevStack();
}

/** A production page whose host names no region. */
export function isOldStatelessExperienceRequired(getExtractedStateCode: () => string | undefined): boolean {
  return isWeb && !isWebDevelopmentEnv() && !getExtractedStateCode();
}
