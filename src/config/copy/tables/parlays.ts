export const bettingOpportunity = {
  placedCount: '{placedCount} people placed',
  parlay: { heading: '{legCount} leg parlay' },
  sgp: { heading: '{legCount} leg Same Game Parlay', headingShort: '{legCount} leg SGP' },
  sgp_plus: {
    heading: '{legCount} leg Same Game Parlay+',
    sgpCount: '{sgpCount} Same Game Parlay bets',
    parlayCount: ' + {parlayCount} selections',
  },
  addToBetslip: {
    title: 'Add to betslip',
    titleWhenAdded: 'Added to betslip',
    subtitle: '$10 wager wins {winAmount}',
    accessibilityLabel: 'Add to betslip. $10 wager wins {winAmount}',
    accessibilityLabelOdds: 'Add to betslip. {price} Odds, $10 wager wins {winAmount}',
  },
  viewMoreLegs: {
    link: { one: 'View 1 more leg', other: 'View {legCount} more legs' },
    modalHeader: { parlay: 'Parlay', sgp: 'Same Game Parlay' },
    accessibility: { closeShowAllParlayLegsModal: 'Close Parlay', closeShowAllSGPLegsModal: 'Close Same Game Parlay' },
  },
  countDownTimer: {
    lessThan24Hours: 'STARTS IN {duration} HOURS',
    in1Hour: 'STARTS IN 1 HOUR',
    lessThan1Hour: 'STARTS IN {duration} MINUTES',
    in1Minute: 'STARTS IN 1 MINUTE',
  },
  edit: { title: 'Edit', accessibilityLabel: 'Edit Selections', accessibilitySwapSelection: 'Swap this selection.' },
  editable: {
    title: 'Edit Selections',
    addToBetslip: 'Add to betslip',
    legs: '{numOfLegs} Leg Parlay',
    suspended: 'Suspended',
    selection: '{selectionName}, {price} Odds',
    selectionPosition: 'Selection {index} of {selectionCount}, ',
  },
  editableSelections: { text: 'Update my selections', subText: 'This does not add to your betslip yet' },
};

export const bettingOpportunities = {
  header: 'Parlays',
  headerPopularParlay: 'Popular Parlays',
  edit: 'Edit',
  exampleWager: '$10 wins {formattedToWin}',
  viewXLegs: 'View {numOfLegs} legs',
  viewMoreDetails: 'View details',
  parlayHeaderText: 'Parlay',
  sgpHeaderText: 'Same Game Parlay',
  sgpPlusHeaderText: 'Same Game Parlay Plus',
  addToBetslip: 'Add to betslip',
  selectionLabel: 'Selection {item} of {selectionCount}',
  placedCount: { one: '1 person placed', many: '{placedCount} people placed' },
  quickLink: { title: 'More Parlays' },
};

export const parlayHub = {
  title: 'Parlay Hub',
  header: { titleCopy: 'The home for popular parlays' },
  emptyTab: { titleCopy: 'No bets available', subtitleCopy: 'Please check back later' },
  tabs: { nextToStart: 'Next to start', popular: 'Popular' },
  eventIdGroups: { numberOfParlays: '{count} Parlays', oneParlay: '1 Parlay' },
  filterModal: { optionAccessibilityLabel: 'Option {index} of {length}, {optionText}' },
};

export const parlayHubFilters = {
  sports: {
    selectorTitle: 'Sport',
    defaultOption: 'All sports',
    options: {
      americanFootball: 'Football',
      basketball: 'Basketball',
      baseball: 'Baseball',
      iceHockey: 'Ice Hockey',
      football: 'Soccer',
      tennis: 'Tennis',
      golf: 'Golf',
    },
  },
  competitions: { selectorTitle: 'Sport', defaultOption: 'All sports' },
  odds: {
    selectorTitle: 'Total odds',
    defaultOption: 'All odds',
    options: { over: 'More than {minOddsValue}', range: '{minOddsValue} to {maxOddsValue}' },
  },
  betTypes: {
    selectorTitle: 'Bet type',
    defaultOption: 'All bets',
    options: { sgp: 'SGP only', sgpPlus: 'SGP+ only', parlay: 'Parlay only' },
  },
};

export const popularParlays = {
  popularParlaysTagTitle: 'popular parlays available',
  title: 'Popular Parlay and Same Game Parlay',
  modalHeader: 'Popular Parlays',
  placedCount: '{count} people placed',
  numberOfLegs: '{legNumber} leg parlay',
  numberOfSelections: '{legNumber} selections',
  numberOfLegsWithSGP: '{legNumber} leg Same Game Parlay+',
  quickLink: { title: 'Enter Parlay Hub to view more' },
  button: { title: 'Add to betslip {accessibilitySubtitle}', subtitle: '$10 WAGER WINS ${winAmount}' },
  accessibility: {
    showMore: 'Show More Popular Parlay Bets',
    showLess: 'Show Less Popular Parlay Bets',
    parlayHeaderLabel: 'Popular Parlay Bets',
    closeShowMoreModal: 'Close Popular Parlays',
  },
};

export const popularSGP = {
  title: 'Popular Revo Vari Zazero™ Bets',
  modalHeader: 'Popular SGPs',
  placedCount: '{count} people placed',
  selectionsCount: '{count} selections',
  button: { title: 'Add to betslip', subtitle: '$10 WAGER WINS ${winAmount}' },
  accessibility: {
    showMore: 'Show More Popular Same Game Parlay Bets',
    showLess: 'Show Less Popular Same Game Parlay Bets',
    parleyHeaderLabel: 'Popular Same Game Parlay Bets',
    closeShowMoreModal: 'Close Popular SGPs',
  },
};
