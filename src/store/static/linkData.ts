import { isWeb } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { optionalSetting, requiredSetting } from '#/config/settings/settings';
import { AnchorTarget, type LinkDetails, type LinkTable, LinkType, SupportedLinkTypes } from './linkTypes';
import { sportRoutes, teamRoutes } from './oddsPages';

const mainSite = `https://www.${requiredSetting('USA_DOMAIN')}`;
const supportSite = `https://${requiredSetting('SUPPORT_HOST')}`;
const socialSite = (network: string) => `https://${network}.${requiredSetting('SOCIAL_DOMAIN')}`;
const appStore = `https://${requiredSetting('APP_STORE_HOST')}`;
/** Browsers open this scheme on Apple's devices only: on any other, a press would do nothing. */
const appStoreApp = isWeb ? appStore : appStore.replace('https:', 'itms-apps:');
const playStore = `https://${requiredSetting('PLAY_STORE_HOST')}/store/apps/details`;

const row = (linkDetails: LinkDetails) => [{ linkDetails, default: true }];
const external = (id: number, url: string, title: string, more: Partial<LinkDetails> = {}) =>
  row({
    id,
    linkType: SupportedLinkTypes.EXTERNAL,
    target: AnchorTarget.BLANK,
    linkIdentifier: { url, options: { title } },
    ...more,
  });
const inApp = (id: number, appPageId: string, title?: string) =>
  row({ id, linkType: SupportedLinkTypes.IN_APP, linkIdentifier: { appPageId, ...(title && { options: { title } }) } });

const copy = QVLocalisedString;
const persistent: Partial<LinkDetails> = { target: AnchorTarget.SELF, rangeType: 'PERSISTENT', displayOrder: 2 };

const betErrorAndAccountLinks: LinkTable = {
  [LinkType.BetErrorOverLossLimit]: external(
    3000,
    'about:blank/#loss-limit-reached',
    copy('footer.betError.overLossLimit'),
  ),
  [LinkType.BetErrorInvalidProtectionStatus]: external(
    3001,
    'about:blank/#self-exclusion',
    copy('footer.betError.invalidProtectionStatus'),
  ),
  [LinkType.ViewFullBettingGuide]: external(
    3002,
    `${mainSite}/sports-betting-strategy`,
    copy('footer.betError.viewFullBettingGuide'),
  ),
  [LinkType.MyBets]: inApp(3004, RouteNames.MY_BETS),
  [LinkType.Deposit]: inApp(3005, RouteNames.DEPOSIT),
};

const helpLinks: LinkTable = {
  [LinkType.CashOutHowItWorks]: external(2000, `${mainSite}/sportsbook-cash-out`, copy('footer.cashout.howItWorks')),
  [LinkType.GeoComplyHelpPage]: external(
    1000,
    `${supportSite}/s/article/Location-Troubleshooting-Tips`,
    copy('footer.geoComply.help'),
  ),
};

const appLinks: LinkTable = {
  [LinkType.FantasyiOS]: external(1000, `${appStore}/us/app/fantasy?mt=8`, copy('footer.quorvelApps.fantasyIOS')),
  [LinkType.FantasyAndroid]: external(1000, `${mainSite}/android`, copy('footer.quorvelApps.fantasyAndroid')),
  [LinkType.SportsbookiOS]: external(
    1000,
    `${appStoreApp}/us/app/sportsbook`,
    copy('footer.quorvelApps.sportsbookIOS'),
  ),
  [LinkType.SportsbookAndroid]: external(1000, `${mainSite}/android`, copy('footer.quorvelApps.sportsbookAndroid')),
  [LinkType.SportsbookiOSCanada]: external(
    1000,
    `${appStore}/ca/app/sportsbook`,
    copy('footer.quorvelApps.sportsbookIOS'),
  ),
  [LinkType.SportsbookAndroidCanada]: external(
    1000,
    `${playStore}?id=${optionalSetting('CANADA_SPORTSBOOK_PACKAGE')}&pli=1`,
    copy('footer.quorvelApps.sportsbookAndroid'),
  ),
  [LinkType.CasinoiOSCanada]: external(1000, `${appStore}/ca/app/casino`, copy('footer.quorvelApps.sportsbookIOS')),
  [LinkType.CasinoAndroidCanada]: external(
    1000,
    `${playStore}?id=${optionalSetting('CANADA_CASINO_PACKAGE')}`,
    copy('footer.quorvelApps.sportsbookAndroid'),
  ),
};

