/** An image in several densities, as the content service sends it. */
export interface ImageEntity {
  'url@1x': string;
  'url@2x'?: string;
  'url@3x'?: string;
  alt?: string;
  /** Pixels of the image itself. */
  width?: number;
  height?: number;
}

export interface ThemedImage {
  imageEntity: { light: ImageEntity; dark: ImageEntity };
}

/** A text that operations write: one paragraph or several, with inline markup such as bold words and links. */
export type RemoteCopy = string | readonly { copy: string }[];

export interface TransferSettings {
  holdForMs?: number;
  transferText?: string;
  backgroundColor?: { light: string };
  partnerLogo?: ImageEntity;
  footerTitle?: string;
  footerBody?: string;
  icons?: readonly ImageEntity[];
}

/** How the app hands its customer over to another product, and how that product's header looks. */
export interface CrossSellSettings {
  webLink?: string;
  webLinkHeaderIndex?: number;
  partnerLogo?: ImageEntity;
  headerShieldIcon?: boolean;
  casinoGradientColors?: readonly string[];
  /** By colour key. */
  nativeColorOverrides?: Readonly<Partial<Record<string, { light: string }>>>;
  transfer?: { into?: TransferSettings; outOf?: TransferSettings };
}

export interface FooterLinkRef {
  linkType: string;
  /** They take the place of the link's own. */
  title?: string;
  url?: string;
}

export interface FooterLinkGroup {
  title: string;
  column?: number;
  links?: readonly FooterLinkRef[];
}

export interface PaymentLogo {
  logo: ImageEntity;
  /** 0 or 1: the line that the logo stands in. */
  row: number;
}

export interface ResponsibleGamingMessage {
  simple?: string;
  /** Paragraphs of the dialog at the end of a session. */
  logout?: readonly { copy: string }[];
  detail?: RemoteCopy;
  footer?: RemoteCopy;
}

/** What the site tells of one betting region. */
export interface KnownState {
  code: string;
  name: string;
  /** The generation of the region's bet history, "1" or "2". */
  version: string;
  /** ISO 8601. */
  launchDate?: string;
  /** The products that the region has besides the sportsbook, and how its customers go over to them; false is none. */
  crossSell?: { casino?: CrossSellSettings | false; racing?: CrossSellSettings };
  responsibleGamingMessage?: ResponsibleGamingMessage;
  responsibleGamingLogo?: ThemedImage;
  partnerLogo?: ImageEntity;
  licenceAndRegulatoryInfo?: { href?: string; logo?: ImageEntity };
  footerMessage?: RemoteCopy;
  footerLinks?: readonly FooterLinkGroup[];
  paymentLogos?: readonly PaymentLogo[];
}

/** By region code in upper case. */
export type KnownStates = Readonly<Partial<Record<string, KnownState>>>;

export interface TeaserCompetition {
  name?: string;
  iconId?: string;
  /** The offset that is chosen at first. */
  startingSpread?: number;
}

export interface MultiProductHeaderItem {
  title: string;
  icon: string;
  productId: string;
  isDisabled?: boolean;
  links?: Readonly<Partial<Record<'android' | 'iOS', { url: string; linkType: string }>>>;
}

export interface MaintenanceMode {
  maintenanceMode: boolean;
  casinoEnabled: boolean;
  title?: string;
  description?: string;
}

/** What the selectors read of the store's `static` slice. */
export interface SiteData {
  dataLoading: boolean;
  networkError: boolean;
  maintenance: MaintenanceMode;
  states: KnownStates;
  multiProductHeader: readonly MultiProductHeaderItem[];
  /** By competition id. */
  teaserCompetitions: Readonly<Partial<Record<string, TeaserCompetition>>>;
  /** By route name, from tab to the bet-builder experience that the tab offers. */
  obpMapping: { supportedRouteTabs: Readonly<Partial<Record<string, Readonly<Partial<Record<string, string>>>>>> };
}
