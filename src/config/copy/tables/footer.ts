export const footer = {
  backToTop: 'Back to top',
  wvLottery:
    'This site has been authorized by the West Virginia Lottery for use by registered users physically present in West Virginia.',
  licenceRegulation: 'Licence and Regulation logo',
  about: {
    register: 'Register',
    promotions: 'Promotions',
    support: 'Support',
    aboutUs: 'About Us',
    howToBet: 'How to Bet',
    responsibleGaming: 'Responsible Gaming',
    californiaPrivacy: 'Your California Privacy Rights',
    manageCookiePreferences: 'Manage Cookie Preferences',
    personalInformation: 'Do Not Sell or Share My Personal Information',
    allSports: 'All Sports',
    accessibility: 'Accessibility',
  },
  betError: {
    overLossLimit: 'View Limits',
    invalidProtectionStatus: 'Self Exclusion',
    viewFullBettingGuide: 'Sports Betting Guide',
  },
  cashout: { howItWorks: 'Howʼs it work?' },
  quorvelApps: {
    fantasyIOS: 'Fantasy (iOS)',
    fantasyAndroid: 'Fantasy (Android)',
    sportsbookIOS: 'Sportsbook (iOS)',
    sportsbookAndroid: 'Sportsbook (Android)',
  },
  sportsbookOdds: {
    nfl: 'NFL Odds',
    nba: 'NBA Odds',
    mlb: 'MLB Odds',
    nhl: 'NHL Odds',
    ncaaf: 'College Football Odds',
    ncaab: 'College Basketball Odds',
    soccer: 'Soccer Odds',
    golf: 'Golf Odds',
    ufc: 'UFC Odds',
    nascarAndF1: 'NASCAR and F1 Odds',
    tennisOdds: 'Tennis Odds',
    boxingOdds: 'Boxing Odds',
    WNBAOdds: 'WNBA Odds',
    nflTeam: 'NFL Team Odds',
    nbaTeam: 'NBA Team Odds',
  },
  followQuorvel: { facebook: 'Facebook', X: 'X.com', instagram: 'Instagram', youtube: 'YouTube', snapchat: 'Snapchat' },
  key: {
    careers: 'Careers',
    security: 'Security',
    privacyPolicy: 'Privacy Policy',
    pressAndMedia: 'Press & Media',
    termsAndConditions: 'Terms and Conditions',
  },
  geoComply: { help: 'Contact support' },
  groupSites: {
    fantasy: 'Quorvel Fantasy',
    racing: 'Quorvel Racing',
    casino: 'Quorvel Casino',
    racingTV: 'Quorvel Racing TV',
    research: 'Quorvel Research',
    videoChannel: 'Quorvel Videos',
    headToHead: 'Quorvel Head-to-Head',
    houseRules: 'House Rules',
    projections: 'Quorvel Projections',
  },
};

export const seoFooter = {
  default:
    'Bet on {competitionName} at Quorvel Sportsbook. Find the latest odds, from moneylines and spreads to totals, props, and futures.',
  competition: {
    tab: 'Bet on {competitionName} at Quorvel Sportsbook. Compare the latest {sportName} odds under {tabName}, then build your betslip with straight bets and parlays.',
  },
  sport: {
    tab: 'Bet on {sportName} at Quorvel Sportsbook. Compare the latest odds under {tabName}, then build your betslip with straight bets and parlays.',
  },
  event: {
    default:
      '{eventName}, {eventDate} at {eventTime}. Find the latest odds for this matchup at Quorvel Sportsbook, from the moneyline and spread to totals and props.',
    tab: '{eventName}, {eventDate} at {eventTime}. Find the latest {tabName} odds for this matchup at Quorvel Sportsbook.',
  },
};
