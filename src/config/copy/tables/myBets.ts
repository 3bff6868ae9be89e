export const myBets = {
  single: { title: 'Straight bet' },
  parlay: { title: '{count} leg parlay' },
  sgp: { title: 'Revo Vari Zazero™', finished: 'Finished' },
  sgpMulti: { title: '{count} leg Same Game Parlay+' },
  teaser: { title: '{count} leg {competition} teaser ({spreadOffset})' },
  roundRobin: { title: 'Round Robin by {size}s ({count} bets)' },
  results: { won: 'Won', lost: 'Lost' },
  void: 'Void',
  betDetails: {
    addToBetSlip: 'Add to betslip',
    deleteFromSaved: 'Delete',
    totalWager: 'TOTAL WAGER',
    placed: 'PLACED: {placedDate}',
    betId: 'BET ID: {betId}',
    betFee: 'BET FEE: {betFee}',
    reuse: { one: 'Reuse selection', other: 'Reuse selections' },
    returns: {
      defaultActive: 'TOTAL PAYOUT',
      roundRobinActive: 'POTENTIAL PAYOUT',
      won: 'WON',
      earlyWin: 'WON EARLY',
      lost: 'RETURNED',
      void: 'REFUNDED',
      cashout: 'CASHED OUT',
      voidWithToken: 'BONUS BET RETURNED',
      defaultSettled: 'RETURNED',
    },
    betTracking: {
      iconInformation: 'Track this bet',
      welcomeBanner: {
        title: 'Track your bets live',
        subtitle: 'Follow your bet without opening the app',
        generalMessage: 'Turn on tracking to see live updates on your lock screen.',
        cashoutMessage: 'To cash out, come back to My Bets.',
        contraintsMessage: 'There’s a limit to how many bets you can track at once.',
        buttonConfirmation: 'Got it',
      },
      firstBetTracked: {
        title: 'You’re tracking your first bet',
        lockScreenMessage: 'Check your lock screen for live updates.',
        contraintMessage: 'There’s a limit to how many bets you can track at once.',
      },
      betLimitReached: {
        title: 'Tracking limit reached',
        limitHitMessage: 'You can track up to 5 bets at once.',
        addBetMessage: 'To track this bet, stop tracking another one first.',
      },
      betLimitPerEventReached: {
        title: 'Tracking limit reached',
        message: 'You’re already tracking a bet on this game. Stop tracking it to track this one.',
      },
      swapBetBanner: {
        title: 'Track this bet instead?',
        message: 'You can track one bet at a time. If you track this one, we’ll stop tracking the other.',
      },
    },
  },
  deadHeat: { description: 'Dead heat' },
  deadHeatHelpModal: {
    neutral: 'How dead heats work',
    body: 'More selections tied than there were places left. They share these places: when five tie for the last two, two fifths of your wager is paid at full odds, and the rest is lost.',
  },
  defaultBet: {
    betTitle: 'Bet placed',
    placed: 'PLACED: {placedDate}',
    updateMessage: 'Update the app to see the details of this bet.',
  },
  error: { heading: 'We couldn’t load your bets', tryAgain: 'Try again' },
  olderBetsModalTitle: '{state} bets before {launchDate}',
  otherStateModalTitle: '{state} bets',
  stateFilter: 'Bets placed in',
  cashoutFilter: {
    all: 'All open bets',
    cashout: 'With cash out',
    none: 'None of your open bets can be cashed out right now.',
  },
  sorting: {
    SORT_PLACEMENT_DESC: 'Newest first',
    SORT_PLACEMENT_ASC: 'Oldest first',
    SORT_START_TIME_ASC: 'Starting soonest',
  },
  rewards: {
    betBackToken: {
      tokenPayout: '{amount} bonus bet returned',
      button: {
        useToken: 'Use Bet Back Token',
        disabledPreLive: 'Bet Back Token available once the game is live',
        disabledGeolocation: 'Verify your location first',
      },
    },
    noSweatToken: {
      lostBetInfo: 'Your bet lost, but your No Sweat Token gets you a bonus bet.',
      voidBetInfo: 'Your bet was voided and your wager refunded, so there’s no bonus bet.',
    },
  },
  playerProps: { label: 'Current {statType}:' },
  share: { buttonTitle: 'Share Bet' },
  viewRacingBets: {
    title: 'Looking for your racing bets?',
    body: 'You’ll find them in Quorvel Racing.',
    linktext: 'View racing bets',
  },
};

