import type { NamedRewardType } from '#/rewards/model/rewardKinds';
import type { TreeWith } from '../copyLookup';

/** What is said of every kind of reward. */
interface RewardTexts {
  account: { heading: string; amountSingular: string; amount: string };
  betslip: { label: string; drawer: { sectionHeading: string; rowTitle: string } };
  qvPro: { betslip: { drawer: { rowTitle: string } } };
  rewardsCard: { subtitle: string };
  chooseYourRewardPromo: { titleSingular: string; titleMulti: string };
  rewardHelpModal: { title: string; rows: object };
}

export const generosity = {
  BONUS_BET: {
    account: {
      heading: '{numOfRewards}',
      amountSingular: '{numOfRewards} Bonus Bet',
      amount: '{numOfRewards} Bonus Bets',
      expiryLabel: 'expires {date}',
    },
    betslip: {
      label: 'Bonus Bet',
      value: '${amount}',
      drawer: { sectionHeading: 'Bonus Bets', rowTitle: 'Use Bonus Bet' },
      selections: '{amount} selections',
      cashoutBonusBetStakeNotice: 'BONUS BET STAKE NOT INCLUDED',
    },
    qvPro: { betslip: { drawer: { rowTitle: 'Use Bonus Bet' } } },
    rewardsCard: { subtitle: 'Bonus Bet' },
    chooseYourRewardPromo: { titleSingular: '${value} Bonus Bet', titleMulti: '{numOfRewards} x ${value} Bonus Bets' },
    rewardHelpModal: {
      title: 'Bonus Bets',
      rows: {
        row1: 'Use a bonus bet in place of your own money.',
        row2: 'If your bet wins, you keep the winnings. The bonus bet itself isn’t returned.',
        row3: 'You can spend part of a bonus bet now and save the rest for later.',
      },
    },
  },
  PROFIT_BOOST: {
    account: {
      heading: 'Profit Boosts',
      amountSingular: '{numOfRewards} Profit Boost',
      amount: '{numOfRewards} Profit Boosts',
    },
    betslip: {
      label: 'Profit Boost',
      value: '{amount}%',
      drawer: { sectionHeading: 'Profit Boosts', rowTitle: 'Use Profit Boost' },
    },
    qvPro: { betslip: { label: 'Pro Profit Boost', drawer: { rowTitle: 'Use Pro Profit Boost' } } },
    rewardsCard: { subtitle: 'Profit Boost' },
    chooseYourRewardPromo: {
      titleSingular: '{percentage}% Profit Boost',
      titleMulti: '{numOfRewards} x {percentage}% Profit Boosts',
    },
    rewardHelpModal: {
      title: 'Profit Boosts',
      rows: {
        row1: 'A profit boost adds a percentage to the winnings of one bet.',
        row2: 'Apply it on your betslip before you place your bet.',
        row3: 'If your bet wins, you’re paid the boosted amount.',
      },
    },
  },
  LIVE_PROFIT_BOOST: {
    account: {
      heading: 'Live Profit Boosts',
      amountSingular: '{numOfRewards} Live Profit Boost',
      amount: '{numOfRewards} Live Profit Boosts',
    },
    betslip: {
      label: 'Live Profit Boost',
      value: '{amount}%',
      drawer: { sectionHeading: 'Live Profit Boosts', rowTitle: 'Use Live Profit Boost' },
    },
    qvPro: { betslip: { label: 'Pro Live Profit Boost', drawer: { rowTitle: 'Use Pro Live Profit Boost' } } },
    rewardsCard: { subtitle: 'Live Profit Boost' },
    chooseYourRewardPromo: { titleSingular: 'Live Profit Boost', titleMulti: '{numOfRewards} Live Profit Boosts' },
    rewardHelpModal: {
      title: 'Live Profit Boosts',
      rows: {
        row1: 'A live profit boost adds a percentage to the winnings of one live bet.',
        row2: 'Apply it on your betslip after the game has started.',
        row3: 'If your bet wins, you’re paid the boosted amount.',
      },
    },
  },
  BOOST_BUILDER: {
    account: {
      heading: 'Boost Builders',
      amountSingular: '{numOfRewards} Boost Builder',
      amount: '{numOfRewards} Boost Builders',
    },
    betslip: {
      label: 'Boost Builder',
      value: '{amount}%',
      drawer: { sectionHeading: 'Boost Builders', rowTitle: 'Use Boost Builder' },
      panel: { copyPart1: 'Add 1 more leg to get a ', copyPart2: '{percentage}% profit boost' },
    },
    qvPro: { betslip: { drawer: { rowTitle: 'Use Pro Boost Builder' } } },
    rewardsCard: { title: 'Boost Builder', subtitle: 'Profit Boost' },
    chooseYourRewardPromo: { titleSingular: 'Boost Builder', titleMulti: '{numOfRewards} Boost Builders' },
    rewardHelpModal: {
      title: 'Boost Builders',
      rows: {
        row1: 'The more legs you add to your parlay, the bigger your profit boost.',
        row2: 'Apply it on your betslip before you place your bet.',
        row3: 'If your bet wins, you’re paid the boosted amount.',
      },
      boostTable: { legs: 'Legs', percentage: 'Boost' },
    },
  },
  EARLY_WIN: {
    account: { heading: 'Early Wins', amountSingular: '{numOfRewards} Early Win', amount: '{numOfRewards} Early Wins' },
    betslip: {
      label: 'Early Win',
      value: '{amount} up',
      drawer: { sectionHeading: 'Early Wins', rowTitle: 'Use Early Win' },
      legSelector: {
        heading: 'Choose your Early Win leg',
        description: 'You can use your token on one leg of this bet.',
        infoHeading: 'How it works',
        infoBody:
          'If your team takes the lead shown on the reward, this leg wins right away, whatever the final score.',
        moneyLineLabel: 'Moneyline',
        oddsLabel: 'Odds',
        confirmButton: 'Confirm',
        cancelButton: 'Cancel',
      },
    },
    qvPro: { betslip: { drawer: { rowTitle: 'Use Early Win' } } },
    rewardsCard: { title: '{offset} up', subtitle: 'Early Win' },
    chooseYourRewardPromo: { titleSingular: 'Early Win', titleMulti: '{numOfRewards} Early Wins' },
    rewardHelpModal: {
      title: 'Early Wins',
      rows: {
        row1: 'Apply Early Win to a moneyline selection.',
        row2: 'If your team takes the lead shown on the reward, that selection wins right away.',
        row3: 'It still counts as a win if your team goes on to lose.',
      },
    },
  },
  NO_SWEAT: {
    account: {
      heading: 'No Sweat Tokens',
      amountSingular: '{numOfRewards} No Sweat Token',
      amount: '{numOfRewards} No Sweat Tokens',
    },
    betslip: { label: 'No Sweat Token', drawer: { sectionHeading: 'No Sweat Tokens', rowTitle: 'Use No Sweat Token' } },
    qvPro: { betslip: { drawer: { rowTitle: 'Use Pro No Sweat Token' } } },
    rewardsCard: { title: 'No Sweat', subtitle: 'Token' },
    chooseYourRewardPromo: { titleSingular: 'No Sweat Token', titleMulti: '{numOfRewards} No Sweat Tokens' },
    rewardHelpModal: {
      title: 'No Sweat Tokens',
      rows: {
        row1: 'Apply your token on your betslip before you place your bet.',
        row2: 'If your bet loses, you get your wager back as a bonus bet.',
        row3: 'If your bet wins, you’re paid as usual.',
      },
    },
  },
  BET_BACK: {
    account: {
      heading: 'Bet Back Tokens',
      amountSingular: '{numOfRewards} Bet Back Token',
      amount: '{numOfRewards} Bet Back Tokens',
    },
    betslip: { label: 'Bet Back Token', drawer: { sectionHeading: 'Bet Back Tokens', rowTitle: 'Use Bet Back Token' } },
    qvPro: { betslip: { drawer: { rowTitle: 'Use Bet Back Token' } } },
    rewardsCard: { title: 'Bet Back', subtitle: 'Token' },
    chooseYourRewardPromo: { titleSingular: 'Bet Back Token', titleMulti: '{numOfRewards} Bet Back Tokens' },
    rewardHelpModal: {
      title: 'Bet Back Tokens',
      rows: {
        row1: 'Use your token on an open bet in My Bets.',
        row2: 'Your bet ends and you get your wager back as a bonus bet, up to the value of the token.',
        row3: 'You can’t undo it once your bet has ended.',
      },
    },
    confirmationModal: {
      selectionModal: { rewardTitle: 'Bet Back Tokens', label: 'Use Bet Back Token', continue: 'Continue' },
      confirmationSheet: {
        informationTitle: 'How Bet Back works',
        informationSubtitle: { part1: 'Changed your mind about a bet?', part2: 'Swap it for a bonus bet.' },
        informationRows: {
          row1: 'You get your wager back as a bonus bet, up to the value of the token.',
          row2: 'Your bet ends now, so it can’t win anymore.',
          row3: 'You can’t undo this.',
        },
        totalWager: 'TOTAL WAGER',
        willBecome: 'Will become',
        maxTokenValue: 'MAX TOKEN VALUE',
        payout: '{payout} bonus bet',
        expires: 'Expires {expiryDate}',
        applyReward: 'Use token',
        dontUse: 'Don’t use',
        settleBetNow: 'Ends your bet now',
      },
    },
    failureDialog: {
      alertProperties: { alertTitle: 'Token not used', alertButton: 'Okay' },
      failureText: {
        generalFailure:
          'Something went wrong and we couldn’t use your token. Check your bet in My Bets, then try again.',
        betClosed: 'This bet is closed, so you can’t use your token on it.',
      },
    },
    receipt: {
      header: { betBackUsed: 'Bet Back Token used', betId: 'BET ID: {betId}', date: 'PLACED: {betPlacedDate}' },
      summary: { wager: 'Wager', bonusBetReturned: 'Bonus bet returned' },
      done: 'Done',
    },
  },
  SWEEPSTAKE: {
    account: {
      heading: 'Sweepstakes Entries',
      amountSingular: '{numOfRewards} Sweepstakes Entry',
      amount: '{numOfRewards} Sweepstakes Entries',
    },
    betslip: {
      label: 'Sweepstakes Entry',
      drawer: { sectionHeading: 'Sweepstakes Entries', rowTitle: 'Use Sweepstakes Entry' },
    },
    qvPro: { betslip: { drawer: { rowTitle: 'Use Sweepstakes Entry' } } },
    rewardsCard: { title: 'Sweepstakes', subtitle: 'Entry' },
    chooseYourRewardPromo: { titleSingular: 'Sweepstakes Entry', titleMulti: '{numOfRewards} Sweepstakes Entries' },
    rewardHelpModal: {
      title: 'Sweepstakes Entries',
      rows: {
        row1: 'Apply your entry on your betslip before you place your bet.',
        row2: 'Your bet enters you in the sweepstakes, whether it wins or loses.',
        row3: 'See the promotion for prizes and rules.',
      },
    },
  },
  USER_CASINO_BONUS: {
    account: { heading: 'Casino Bonus' },
    rewardsCard: { subtitle: 'Casino Bonus' },
    rewardsSheet: { cta: 'Play Casino', details: 'Use it on eligible casino games' },
  },
  USER_RACING_BONUS: {
    account: { heading: 'Racing Bonus' },
    rewardsCard: { subtitle: 'Racing Bonus' },
    rewardsSheet: { cta: 'Bet on races', details: 'Use it on eligible races' },
  },
  betslip: {
    available: 'rewards available',
    availableCount: '{amount} available',
    applied: 'Applied',
    remaining: 'remaining',
    seeAll: 'See all',
    swap: 'Swap',
    selectedTag: 'Selected',
    inUseTag: 'In use',
    amountInUseTag: '{amountInUse} of {amount}',
    labelEndExpiry: '{label} | Expires {expiry}',
    expiryDateLabel: 'Expires',
    expiryTimeLabel: 'Expires in',
    expiryTimeHours: 'hr',
    expiryTimeMinutes: 'min',
    drawer: { addReward: 'Add reward', dismiss: 'Don’t use' },
    accessibility: {
      toggle: 'Use this reward',
      drawer: {
        seeAll: '{amount} rewards available, see all',
        seeOne: '1 reward available, see all',
        swap: '{amount} rewards available, swap',
        multipleRewardApplied: '{reward} applied, swap',
      },
    },
    validate: {
      invalid: 'Enter a valid amount',
      minWager: 'Minimum wager {value}',
      maxWager: 'Max wager {value}',
      minWin: 'Minimum win {value}',
      maxWin: 'Max win {value}',
    },
  },
  chooseYourReward: {
    headerTitle: 'Choose your reward',
    seeRewards: 'See rewards',
    confirm: 'Confirm reward',
    confirmedBody: 'You’ll find it with your rewards and on your betslip.',
    body: 'Pick the reward you want, then confirm your choice.',
    moreInfo: 'More info',
    confirmedRewardCTA: 'Reward confirmed',
    promoAwardedText: 'Awarded',
    promoCardSeparatorText: 'OR',
  },
  qvPro: {
    checkout: { title: 'Join Quorvel Pro' },
    manage: { title: 'Manage Quorvel Pro' },
    interstitial: { accessibilityLabel: 'Close' },
    program: {
      updating: 'We’re updating your membership. This can take up to a day.',
      checkoutFailed: {
        title: 'Checkout didn’t open',
        message: 'Nothing has been charged. Please try again.',
        button: 'Okay',
      },
    },
    success: {
      title: 'You’re in',
      body: 'Welcome to Quorvel Pro. Your member rewards are waiting for you.',
      button: 'Start betting',
    },
  },
  games: {
    wildcard: {
      header: { title: 'Wildcard' },
      hubBanner: { accessibilityLabel: 'More about Wildcard' },
      singleWildcard: { accessibilityLabel: 'Card {position}' },
      gameDetails: {
        cardLoading: { title: 'Revealing your reward' },
        cardSelect: { title: 'Pick a card', description: 'There’s a reward behind the one you choose.' },
        cardRevealed: { title: 'You’ve won a {reward}' },
        error: {
          title: 'Something went wrong',
          description: 'We couldn’t load the game. Please try again later.',
          pickFailed: 'Your card wasn’t turned, so you can still pick one. Please try again later.',
          ctaCloseGame: 'Close game',
        },
      },
    },
  },
  promotionsHub: {
    rewards: 'Rewards',
    promotionsView: 'Promotion',
    yourPromotions: 'Your promotions',
    cta: 'Opt in to get more from your bets',
    loadMore: 'Load more',
    moreInfo: 'More info',
    pills: {
      allLabel: 'All',
      bonusBetLabel: 'Bonus Bets',
      profitBoostLabel: 'Profit Boosts',
      liveProfitBoostLabel: 'Live Profit Boosts',
      boostBuilderLabel: 'Boost Builders',
      noSweatLabel: 'No Sweat Tokens',
      betBackTokenLabel: 'Bet Back Tokens',
      sweepstakeLabel: 'Sweepstakes',
      casinoBonusLabel: 'Casino Bonus',
      racingBonusLabel: 'Racing Bonus',
    },
    promotionDetailsView: {
      stepsToQualify: 'Steps to qualify',
      completedSteps: 'Completed steps',
      remainingSteps: 'Remaining steps',
      completion: '{percentage}% complete',
      viewpromotionTermsAndConditions: 'View terms and conditions',
      hidepromotionTermsAndConditions: 'Hide terms and conditions',
    },
    rewardInformation: { closeButtonLabel: 'Got it' },
    rewardsBanner: {
      titleLineOne: 'Your rewards',
      titleLineTwo: 'Bonus bets and boosts',
      accessibility: { bonusBetsBalance: '{formattedValue} in bonus bets', rewardsCount: 'Rewards available: {count}' },
    },
    rewardsEmpty: { title: 'No rewards right now', subtitle: 'When you get one, it will show here' },
    rewardsLoggedOut: { body: 'Log in or join to see your rewards' },
  },
  rewardCard: {
    expires: 'expires: {expiry}',
    expired: 'expired',
    header: { expiredTag: 'Expired', expiringTag: 'Expiring soon', qvProTag: 'Quorvel Pro' },
    body: {
      accessibilityLabel: 'Condition {currentRestriction} of {totalNumRestrictions}: {text}',
      accessibilityLabelMinMax:
        'Condition {currentRestriction} of {totalNumRestrictions}: {minText}{separator}{maxText}',
      seeMore: 'See more',
    },
    detailModal: { title: 'Reward details' },
    informationModal: { label: 'How it works' },
  },
  rewardHelpModal: { subheading: 'The Basics', primaryButtonCopy: 'Got it', secondaryButtonCopy: 'Learn more' },
  rewardsSheet: { closeButtonNative: 'Close', selectedRewardAdditionInfo: { title: 'How it works' } },
  velmora: {
    banner: {
      message: 'Your loyalty rewards, all in one place',
      callToAction: 'View rewards',
      accessibilityLabel: 'View your Velmora loyalty rewards',
    },
    overlay: {
      title: 'Velmora',
      emptyState: {
        title: 'Log in to view Velmora',
        subtitle: 'You must be logged in to see your loyalty rewards',
        button: 'Log in or join now',
      },
    },
  },
  vip: {
    pageTitle: {
      SUMMARY: 'Quorvel VIP',
      SIGN_UP: 'Join Quorvel VIP',
      WELCOME: 'Welcome to Quorvel VIP',
      THANK_YOU: 'Quorvel VIP',
    },
    trackingEventPageName: {
      SUMMARY: 'VIP Summary',
      SIGN_UP: 'VIP Sign Up',
      WELCOME: 'VIP Welcome',
      THANK_YOU: 'VIP Thank You',
    },
    closeModal: 'Close',
    nextPageButton: 'Next',
    signUpButton: 'Sign up',
    landing: {
      message: 'You’re invited to join Quorvel VIP.',
      finalWords: 'It only takes a minute to join.',
      dotsAccessibility: 'Page {current} of {total}',
      bulletPoints: {
        title: 'Here’s what you get:',
        exclusiveOffers: { title: 'Exclusive offers', message: 'Rewards and promotions picked for you' },
        accountManager: { title: 'Your own account manager', message: 'Someone who knows you and your account' },
        fasterWithdrawals: { title: 'Faster withdrawals', message: 'Your winnings, sooner' },
      },
    },
    exclusiveOffers: {
      title: 'Exclusive offers',
      message: 'Get rewards and promotions picked for you.',
      bannerImageAccessibilityLabel: 'Exclusive offers for VIP customers',
    },
    accountManager: {
      title: 'Your own account manager',
      message: 'Have a question? Reach someone who knows you and your account.',
      bannerImageAccessibilityLabel: 'A VIP account manager',
    },
    fasterWithdrawals: {
      title: 'Faster withdrawals',
      message: 'Your withdrawals go to the front of the line.',
      bannerImageAccessibilityLabel: 'Faster withdrawals for VIP customers',
    },
    badge: { textPrimary: 'Quorvel VIP', textSecondary: 'By invitation only' },
    attestation: {
      attestations: {
        ownFunds: 'I bet with my own money, and with no more than I can afford',
        ownDecision: 'I’d like an account manager to get in touch with me',
        confirm: 'I confirm',
        decline: 'I don’t confirm',
        attestationErrorHeader: 'Something went wrong',
        attestationErrorBody: 'We couldn’t save your answer. Please try again.',
        attestationErrorContact: 'Contact support',
        attestationErrorClose: 'Dismiss error',
      },
    },
    welcomeInvitation: {
      bannerImageAccessibilityLabel: 'Invitation to Quorvel VIP',
      body_1: 'You’re in! We’re glad to have you.',
      body_2: 'Your account manager will contact you soon to get you started.',
      CTA: 'Done',
    },
    declineInvitation: { header: 'Thanks for letting us know', body: 'Your account stays just as it is.', CTA: 'Done' },
  },
} satisfies TreeWith<Record<NamedRewardType, RewardTexts>>;