const socialLinks: LinkTable = {
  [LinkType.Facebook]: external(1000, `${socialSite('facebook')}/qvsportsbook/`, copy('footer.followQuorvel.facebook')),
  [LinkType.X]: external(1000, `${socialSite('x')}/QVSportsbook`, copy('footer.followQuorvel.X')),
  [LinkType.XCanada]: external(1000, `${socialSite('x')}/QuorvelCanada`, copy('footer.followQuorvel.X')),
  [LinkType.Instagram]: external(
    1000,
    `${socialSite('instagram')}/qvsportsbook/`,
    copy('footer.followQuorvel.instagram'),
  ),
  [LinkType.InstagramCanada]: external(
    1000,
    `${socialSite('instagram')}/quorvelcanada/`,
    copy('footer.followQuorvel.instagram'),
  ),
  [LinkType.YouTube]: external(
    1000,
    `${socialSite('youtube')}/channel/QuorvelSportsbook`,
    copy('footer.followQuorvel.youtube'),
  ),
  [LinkType.Snapchat]: external(1000, `${socialSite('snapchat')}/add/quorvel`, copy('footer.followQuorvel.snapchat')),
};

const companyLinks: LinkTable = {
  [LinkType.Careers]: external(1001, `${mainSite}/careers`, copy('footer.key.careers')),
  [LinkType.Security]: external(1002, `${mainSite}/security`, copy('footer.key.security')),
  [LinkType.PrivacyPolicy]: inApp(1003, RouteNames.PRIVACY, copy('footer.key.privacyPolicy')),
  [LinkType.PressAndMedia]: external(
    1004,
    `https://press.${requiredSetting('USA_DOMAIN')}/`,
    copy('footer.key.pressAndMedia'),
  ),
  [LinkType.TermsAndConditions]: external(4, '/terms', copy('footer.key.termsAndConditions'), persistent),
  [LinkType.AcceptTermsAndConditions]: external(4, '/accept-terms', copy('footer.key.termsAndConditions'), persistent),
};

const odds = (type: keyof typeof sportRoutes | keyof typeof teamRoutes, title: string) => ({
  [type]: external(1000, { ...sportRoutes, ...teamRoutes }[type], title),
});
const oddsLinks: LinkTable = {
  ...odds(LinkType.NFLOdds, copy('footer.sportsbookOdds.nfl')),
  ...odds(LinkType.NBAOdds, copy('footer.sportsbookOdds.nba')),
  ...odds(LinkType.MLBOdds, copy('footer.sportsbookOdds.mlb')),
  ...odds(LinkType.NHLOdds, copy('footer.sportsbookOdds.nhl')),
  ...odds(LinkType.SoccerOdds, copy('footer.sportsbookOdds.soccer')),
  ...odds(LinkType.GolfOdds, copy('footer.sportsbookOdds.golf')),
  ...odds(LinkType.UFCOdds, copy('footer.sportsbookOdds.ufc')),
  ...odds(LinkType.NascarAndF1Odds, copy('footer.sportsbookOdds.nascarAndF1')),
  ...odds(LinkType.TennisOdds, copy('footer.sportsbookOdds.tennisOdds')),
  ...odds(LinkType.BoxingOdds, copy('footer.sportsbookOdds.boxingOdds')),
  ...odds(LinkType.WNBAOdds, copy('footer.sportsbookOdds.WNBAOdds')),
  ...odds(LinkType.NFLTeamOdds, copy('footer.sportsbookOdds.nflTeam')),
  ...odds(LinkType.NBATeamOdds, copy('footer.sportsbookOdds.nbaTeam')),
};

/** The app's own links; the content service's quick links replace some of them. */
export const linkData: LinkTable = {
  ...betErrorAndAccountLinks,
  ...helpLinks,
  ...appLinks,
  ...socialLinks,
  ...companyLinks,
  ...oddsLinks,
};