export const betTracking = {
  permissionPrompt: {
    title: 'Track Your Bet Live',
    message:
      "To receive live updates on your placed bet's progress, please enable 'Live Activities' in the app's settings.",
    buttons: { positive: 'Open Settings', neutral: 'Cancel' },
  },
};

export const betProgress = { accessibilityLabel: 'Current bet progress:' };

export const betList = { noItems: { title: 'No bets available', description: 'Please check back later' } };

export const savedBetsContainer = {
  modal: {
    HeaderOne: 'Saved For Later',
    bodyOne: 'You can save your bets and place them later.',
    bodyTwo: 'Tap the bookmark to save a bet. The bet will be deleted from your betslip.',
    bodythree: 'To view your saved bets, go to My Bets and tap Saved',
    bodyFour: "When you're ready, add the saved bet back to your betslip. Remember to check if the odds have changed.",
    mainButton: 'Got it',
  },
  savedBetTab: { invalidSavedBetLegsMessage: 'Selection(s) below cannot be added to betslip' },
};

export const cashout = {
  button: {
    available: 'Cash out {formattedValue}',
    availableExperiment1: 'Cash out early to get {formattedValue}',
    availableExperiment2Subtext: 'Settle bet now and get cash',
    awaited: 'Cash out',
    unavailable: 'Cash out unavailable',
    requesting: 'Cashing out',
  },
  confirmDialog: {
    title: 'Cashout?',
    message: 'Youʼll get {formattedValue} if you cash out and settle your bet now.',
    buttons: { positive: 'Cashout {formattedValue}', negative: 'Cancel', neutral: 'Howʼs it work?' },
  },
  error: {
    generalError: { title: 'Cashout unavailable', message: 'Please try again shortly.', button: 'Okay' },
    invalidQuote: {
      title: 'Cashout amount changed',
      message: 'Youʼll get {formattedValue} if you cash out and settle your bet now.',
      buttons: { positive: 'Cashout {formattedValue}', neutral: 'Cancel' },
    },
    marketSuspended: {
      title: 'Cashout unavailable',
      message: 'One or more of your selections is currently suspended.',
      button: 'Okay',
    },
    notEligible: { title: 'Cashout unavailable', message: 'This bet canʼt be cashed out.', button: 'Okay' },
    betClosed: {
      title: 'Bet not cashed out',
      message: 'Your bet was settled before your cash out went through.',
      button: 'Okay',
    },
    stillOpen: {
      title: 'Bet not cashed out',
      message: 'Your cash out didn’t go through. If your bet is still open, you can cash it out again.',
      button: 'Okay',
    },
    sessionEnded: {
      title: 'Your cash out isn’t confirmed',
      message: 'Your session ended before we heard back. Log in and look for your bet in My Bets.',
      button: 'Okay',
    },
  },
  accessibility: { image: 'Cash out available', done: 'Cashed out for {formattedValue}' },
};

export const shareBet = {
  title: 'Share Bet',
  shareMessage: 'Check out my bet on Quorvel Sportsbook!',
  shareButtons: {
    message: 'Message',
    facebook: 'Facebook',
    x: 'X',
    whatsapp: 'WhatsApp',
    email: 'Email',
    accessibilityLabel: 'Share to: {platform}',
  },
  actions: {
    more: { label: 'More', accessibilityLabel: 'More ways to share' },
    copyImage: {
      label: 'Copy image',
      accessibilityLabel: 'Copy an image of this bet',
      copied: 'Copied!',
      error: 'Copy failed',
    },
    copyLink: { label: 'Copy link', accessibilityLabel: 'Copy a link to this bet', copied: 'Copied!' },
  },
  appNotInstalledError: {
    title: '{platform} not installed',
    body: '{platform} is not installed on your device.',
    accept: 'Got it',
  },
  webAlert: { title: 'Share your bet!', copyLink: 'Copy link!' },
  holdingScreen: {
    header: 'Want to tail this bet?',
    linkDescription:
      "You'll be taken to the Quorvel Sportsbook to view this shared bet. If you don't already have the app, you'll be prompted to download it first.",
    deeplinkButton: { label: 'View bet on Quorvel Sportsbook', title: 'View bet on Quorvel Sportsbook' },
  },
  errorAlert: {
    title: 'Bet Sharing Failed',
    body: 'An error occurred while trying to share your bet. Please try again.',
    ok: 'OK',
  },
  icons: {},
};
