/*
 * Judges an address once, on construction, and answers from the stored result whether the page may
 * be shown inside the app and whose account session belongs to it. Trust comes first: an untrusted
 * address gets no account domain and is to be opened outside. For trusted ones the domain comes
 * from the store if the address is a mere path, or else from the host name.
 */
import { parseAddress } from '#/config/urls/parseAddress';
import { ALLOWED_QUORVEL_DOMAINS, isRelativeURL, isTrustedAddress } from '#/config/urls/trustedAddress';
import { ACCOUNT_DOMAIN_PATTERNS } from '#/config/environment/accountWeb';
import type { EnvironmentFlag } from '#/config/environment/hostTypes';
import type { AppDomain } from '#/shell/coreModules/accountModule';
import type { AppStore } from '#/store/storeTypes';
import { casinoBrand, CoreProduct, getAppDomain } from '../../bridge/appDomain';

interface PageFacts {
  /** The page may have the customer's session. */
  isTrusted: boolean;
  /** A path of the account site. */
  isRelative: boolean;
  /**
   * Empty when the address can't be parsed or has no host, so the host checks then simply fail.
   */
  hostname: string;
}

/** What the app needs to know of a page's address before it shows the page. */
export class URIProcessor implements PageFacts {
  readonly isTrusted: boolean;
  readonly isRelative: boolean;
  readonly hostname: string;
  private readonly region: string;

  /**
   * The default list replaces only an undefined one; an empty list is used as it is.
   */
  constructor(
    uri: string,
    region: string,
    private readonly store: Pick<AppStore, 'getState'>,
    private readonly target: EnvironmentFlag,
    trustedDomains: readonly string[] = ALLOWED_QUORVEL_DOMAINS,
  ) {
    // Lower case from here on: "NJ" becomes "nj" in each domain that is handed out and in the
    // choice of the casino brand.
    this.region = region.toLowerCase();
    const { isTrusted, isRelative, hostname } = this.validateUrl(uri, trustedDomains);
    this.isTrusted = isTrusted;
    this.isRelative = isRelative;
    this.hostname = hostname;
  }

  validateUrl(uri: string, trustedDomains: readonly string[]): PageFacts {
    const isTrusted = isTrustedAddress(uri, this.target, trustedDomains);
    // A path counts as relative only if it is trusted as well, so `isRelative` implies
    // `isTrusted`.
    return { isTrusted, isRelative: isTrusted && isRelativeURL(uri), hostname: parseAddress(uri)?.hostname ?? '' };
  }

  /**
   * The dot matters: "account.example.com" passes, "accounts.example.com" and
   * "my.account.example.com" don't.
   */
  isAccountDomain(): boolean {
    return this.hostname.startsWith('account.');
  }

  /** The product whose account site the host is; always for the region that the app runs in. */
  parseAccountDomain(): AppDomain | undefined {
    // The first matching pattern decides, in the order racing, sportsbook, casino. Only casino
    // carries a brand, and a host that matches none gives undefined.
    const { hostname, region } = this;
    const { RACING, SPORTSBOOK, CASINO } = ACCOUNT_DOMAIN_PATTERNS;
    if (RACING.test(hostname)) return { product: CoreProduct.Racing, region };
    if (SPORTSBOOK.test(hostname)) return { product: CoreProduct.Sportsbook, region };
    return CASINO.test(hostname) ? { product: CoreProduct.Casino, region, brand: casinoBrand(region) } : undefined;
  }

  /**
   * A path has to be dealt with before the host check, as it has no host to read a product from.
   */
  getAccountDomain(): AppDomain | undefined {
    if (!this.isTrusted) return undefined;
    if (this.isRelative) return getAppDomain(this.region, this.store);
    return this.isAccountDomain() ? this.parseAccountDomain() : undefined;
  }

  shouldOpenExternally(): boolean {
    return !this.isTrusted;
  }
}
