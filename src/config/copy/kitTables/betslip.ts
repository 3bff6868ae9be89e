export const betslip = {
  betslipHeader: {
    selectionsAccessibilityLabelNamedBetslip: {
      one: '{count} selection on your {betslipName} betslip',
      other: '{count} selections on your {betslipName} betslip',
    },
  },
  betActionButton: {
    single: '{wager} wins {toWin}',
    parlay: '{wager} {parlaySize} leg parlay wins {toWin}',
    SGP: '{wager} SGP wins {toWin}',
    SGPMultiples: '{wager} SGP+ wins {toWin}',
    goToNamedBetslip: 'go to {betslipName} betslip',
    multiples: {
      prefix: 'Includes',
      SGP: '{quantity} Revo Vari Zazero™',
      SGPAbbreviated: '{quantity} SGP',
      SGPbets: { one: ' ', other: 'bets' },
      selection: { one: '+ 1 selection', other: '+ {quantity} selections' },
    },
  },
  betSlipContainer: {
    oddsChange: { toggleLabel: 'Accept odds changes' },
    bonusFunds: { tag: 'Bonus funds' },
  },
  betslipErrorText: {
    availability: 'The availability of your selections has changed.',
    cannotBeCombined: 'Some of your selections can’t be combined into a single parlay.',
    odds: { multiple: 'Odds have changed for some of your selections' },
  },
  error: { viewSelections: 'View selections' },
  event: { status: { sgpTagTitle: 'same game parlay available', sgpMultiTagTitle: 'same game parlay plus available' } },
  fastbet: { expandFastBet: 'Show bet details', collapseFastBet: 'Hide bet details' },
  globalSelectionsInfo: {
    bannerText: 'Your selections from every game are here',
    modalText:
      'This betslip keeps the selections you make in every game, so you can bet on them together. It’s separate from your Sportsbook betslip.',
    dismissButtonText: 'Got it',
  },
  wagerAndToWin: { toWin: { label: 'To win' } },
};
