import type { UserDetails } from '../../model/managerTypes';

const fieldTypes: Readonly<Record<Exclude<keyof UserDetails, 'userId'>, 'string' | 'boolean' | 'object'>> = {
  username: 'string',
  firstName: 'string',
  lastName: 'string',
  email: 'string',
  fullAvatarUrl: 'string',
  hasDeposited: 'boolean',
  mfa: 'object',
  vipStatus: 'object',
};

const isUsable = ([field, value]: [string, unknown]) =>
  value !== null && typeof value === fieldTypes[field as keyof typeof fieldTypes];

/**
 * What a page knows of the customer, over what the app knows. Nothing when the page speaks of somebody else: it may
 * still be open after its customer has logged out. Who is logged in, only the account module says.
 */
export function mergeUserDetails(
  known: UserDetails | undefined,
  sent: Readonly<Record<string, unknown>>,
): UserDetails | undefined {
  if (!known || (sent.userId != null && String(sent.userId) !== known.userId)) return undefined;
  return { ...known, ...Object.fromEntries(Object.entries(sent).filter(isUsable)) };
}
