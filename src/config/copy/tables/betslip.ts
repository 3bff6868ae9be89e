export const betSlipContainer = {
  betInputs: { wager: 'Wager', toWin: 'To win', accessibilityLabel: '{title} amount' },
  straightBet: { toWin: 'To win' },
  betslipHeader: {
    backToBetslip: 'Back to betslip',
    balance: 'Balance: {balance}',
    title: { roundRobin: 'Round Robin', teasers: 'Teasers' },
    accessibilityLabel: {
      close: 'Close',
      closeHint: 'Takes you back to the previous screen',
      openHint: 'Your selections are listed below',
    },
    selectionsAccessibilityLabel: {
      one: '{count} selection on your betslip',
      other: '{count} selections on your betslip',
    },
  },
  betslipInfoModal: {
    screenTitle: 'Sports Betting Guide',
    neutral: 'Betting Guide',
    sgpBets: {
      header: 'Same Game Parlays',
      body: 'A Same Game Parlay combines selections from the same game into one bet. Every selection has to win for your bet to pay out.',
    },
    straightBets: {
      header: 'Straight bets',
      row1: 'A straight bet is a wager on a single selection.',
      row2: 'Each straight bet wins or loses on its own.',
    },
    trendingLegs: {
      header: 'Trending legs',
      row1: 'These are the legs other customers are adding to their Same Game Parlays for this game.',
    },
  },
  checkbox: { checked: 'Checked', unchecked: 'Unchecked' },
  combinedRRTeasers: { title: 'Round Robin & Teasers', tabTitles: { roundRobin: 'Round Robin', teasers: 'Teasers' } },
  fastBet: {
    expandFastBet: 'Show bet details',
    collapseFastBet: 'Hide bet details',
    seeAll: 'See all',
    wagerHint: 'Enter the amount you want to bet',
    deletedAllAnnouncement: 'All selections removed from your betslip',
  },
  odds: { default: 'Odds {displayPrice}', boosted: 'Odds boosted from {before} to {after}' },
  oddsChangeInfoHelpModal: { screenTitle: 'Sports Betting Guide' },
  oddsChangeToggleOffAlert: {
    title: 'Stop accepting odds changes?',
    message: 'If the odds change before your bet is placed, you’ll have to review and accept the new odds first.',
    remainAcceptedBtnText: 'Keep accepting',
    turnToggleOffBtnText: 'Turn off',
  },
  parlayCell: {
    title: 'leg parlay',
    sgpMultiTitle: 'leg Same Game Parlay+',
    sgpMultiNoLegTitle: 'Same Game Parlay+',
    sgpTitle: 'Same Game Parlay',
    sgpTitleWithLegs: 'leg Same Game Parlay',
    errorTitle: 'Parlay unavailable',
    removeLeg: 'Remove {selectionName}',
  },
  progressView: {
    PlacingBet: { single: 'Placing your bet', multi: 'Placing your bets', subheader: 'This should only take a moment' },
    PlacingLiveBet: { single: 'Placing your live bet', multi: 'Placing your live bets' },
    FetchingBetData: { title: 'Just a moment', subheader: 'We’re adding your selections to the betslip' },
  },
  roundRobin: {
    roundRobinBet: { byBetType: 'By {betTypeNumber}’s', numWagers: 'x{numWagers}' },
    warningViewMessage: 'Include 3 or more selections to place a Round Robin',
  },
  roundRobinHelp: {
    header: 'Round Robin',
    subtitle: 'The Basics',
    row1: 'A Round Robin turns 3 or more selections into a set of smaller parlays.',
    row2: 'Each parlay wins or loses on its own, so you can win even if one of your selections doesn’t.',
    row3: 'Your wager applies to each parlay in the set.',
  },
  runnerDetails: { suspended: 'Suspended', closed: 'Closed', notOfferedHere: 'Not offered here' },
  sameGameParlay: {
    accessibility: { selection: '{invalid} Selection {selection} of {numberOfSelections}, {runnerName}, {marketName}' },
    conflict: { error2: 'These selections can’t be combined. Remove some of them to bet on the rest together.' },
    details: { title: 'Revo Vari Zazero™', marketName: '{noOfLegs} SELECTIONS' },
    expander: {
      close: 'Hide Same Game Parlays',
      expand: 'Show Same Game Parlays',
      expandHint: 'Shows each Same Game Parlay as its own bet',
    },
    showMore: 'Show more',
    showLess: 'Show less',
  },
  savedBets: {
    label: 'Save for later',
    accessibility: { hint: 'Moves this bet from your betslip to your saved bets' },
    removeSavedLeg: 'Remove {selectionName} from your saved bet',
  },
  straights: {
    accessibility: {
      selection: '{invalid} {runnerName}, {marketName}, {playerProps}, {odds}, {eventName}, {dateTime}',
      playerProps: 'Current {playerProps}',
    },
    close: 'Hide straight bets',
    expand: 'Show straight bets',
    expandHint: 'Shows each selection as its own bet',
    removeselections: 'Remove all selections',
  },
  teasers: {
    betName: '{league} Teaser',
    points: '{points} pts',
    fewerPoints: 'Fewer points',
    morePoints: 'More points',
    newLine: 'Line with the Teaser {line}',
    errors: {
      maxNumberOfSelections: 'Too many selections for a Teaser',
      notEnoughSelections: 'Include 2 or more selections to place a Teaser',
      sameEventConflict: 'Selections from the same game can’t be combined in a Teaser',
    },
  },
  teasersHelp: {
    header: 'Teasers',
    subtitle: 'The Basics',
    row1: 'A Teaser combines 2 or more selections from the same league into one bet.',
    row2: 'You move every line in your favor in return for a smaller payout.',
    row3: 'Every selection has to win for your bet to pay out.',
  },
  trendingLegs: {
    accessibility: {
      expander: {
        header: 'Trending legs',
        close: 'Hide trending legs',
        expand: 'Show trending legs',
        expandHint: 'Shows popular legs to add to your Same Game Parlay',
      },
      infoIcon: 'Trending legs, More information',
    },
    emptyState: { title: 'No trending legs right now', subtitle: 'Check back later' },
    failed: 'Trending legs couldn’t be loaded',
  },
  v2: {
    sgpHeader: 'Same Game Parlays',
    straightsHeader: 'Straight bets',
    suspendedSectionLabel: 'These selections aren’t available right now',
    conflictsAlert: 'These selections can’t be combined: {suspendedOrClosedSelections}',
    suspendedOrClosedAlert: 'Some of your selections aren’t available right now',
  },
  accessibility: {
    overviewLabel: {
      parlay: 'Parlay with {numberOfSelections} selections',
      sgp: 'Same Game Parlay with {numberOfSelections} selections',
      sgpPlus: 'Same Game Parlay+ with {numberOfSelections} selections: {sgpLegs} {straightLegs}',
    },
  },
};

