import type { OperationHandle } from '#/services/http/httpTypes';
import type { FooterLinkGroup, ImageEntity, ThemedImage } from './siteDataTypes';

/** The document that operations write for a betting region. Every member may be missing. */
export interface StaticConfig {
  allSportsBanner?: { imageUrl: string; accessibilityLabel?: string; actionUrl?: string };
  /** Whether the bet receipt may show the casino games that the customer played last. */
  recentlyPlayedCasino?: boolean;
  /** Domains whose pages open inside the app. */
  coreWebviewTrustedDomains?: readonly string[];
  contextualSearch?: { excludedCustomPageIds?: readonly string[] };
  dfsTabView?: { hideBottomNavigation?: boolean; hideAuthButtons?: boolean; redirectUrl?: string };
  stateLogos?: {
    rgLogo?: ThemedImage;
    partnerLogo?: { imageEntity: ImageEntity };
    secondaryLicenseAndRegulatoryLogo?: ThemedImage & { href?: string };
    showBothLogosInHeader?: boolean;
    showSBKAsShield?: boolean;
  };
  betFees?: BetFeesConfig;
  footerLinks?: readonly FooterLinkGroup[];
}

/** Texts with placeholders such as "{feeAmount}"; `defaultFeeAmount` in dollars. */
export interface BetFeesConfig {
  feeAppliesText?: string;
  totalWithFee?: string;
  totalChargeWithFee?: string;
  modal?: { title?: string; description?: string; feeAmount?: string; gotItButton?: string };
  defaultFeeAmount?: number;
}

export interface ConfigContextValue {
  /** Absent until it has been read, and where operations have written nothing. */
  config: { static?: StaticConfig };
}

export interface StaticConfigOperation {
  /** The branch is the empty text for the main configuration. */
  fetch(region: string, branch: string): OperationHandle<StaticConfig | undefined>;
}
