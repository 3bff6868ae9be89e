import type { NamedRewardType } from '#/rewards/model/rewardKinds';
import type { TreeWith } from '../copyLookup';

/** Of a reward that a bet used; members have names of their own for some. */
interface RewardTags {
  tag: string;
  qvPro: { tag: string };
}

export const betslipRewards = {
  rewardsAvailableLabel: ' rewards available',
  oneRewardAvailableLabel: ' reward available',
  seeAllLabel: 'See all',
  swapLabel: 'Swap',
  appliedLabel: 'Applied',
  expiry: {
    expiryLabelDelimiter: ' | ',
    expiryLabel: 'expires: ',
    expiryTimeHour: ' hour',
    expiryTimeHours: ' hours',
    expiryTimeMinute: ' min',
    expiryTimeMinutes: ' mins',
  },
  bonusFunds: {
    title: 'Bonus funds',
    description: "Can't be used with promos or rewards",
    value: '${amount}',
    helpModal: {
      header: 'Bonus Funds',
      subtitle: 'The Basics',
      secondaryButton: 'Betting Guide',
      body: {
        row1: 'Bonus funds are free cash you can bet with!',
        row2: "Bets that use bonus funds won't be eligible for promotions.",
        row3: 'For a promotion to apply, switch off the bonus funds toggle and opt into the promotion.',
      },
    },
  },
  BONUS_BET: {
    remaining: 'remaining ',
    tag: 'bonus bet',
    pluralTag: 'bonus bets',
    qvPro: { tag: 'bonus bet' },
    betslip: {
      drawer: { sectionHeading: 'Bonus Bets', rowTitle: 'Use Bonus Bet:' },
      multipleTitle: 'Add a Bonus Bet',
      title: 'Bonus Bet:',
      label: 'Bonus Bet',
      value: '${amount}',
      selections: '{amount} selections',
      cashoutBonusBetStakeNotice: 'BONUS BET STAKE NOT INCLUDED',
    },
  },
  EARLY_WIN: {
    tag: 'EARLY WIN',
    betReceipt: { formattedValue: '{amount} UP TO WIN' },
    qvPro: { tag: 'early win' },
    swapCTA: { accessibilityLabel: 'swap early win: ' },
  },
  PROFIT_BOOST: {
    tag: 'profit boost',
    qvPro: { tag: 'pro profit boost' },
    betslip: {
      drawer: { sectionHeading: 'Profit Boosts', rowTitle: 'Use Profit Boost:' },
      title: 'Profit boost:',
      label: 'Profit Boost',
      value: '{amount}%',
    },
  },
  LIVE_PROFIT_BOOST: { tag: 'live profit boost', qvPro: { tag: 'pro live profit boost' } },
  BET_BACK: { tag: 'bet back token', qvPro: { tag: 'bet back token' } },
  BOOST_BUILDER: {
    tag: 'boost builder',
    qvPro: { tag: 'pro boost builder' },
    betslip: { label: 'Boost Builder', value: '{amount}%' },
  },
  SWEEPSTAKE: { tag: 'sweepstakes entry', qvPro: { tag: 'sweepstakes entry' } },
  NO_SWEAT: { tag: 'no sweat token', qvPro: { tag: 'pro no sweat token' } },
  inUse: { available: ' available ', selected: 'selected', inUse: 'in use' },
  qvPro: { reward: 'Quorvel Pro Reward' },
  accessibility: {
    informationButton: 'More information button.',
    singleRewardAvailable: '{reward} available.',
    singleRewardApplied: '{reward} applied.',
    multipleRewardsAvailable: '{amount} rewards available, see all.',
    multipleRewardApplied: '{reward} applied, swap',
    bonusBetRemainingValue: 'Right facing arrow: remaining ${bonusBetRemainingValue}.',
    bonusBetRemainingArrow: 'Right facing arrow.',
    rewardDrawerRadioButton: 'Radio button: {isSelected}.',
    rewardDrawerExclusiveRewardLogo: 'Exclusive Reward Logo',
  },
} satisfies TreeWith<Record<NamedRewardType, RewardTags>>;

export const rewardsView = { yourRewards: 'Your rewards', casinoBonus: 'Casino bonus', racingBonus: 'Racing bonus' };

export const rewardsRestrictions = {
  annotation: {
    BONUS_BET: { available: 'Bonus Bet available' },
    PROFIT_BOOST: { available: 'Profit Boost available' },
    LIVE_PROFIT_BOOST: { available: 'Live Profit Boost available' },
    BOOST_BUILDER: { available: 'Boost Builder available' },
    EARLY_WIN: { available: 'Early Win available' },
    NO_SWEAT: { available: 'No Sweat Token available' },
    BET_BACK: { available: 'Bet Back Token available', subCopy: 'Use it to swap an open bet for a bonus bet' },
    // While a campaign runs, its own title goes before the general name.
    SWEEPSTAKE: { available: 'Sweepstakes Entry available', campaignAvailable: '{suffix} available' },
  } satisfies TreeWith<Record<NamedRewardType, { available: string }>>,
};

export const promotions = {
  moreInfoButtonText: 'More info',
  expirySubText: 'EXPIRES IN:',
  expirySubTextChooseYourReward: 'CLAIM BY:',
  loginButtonText: 'Log in',
  optInButtonText: 'Opt in',
  disabledOptInButtonText: 'Opted in',
  promosAvailable: 'Promos Available, tap to opt in',
  accessibilityLabel: 'Promotion {position} of {totalItems}, {label}',
  promoTagTextPostOptIn: 'Tap for more info',
  promoTagTextSeveral: '{count} promos',
  promosModalTitle: 'Promos',
  modalCloseButtonOverride: 'Close',
  geoLocationNotVerifiedOptInButtonText: 'Verify Location',
  optInWithAppButtonText: 'Opt in with the app',
  tags: { accepted: 'ACCEPTED', awarded: 'BONUS AWARDED', comingSoon: 'COMING SOON' },
  optInError: {
    title: 'Opt in failed',
    message:
      'Something went wrong and we couldn’t opt you into that promotion. Please try again or contact support if it still doesn’t work.',
    acknowledgeButtonText: 'Got it',
  },
  quorvelPro: {
    modalTitle: 'Quorvel Pro',
    learnMore: 'Learn more',
    unableToVerifiyLocation: {
      title: 'Unable to verify location',
      body: 'Please verify your location to use Quorvel Pro',
      button: 'Go back',
    },
    emptyState: {
      title: 'Log in to view Quorvel Pro',
      subtitle: 'You must be logged in to access Quorvel Pro',
      button: 'Log in or join now',
    },
    unableToFetchProgramContent: {
      title: "We couldn't load Quorvel Pro",
      body: 'Please try again later.',
      button: 'Back',
    },
  },
  timer: {
    day: 'DAY',
    dayAccessibility: 'day',
    hours: 'HRS',
    hoursAccessibility: 'hours',
    minutes: 'MIN',
    minutesAccessibility: 'minutes',
    seconds: 'SEC',
    secondsAccessibility: 'seconds',
    specialOffer: 'Special offer!',
    endingSoon: 'Ending soon!',
    expiresIn: 'Expires in',
  },
};

export const referAFriend = {
  navBarTitle: 'Refer A Friend',
  emptyState: {
    title: 'Log in to refer a friend',
    subtitle: 'You must be logged in so we can generate your unique referral link.',
    button: 'Log in or join now',
  },
};