export const betActionButton = {
  goToBetslip: 'go to betslip',
  goToNamedBetslip: 'go to {betslipName} betslip',
  parlay: '{wager} {parlaySize} leg parlay wins {toWin}',
  betSlip: 'Betslip',
  single: '{wager} wins {toWin}',
  SGP: '{wager} SGP wins {toWin}',
  SGPMultiples: '{wager} SGP+ wins {toWin}',
  SGPSelectionsSummary: 'Includes: {quantity} selections',
  multiples: {
    prefix: 'Includes',
    SGP: '{quantity} Revo Vari Zazero™',
    SGPAbbreviated: '{quantity} SGP',
    trademark: 'trademark',
    SGPbets: { one: ' ', other: 'bets' },
    selection: { one: '+ 1 selection', other: '+ {quantity} selections' },
  },
};

export const betslipErrorText = {
  entry: 'Check your betslip',
  availability: 'The availability of your selections has changed.',
  unpriced: 'We couldn’t price your bets',
  cannotBeCombined: 'Some of your selections can’t be combined into a single parlay.',
  viewSelections: 'View selections',
  insufficientFunds: 'Insufficient funds to place bet',
  rewardLost: 'The reward you chose no longer applies',
  invalidProtectionStatus: 'Account disabled',
  accountSuspendedKYC: 'Account suspended',
  accountSuspended: 'Account suspended',
  accountSecurity: 'Account locked',
  odds: {
    increase: 'Odds have increased for your selection',
    decrease: 'Odds have decreased for your selection',
    multiple: 'Odds have changed for some of your selections',
  },
  handicap: {
    increase: 'The line has increased for your selection',
    decrease: 'The line has decreased for your selection',
    multiple: 'The line has changed for some of your selections',
  },
  handicapAndOdds: {
    multiple: 'The line and odds have changed for some of your selections',
    single: 'The line and odds have changed for your selection',
  },
};

export const emptyBetSlip = {
  straights: { title: 'Betslip empty', subtitle: 'Add selections to place bet' },
  roundRobin: { title: 'Round Robin unavailable', subtitle: 'Add 3 or more selections to place a Round Robin' },
  teasers: { title: 'Betslip empty', subtitle: 'Add 2 or more selections to place a Teaser' },
};

export const preLiveState = {
  message: {
    defaultBannerMessage: 'Betting will be available on December 1',
    defaultBetButtonMessage: 'Live on Dec 1st',
  },
};

export const rewardsView = { racingBonus: 'Racing bonus', casinoBonus: 'Casino bonus' };
