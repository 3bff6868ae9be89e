/*
 * Offers four small groups of operations, each bound to a host of its own with its own demands on
 * authentication, region or application key. None of them uses a parser: the answer goes to the
 * caller in the shape that the interfaces here describe. What a caller can count on is therefore
 * what `needs` names, and optional fields may be missing.
 */
import { HostType } from '#/config/environment/hostTypes';
import { optionalSetting } from '#/config/settings/settings';
import { path } from '../http/addresses';
import type { HttpClient } from '../http/httpTypes';
import { requestsTo } from '../http/requests';

// Small services around the customer: where they are, what they share, what they are offered.

export interface UserGeolocation {
  /**
   * `getUserDetails` asks with empty `needs`, so an answer without any of these fields is possible
   * and callers have to cope with it.
   */
  countryCode?: string;
  subDivisionCode?: string;
  /** The market area, by which streams are allowed. */
  dmaId?: number | string;
}

/**
 * The only group here that doesn't require authentication; it requires a UUID instead.
 */
export function bvpMethods(api: HttpClient) {
  const { get } = requestsTo(api, { host: HostType.BVP_API, requiresRegion: true, requiresUuid: true });
  return {
    getUserDetails: {
      // The address is an option of the request, not part of the query, and may be left out.
      fetch: (ipAddress?: string) => get<UserGeolocation>('/userGeolocation', { needs: {}, ipAddress }),
    },
  };
}

interface ShortLink {
  /** From "encode" the short link, from "decode" the long one. */
  url: string;
  /**
   * Not among the `needs` of either request, so only `url` can be counted on.
   */
  shareCode?: string;
}

export function shareBetMethods(api: HttpClient) {
  const { get, post } = requestsTo(api, { host: HostType.SHARE_BET, requiresAuth: true, requiresApplicationKey: true });
  return {
    // The two operations of this group are plain functions, without the `fetch` that the other
    // groups wrap theirs in.
    getShortenURL: (request: { url: string }) =>
      post<ShortLink>('/encode-short-url', request, { needs: { url: 'any' } }),
    getSelectionsFromURL: (code: string) => get<ShortLink>(path`/decode-short-url/${code}`, { needs: { url: 'any' } }),
  };
}

export function vipMethods(api: HttpClient) {
  const { get, post } = requestsTo(api, { host: HostType.VIP, requiresAuth: true });
  // A function, so that the setting is read at each request and not once when the methods are
  // built.
  const personal = () => ({ personalizationHeader: optionalSetting('PERSONALIZATION_HEADER') });
  return {
    getVipEligibility: {
      // The id becomes part of the address and so goes through `path`, not through a plain
      // template string.
      fetch: (userId: string) =>
        get<{ isEligible: boolean }>(path`/v1/users/${userId}/onboarding/eligibility`, {
          needs: { isEligible: 'any' },
          ...personal(),
        }),
    },
    setVipAttestation: {
      // Sends a refusal as well as a consent. The address names no user, unlike that of the
      // eligibility check.
      fetch: (agreed: boolean) =>
        post('/v1/users/onboarding/attestation', { agreed }, { needs: 'success', ...personal() }),
    },
  };
}

/** A player or a team, with markets as pages lay them out. */
interface BetAgainSection {
  /**
   * The one field that `getSelections` asks of each section; the others are optional and have to
   * be checked before use.
   */
  component: string;
  id?: unknown;
  title?: string;
  icons?: { src: string; srcType: string }[];
  isCollapsedByDefault?: boolean;
  content?: { component: string }[];
}
export interface BetAgainContent {
  content: BetAgainSection[];
}

/**
 * Requires a region besides authentication, which the other authenticated groups here don't.
 */
export function biaMethods(api: HttpClient) {
  const { get } = requestsTo(api, { host: HostType.BIA, requiresAuth: true, requiresRegion: true });
  return {
    getSelections: {
      fetch: ({ competition, eventId }: { competition: string; eventId: number | string }) =>
        get<BetAgainContent>('/api/v1/selections', {
          needs: { content: [{ component: 'any' }] },
          query: { competition, eventId },
        }),
    },
  };
}
