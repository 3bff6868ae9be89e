import type { AppParts } from '#/app/appParts';

const parts: Partial<AppParts> = {};

/** The start gives all parts before anything is drawn; a test or a gallery gives those that it needs. */
export function handInParts(given: Partial<AppParts>) {
  Object.assign(parts, given);
}

/** What a room above has handed in. */
export const getAppPart = <Name extends keyof AppParts>(name: Name): AppParts[Name] | undefined => parts[name];
