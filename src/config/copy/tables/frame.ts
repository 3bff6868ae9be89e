export const app = {
  copyright: '© Quorvel US LLC, {year}',
  copyrightCanada: '© Quorvel Canada Inc., {year}',
  copyrightPuertoRico: '© Quorvel Puerto Rico LLC, {year}',
  swipeToDelete: 'Delete',
  districtTerm: 'state',
  dialogMessages: {
    INVALID_COUNTRY: {
      title: 'Whoops',
      message: 'Unfortunately you are in a country where the Quorvel Sportsbook App cannot be used.',
    },
    ANSWERED_TOO_LATE: {
      title: 'That was too late',
      message: '“{answer}” was not carried out. If you still want it, please start again.',
      neutral: 'Okay',
    },
    BET_PLACEMENT_SELECTIONS_LIMIT_DIALOG_ID: {
      title: 'Thatʼs too many',
      message: 'You can make up to {limit} bet selections at a time. Change your selections or view your betslip.',
      positive: 'View Betslip',
      neutral: 'Change Selections',
      desktopNeutral: 'Dismiss',
    },
    DEEPLINK_SELECTIONS_LIMIT_DIALOG_ID: {
      title: 'Thatʼs too many',
      message: 'You can make up to {limit} bet selections at a time.',
      positive: 'View Betslip',
      neutral: 'Dismiss',
      desktopNeutral: 'Dismiss',
    },
    BET_PLACEMENT_SELECTIONS_ERROR_DIALOG_ID: {
      title: 'Selection not added',
      message: 'Your selection was not added to the betslip due to a network issue, or it is no longer available.',
      someTitle: 'Some selections not added',
      someMessage: 'Part of this bet is no longer available. The other selections are on your betslip.',
      neutral: 'Okay',
    },
  },
  tabs: {
    home: 'Home',
    allSports: 'All Sports',
    myBets: 'My Bets',
    refer: 'Refer',
    live: 'Live Now',
    account: 'Account',
    casino: 'Casino',
    racing: 'Racing',
    explore: 'Explore',
    h20: 'H2.0',
    promos: 'Promos',
    pulse: 'The Pulse',
    popular: 'Popular',
  },
  unansweredStart: {
    title: 'Can’t reach Sportsbook',
    description: 'Check your internet connection. We’ll keep trying.',
  },
  noInternetConnection: {
    banner: 'No internet connection',
    screen: { title: 'Youʼre offline', description: 'Check your internet connection and try again' },
  },
  responsibleGamingLogo: { alt: 'Responsible Gaming' },
  supportDebug: { version: 'Version' },
  tags: { new: 'NEW' },
};

export const accessibility = {
  selectionUnavailable: 'selection unavailable',
  skipToMainContent: 'skip to main content',
  transferBanner: 'Transfer Banner',
  itemSelected: 'Selected',
  rewardsAvailable: '{bonusBetsCount} rewards available',
  information: 'More information',
  informationWithPrefix: '{prefixText} more information',
  referAFriend: 'Refer A Friend',
  showMoreSelections: 'Show more selections',
  showLessSelections: 'Show fewer selections',
  navigateBack: 'Go back',
  header: {
    balance: 'Balance {balance}',
    login: 'Log into Sportsbook',
    join: 'Join Quorvel Sportsbook',
    quorvelLogo: 'Quorvel Sportsbook',
    partnerLogo: 'Brand partner of state',
    homeTab: 'Home',
    casino: 'Casino',
    account: 'Account',
    imageAltText: 'Quorvel Sportsbook logo',
    qvPro: 'Quorvel Pro',
  },
  floatingButton: { homeContent: 'Play Blackjack Vantro' },
};

export const modal = {
  backButton: { title: 'Back' },
  closeButton: { title: 'Close', titleAlt: 'Exit', label: 'Close modal window' },
  doneButton: { title: 'Done' },
  okButton: { title: 'OK' },
  accessibilityLabel: { doneButton: 'Close notifications, return to home' },
  availability: { title: 'AVAILABLE TO PLAY' },
};

export const select = { optionLabels: { cancel: 'Cancel' } };

export const allProducts = {
  allProducts: 'All Products',
  viewAllProducts: 'View All Products',
  viewAll: 'View All',
  explore: 'Explore Quorvel',
  unavailable: 'UNAVAILABLE',
  unavailableRegion: 'UNAVAILABLE IN {region}',
};

