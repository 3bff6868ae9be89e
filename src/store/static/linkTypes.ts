import type { RouteName } from '#/config/routes/routeNames';

/** The places outside the content that the app links to by name. */
export const LinkType = {
  Careers: 'Careers',
  Security: 'Security',
  PrivacyPolicy: 'PrivacyPolicy',
  PressAndMedia: 'Press&Media',
  GeoComplyHelpPage: 'GeoComplyHelpPage',
  BettingGuide: 'BettingGuide',
  ResponsibleGaming: 'ResponsibleGaming',
  TermsAndConditions: 'TermsAndConditions',
  AcceptTermsAndConditions: 'AcceptTermsAndConditions',
  Support: 'Support',
  CashOutHowItWorks: 'CashOutHowItWorks',
  BetErrorOverLossLimit: 'BetErrorOverLossLimit',
  BetErrorInvalidProtectionStatus: 'BetErrorInvalidProtectionStatus',
  ViewFullBettingGuide: 'ViewFullBettingGuide',
  SeeExamplesAndLearnMore: 'SeeExamplesAndLearnMore',
  Register: 'Register',
  Promotions: 'Promotions',
  AboutUs: 'AboutUs',
  HowToBet: 'HowToBet',
  QuorvelFantasy: 'QuorvelFantasy',
  QuorvelRacing: 'QuorvelRacing',
  QuorvelCasino: 'QuorvelCasino',
  QuorvelCasinoCanada: 'QuorvelCasinoCanada',
  ZMR: 'ZMR',
  Tallyspark: 'Tallyspark',
  TallysparkCanada: 'TallysparkCanada',
  QVResearch: 'QVResearch',
  QuorvelTV: 'QuorvelTV',
  QuorvelJostara: 'QuorvelJostara',
  FantasyiOS: 'FantasyiOS',
  FantasyAndroid: 'FantasyAndroid',
  SportsbookiOS: 'SportsbookiOS',
  SportsbookAndroid: 'SportsbookAndroid',
  SportsbookiOSCanada: 'SportsbookiOSCanada',
  SportsbookAndroidCanada: 'SportsbookAndroidCanada',
  Facebook: 'Facebook',
  X: 'X',
  XCanada: 'XCanada',
  Instagram: 'Instagram',
  InstagramCanada: 'InstagramCanada',
  YouTube: 'YouTube',
  Snapchat: 'Snapchat',
  MyBets: 'MyBets',
  Deposit: 'Deposit',
  CaliforniaPrivacyRights: 'CaliforniaPrivacyRights',
  ManageCookiePreferences: 'ManageCookiePreferences',
  DoNotSellMyPersonalInformation: 'DoNotSellMyPersonalInformation',
  AllSports: 'AllSports',
  PAHouseRules: 'PAHouseRules',
  Accessibility: 'Accessibility',
  NFLOdds: 'NFLOdds',
  NBAOdds: 'NBAOdds',
  MLBOdds: 'MLBOdds',
  NHLOdds: 'NHLOdds',
  CollegeFootballOdds: 'CollegeFootballOdds',
  CollegeBasketballOdds: 'CollegeBasketballOdds',
  SoccerOdds: 'SoccerOdds',
  GolfOdds: 'GolfOdds',
  UFCOdds: 'UFCOdds',
  NascarAndF1Odds: 'NascarAndF1Odds',
  TennisOdds: 'TennisOdds',
  BoxingOdds: 'BoxingOdds',
  WNBAOdds: 'WNBAOdds',
  NFLTeamOdds: 'NFLTeamOdds',
  NBATeamOdds: 'NBATeamOdds',
  CasinoiOSCanada: 'CasinoiOSCanada',
  CasinoAndroidCanada: 'CasinoAndroidCanada',
} as const;
export type LinkType = (typeof LinkType)[keyof typeof LinkType];

export const SupportedLinkTypes = { EXTERNAL: 'EXTERNAL', IN_APP: 'IN_APP', NAV_NODE: 'NAV_NODE' } as const;
export type SupportedLinkTypes = (typeof SupportedLinkTypes)[keyof typeof SupportedLinkTypes];

export const AnchorTarget = { BLANK: '_blank', SELF: '_self' } as const;
export type AnchorTarget = (typeof AnchorTarget)[keyof typeof AnchorTarget];

export interface LinkDetails {
  id: number;
  linkType: SupportedLinkTypes;
  target?: AnchorTarget;
  linkIdentifier?: {
    url?: string;
    appPageId?: RouteName | string;
    eventTypeId?: number;
    customPageId?: string;
    competitionId?: number;
    eventId?: number;
    /** With a selection: the link adds it to the betslip. */
    marketId?: string;
    externalMarketId?: string;
    selectionId?: number | string;
    actionId?: string;
    /** The tab that opens on the page. */
    tab?: string;
    options?: { title?: string; customPageId?: string };
  };
  iconId?: string;
  rangeType?: string;
  displayOrder?: number | string;
  key?: string;
  /** On the live link: how many events are live. */
  liveScoreCounter?: string;
}

/** A lookup takes the first row that is a default. */
export type LinkTable = Readonly<Partial<Record<LinkType, readonly { linkDetails: LinkDetails; default: boolean }[]>>>;
