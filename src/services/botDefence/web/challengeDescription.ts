import { isOnDomain } from '#/config/urls/trustedAddress';
import { optionalSetting } from '#/config/settings/settings';

export const Domains = { LOCALHOST: 'localhost', QUORVEL: optionalSetting('USA_DOMAIN') } as const;

/** The body of a refusal by which bot defence asks for a challenge. */
export interface ChallengeDescription {
  appId: string;
  jsClientSrc: string;
  firstPartyEnabled: boolean;
  uuid: string;
  hostUrl: string;
  blockScript: string;
  vid?: string;
}

const FIELDS = ['appId', 'jsClientSrc', 'firstPartyEnabled', 'uuid', 'hostUrl', 'blockScript'] as const;

function readAddress(address: string): URL | undefined {
  try {
    return new URL(address, location.href);
  } catch {
    return undefined;
  }
}

/** The scripts run in the page, so they come from its own server or from one that the build names. */
export function isTrustedScript(address: unknown): boolean {
  const script = typeof address === 'string' ? readAddress(address) : undefined;
  if (!script) return false;
  const { origin, protocol, hostname } = script;
  const trustedHosts = optionalSetting('BOT_DEFENCE_SCRIPT_HOSTS').split(',').filter(Boolean);
  return origin === location.origin || (protocol === 'https:' && isOnDomain(hostname, trustedHosts));
}

export function isPxResponse(body: unknown): body is ChallengeDescription {
  return typeof body === 'object' && body !== null && FIELDS.every((field) => Object.hasOwn(body, field));
}
