export const betNow = {
  locationNotVerified: 'Location not verified',
  downloadGeoComplyToBet: 'Verify Location',
  loginToBet: 'Log in or join to bet',
  enterWagerToBet: 'Enter wager amount',
  maxPayoutExceeded: 'Payout exceeded {maxPayout}',
  depositToBet: { one: 'Deposit to place bet', other: 'Deposit to place bets' },
  wagersOutOfSight: { onAll: 'On all selections together: {wager}', inList: 'In the list above: {wager}' },
  charge: {
    plain: 'Total charge: {charge}',
    withFees: 'Total charge: {charge} ({fees} in fees)',
    bonusFundsSuffice: 'Turn on your bonus funds and you need no deposit',
  },
  acceptToBet: { one: 'Accept and place bet', other: 'Accept and place bets' },
  placeBet: { one: 'Place ${totalWager} bet', other: 'Place {wageredBetCount} bets for ${totalWager}' },
  tryAgain: { one: 'Try ${totalWager} bet again', other: 'Try {wageredBetCount} bets for ${totalWager} again' },
  acceptToTryAgain: { one: 'Accept and try bet again', other: 'Accept and try bets again' },
  subtitle: {
    toWin: 'To win: ${totalToWin}',
    toWinBoosted: 'To win: ${totalToWin} boosted',
    tryAgain: 'You’ll only pay once',
    winLowerThanTotalCharge: 'Win lower than charge',
  },
};

export const betslipErrorDialog = {
  insufficientFunds: {
    heading: 'Not enough funds',
    body: 'Please add funds to your account to place this bet',
    buttonText: 'Add Funds',
    dismissButtonText: 'Dismiss',
  },
  invalidProtectionStatus: {
    heading: 'Betting not permitted',
    body: 'Betting has been disabled for your account. If this is not correct please contact Customer Support.',
    buttonText: 'More Information',
  },
  overLossLimit: {
    heading: 'Limit reached',
    body: 'Youʼve reached the limit you set on how much money youʼre comfortable losing. You can change this limit in your account settings.',
    buttonText: 'View Limits',
    dismissButtonText: 'Dismiss',
  },
  overStakeLimit: {
    heading: 'Limit reached',
    body: 'Youʼve reached the limit you set on how much you can wager over a specific time period. You can change this limit in your account settings.',
    buttonText: 'View Limits',
    buttonHref: 'about:blank/#stake-limit-reached',
    dismissButtonText: 'Dismiss',
  },
  accountSuspended: {
    heading: 'Betting disabled',
    body: 'Betting is disabled for your account. If you think this is a mistake, contact our Support Team',
    buttonText: 'Contact Support',
    dismissButtonText: 'Dismiss',
  },
  generalError: {
    heading: 'Something went wrong',
    body: 'No funds have been deducted from your account.',
    buttonText: 'Okay',
  },
  eligibilityError: {
    heading: 'Eligibility issue',
    noFundsDeducted: 'No funds have been deducted from your account.',
    buttonText: 'Okay',
  },
  suspended: { heading: 'Bet not placed', body: 'Betting is temporarily suspended for this. Try again soon.' },
  invalidBetType: { heading: 'Bet not placed', body: 'Something changed with your selections. Try again soon.' },
  priceChange: {
    heading: 'Bet not placed',
    body: 'The odds changed on 1 or more of your selections. Review the new odds and place the bets again.',
    buttonText: 'Got it',
  },
  contactSupport: { buttonText: 'Contact Support', buttonHref: 'about:blank/#customer-support' },
  handicapNotAvailable: { heading: 'Bet not placed', body: 'Your bet wasn’t placed because the line changed.' },
  notTaken: {
    heading: 'Bet not placed',
    body: 'This bet didn’t reach us. No funds have been deducted from your account.',
  },
  offline: {
    heading: 'Youʼre offline',
    body: 'Your bet wasn’t sent. Check your internet connection and try again.',
  },
  unseenFee: {
    heading: 'Bet not placed yet',
    body: 'A fee applies to this bet. Check the total, then place your bet.',
  },
  loggedOut: {
    heading: 'Log in to place your bet',
    body: 'Your session has ended, so your bet wasn’t placed. No funds have been deducted from your account.',
    buttonText: 'Log in',
    dismissButtonText: 'Dismiss',
  },
  location: {
    heading: 'We couldn’t verify your location',
    body: 'Your bet wasn’t placed, and no funds have been deducted from your account. We’re checking your location again. Once it’s verified, place your bet again.',
  },
  oddsDecreased: {
    heading: 'Odds decreased',
    body: 'The odds on one or more of your bets decreased.',
    button1Text: 'Review changes',
    button2Text: 'Always accept odds changes',
  },
  rewards: {
    heading: 'Bet not placed',
    buttonText: 'Okay',
    expired: {
      bonusbets: { body: 'Your bet wasn’t placed because one or more of your Bonus Bets expired.' },
      profitboosts: { body: 'Your bet wasn’t placed because one or more of your profit boosts expired.' },
      rewards: { body: 'Your bet wasn’t placed because one or more of your rewards expired.' },
    },
    constraints: { body: 'One or more of your rewards isn’t eligible. Please review your selections and try again.' },
  },
  termsNotAccepted: {
    heading: 'New Terms of Use',
    body: 'Your bet wasn’t placed because you have not accepted our latest Terms of Use. Please review and agree to the new Terms of Use and Privacy Policy.',
    buttonText: 'Terms of Use',
  },
  requestedFeeNotAvailable: {
    heading: 'Oops! Something went wrong',
    body: 'Looks like we ran into a temporary issue. We cannot place this bet right now, please come back later and try again.',
    buttonText: 'Got it',
  },
};

export const unansweredBets = {
  title: '${wager} on {names}',
  titleWithMore: '${wager} on {names} and {more} more',
  unknown: {
    heading: 'Still checking your bet',
    body: 'We haven’t heard back yet whether it was placed. We’ll tell you as soon as we know. If you try again here meanwhile, you’ll only pay once.',
    button: 'Okay',
  },
  missing: {
    heading: 'Your bet isn’t placed yet',
    body: 'This bet hasn’t gone through so far. If you still want it, try again here: you’ll only pay once.',
    button: 'Okay',
  },
  further: {
    heading: 'Your last bet isn’t confirmed yet',
    body: 'It may still be placed. If you go on, you may end up with both bets.',
    buttons: { positive: 'Place this bet too', negative: 'Not now' },
  },
  answeredMeanwhile: {
    heading: 'This bet isn’t placed',
    body: 'We heard back about an earlier bet first. If you still want this one, try again.',
    button: 'Okay',
  },
};