export const sidebar = {
  popularBetting: { title: 'Popular', linkAccessibiltyLabel: '{liveNow} {title}, {position} of {totalLinks}' },
  allSports: {
    title: 'All Sports',
    seo: {
      title: 'Sports Betting Odds on All Sports',
      description:
        'Every sport that you can bet on at Quorvel Sportsbook. Choose yours and find the latest odds on games, players and futures.',
    },
  },
  quickLinks: { title: 'Quick Links' },
};

export const tabs = {
  live: { title: 'Live' },
  tabNavigator: {
    SEOTitle: 'Betting Odds',
    excludedPages: { Football: 'football', Baseball: 'baseball', Basketball: 'basketball', 'Ice Hockey': 'ice-hockey' },
    excludedTabs: { Leagues: 'Leagues', 'All Leagues': 'All Leagues' },
  },
};

export const pageTitlesWeb = { live: 'Live', myBets: 'My Bets' };

export const logos = { partner: 'Partner logo' };

export const downloadNativeAppModal = {
  title: 'You need the app to bet',
  subtitle: 'To place a bet, download the Quorvel Sportsbook app.',
  firstButtonTitle: 'Download Quorvel Sportsbook',
  secondButtonTitle: 'Maybe later',
};

export const smartAppBanner = {
  title: 'Trying to place a bet?',
  subtitle: 'Get the app to start.',
  downloadAppCTA: 'Get',
};

export const pushNotificationPrompt = {
  titleLine1: 'Be in the know.',
  titleLine2: "Don't miss out.",
  description:
    'Get live game updates, betslip results, and limited-time promos — all with push notifications from Quorvel.',
  buttons: { enableAlerts: 'Enable alerts', skipForNow: 'Ask me later' },
  accessibility: {
    image: 'Push notifications',
    imageAlt: 'A phone that shows a notification from Quorvel',
    enableAlertsButton: 'Enable promotional alerts to receive notifications about limited-time offers',
    skipButton: 'Skip notification setup for now',
  },
};

export const debugStorage = {
  heading: 'Debug Storage',
  localStorage: {
    heading: 'Local Storage List',
    clearButton: 'Clear All',
    editor: { searchFilter: 'Filter Local Storage list', select: 'Please select a storage key to clear' },
  },
  nativeStorage: {
    heading: 'Native Storage List',
    clearButton: 'Clear All',
    editor: { searchFilter: 'Filter Native Storage list', select: 'Please select a storage key to clear' },
  },
};

export const alertBanner = {
  locationRestricted: 'You can’t bet from where you are',
  locationNotVerified: 'We couldn’t verify your location',
  savedBet: 'Bet saved',
  savedBetFailed: 'Bet not saved',
  savedBetFailedMaxBets: 'Bet not saved — too many saved bets',
  savedBetServerFailed: 'Bet not saved — try again',
  addToBetslipFailed: 'Bet not added to betslip — try again',
  deleteSavedBetFailed: 'Saved bet not deleted — try again',
  deleteSavedBetLegFailed: 'Selection not deleted — try again',
  cta: { findOutWhy: 'Find out why', viewSavedBets: 'View' },
};

/** Of what a customer has asked for, and that costs or gives something. */
export const undertakings = {
  unknown: {
    cashOut: 'Still checking your cash out',
    betBack: 'Still checking your Bet Back Token',
    savedBet: 'Still saving your bet',
    offer: 'Still checking your offer',
    card: 'Still checking your card',
    leg: 'Still checking your leg',
    groupBuild: 'Still starting your group build',
    message:
      'We haven’t heard back yet. While you’re here, we’ll tell you as soon as we know. If you leave, check when you’re back.',
  },
  missing: {
    cashOut: 'Your cash out hasn’t gone through yet',
    betBack: 'Your Bet Back Token hasn’t been used yet',
    savedBet: 'Your bet hasn’t been saved for later yet',
    offer: 'The offer isn’t yours yet',
    card: 'Your card hasn’t been turned yet',
    leg: 'Your group build hasn’t changed yet',
    groupBuild: 'Your group build hasn’t started yet',
    message: 'Something went wrong on the way. If you still want it, try again.',
  },
  done: {
    cashOut: 'Your bet was cashed out',
    betBack: 'Your Bet Back Token was used',
    savedBet: 'Your bet is saved',
    offer: 'The offer is yours',
    card: 'Your reward is here',
    leg: 'Your group build has changed',
    groupBuild: 'Your group build is ready',
  },
  button: 'Okay',
};
