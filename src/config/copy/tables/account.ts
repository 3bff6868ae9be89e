export const account = {
  balanceTitle: 'Balance',
  showBalance: 'Show balance',
  addFunds: 'Add funds',
  deposit: 'Deposit',
  withdraw: 'Withdraw',
  login: 'Log in',
  join: 'Join now',
  justJoin: 'Join',
  depositNow: 'Deposit now',
  logout: 'Log out',
  balance: {
    header: {
      balance: 'Playable balance',
      balanceLegacy: 'PLAYABLE BALANCE',
      bonus: 'BONUS',
      hide: 'Hide',
      show: 'Show',
      setUpSecondStep: 'Set up two-step log-in to see it',
      unavailable: 'Unavailable',
    },
    tooltip: {
      fundsBody: 'These are all the funds you can play in Sportsbook.',
      sharedDepositsTitle: 'Shared deposits',
      sharedDepositsBody:
        'You can use the deposits made to Sportsbook, Casino, and Racing to play. Deposits made to Fantasy and Jostara appear in non-playable balances.',
      bonusesTitle: 'Bonuses',
      bonusesBody: 'You can use bonuses from Sportsbook only. All other bonuses appear in non-playable balances.',
      sharedWinningsTitle: 'Shared winnings',
      sharedWinningsBody: 'You can use any of your winnings across Quorvel.',
    },
    details: {
      deposit: 'Deposit',
      sharedDeposits: 'Shared deposits',
      bonus: 'Bonus',
      bonuses: 'Bonuses',
      viewBalanceDetails: 'View balance details',
      winnings: 'Shared winnings',
      balance: 'Playable balance',
      show: 'Show details',
      hide: 'Hide details',
    },
    sessionTime: 'Session time',
    sessionTimeLegacy: 'SESSION TIME',
  },
  casino: { playNow: 'Play now' },
  logoutSuccess: {
    label: 'Acknowledge logout success',
    title: 'Youʼre logged out',
    button: 'Got it',
    lastLogin: 'Last Login: {lastLogin}',
    duration: 'Session Duration {duration}',
  },
  responsibleGaming: {
    // The help line in pieces around its link. Pages show the region's own message in its place.
    part1: 'Gambling Problem? Call',
    part2: 'or visit',
    phoneNumber: '1-800-GAMBLER',
    sessionTime: 'Session time',
    lastLogin: 'Last login',
    alertText: 'Gambling Problem?\nCall 1-800-GAMBLER or visit www.1800gambler.net',
    href: { url: 'www.1800gambler.net', protocol: 'https://' },
  },
  rewards: { unavailable: 'Your rewards can’t be shown right now.' },
  emptyState: {
    title: 'Log in to view account',
    subtitle: 'You must be logged in to see account details',
    button: 'Log in or join now',
  },
  realityChecks: {
    acknowledgeButtonTitle: 'Got it',
    editButtonTitle: 'Edit Alerts and Limits',
    messageBody:
      'This alert is to help you play responsibly. You can do even more to manage your play by editing this alert and setting limits.',
    currentTimePrefix: ' The time is ',
  },
  titles: {
    preferences: 'Preferences',
    accountOverview: 'Account overview',
    transactionHistory: 'Transaction history',
    taxCenter: 'Tax center',
    dravikLoyalty: 'Tovra Casino Loyalty',
    responsibleGaming: 'Responsible gaming',
    helpAndSupport: 'Help & Support',
    activityStatement: 'Activity statement',
    accountSettings: 'Account settings',
    promotions: 'Promotions',
    setUserLimits: 'Set user limits',
    accessibility: 'Accessibility',
    offers: 'Offers',
    account: 'Account',
    accountBalance: 'Account balance',
    freePlaysAndMore: 'Free plays and more',
    playerProtection: 'Player protection',
    getSupport: 'Get support',
    wallet: 'Wallet',
    mySpend: 'My spend',
    new: 'New',
    vip: 'VIP',
    vipAccountManager: 'VIP Account Manager',
    vipExclusiveBenefits: 'Exclusive benefits',
    vipFAQ: 'FAQ',
  },
};

export const joinNowBanner = { title: 'Want to wager?', subtitle: 'Log in or join to get started.' };

export const session = {
  timeoutDialog: {
    title: 'Log back in?',
    message: 'Your session has ended. You may have been inactive for a while, or logged in on another device.',
    buttonText: 'Log back in',
    buttonLabel: 'Link to log back in',
    dismissButtonText: 'Dismiss',
    dismissButtonLabel: 'Dismiss modal',
  },
};

export const preferences = {
  screenName: 'Preferences',
  loggedOut: { title: 'Log in to set your preferences', subtitle: 'You must be logged in to see your preferences' },
  displayOdds: {
    title: 'Odds format',
    americanOdds: 'American Odds',
    decimalOdds: 'Decimal Odds',
    americanExample: '+100',
    decimalExample: '2.00',
  },
  darkMode: {
    title: 'Appearance',
    subtitle: 'Tap to select',
    useDefault: 'Use System Default',
    radios: { light: 'Light', dark: 'Dark' },
    alert: {
      title: 'Update required',
      message: 'To {modeMessage} please close and restart the app',
      modeMessage: { light: 'activate light mode', dark: 'activate dark mode', system: 'swap to system default' },
    },
  },
  oddsFormatInfoHelpModal: {
    header: 'Odds preferences',
    row1: 'For American odds, a negative number indicates the amount you must stake to make $100 profit, and a positive number indicates how much you might profit if you bet $100.',
    row2: 'Decimal odds is simply multiplying the amount you wish to bet by the Decimal odds offered – just remember that the return includes your stake.',
  },
  oddsChange: { title: 'Odds movement' },
  casino: { title: 'Casino', toggleMessage: 'Allow {vantroHubFeature} on homepage' },
};

export const support = {
  surveyAlert: {
    surveyTitle: 'Want to provide feedback on your chat?',
    surveyDescription: 'A 10-second survey helps our support team improve.',
    modalTitle: 'Customer Survey',
    buttons: { openSurvey: 'Yes', closeSurvey: 'No' },
  },
};
