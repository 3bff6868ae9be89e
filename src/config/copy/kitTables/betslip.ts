export const betslip = {
  betslip: {
    removeAllSelections: 'Remove all selections',
    unavailableSelections: 'Some selections aren’t available right now',
    uncombinableSelections: 'Some selections can’t be combined',
    uncombinableSelectionsFooter: 'Remove the selections that can’t be combined to place this bet',
    leg: { suspended: 'Suspended' },
    SGP: { selectionCount: { one: '{count} selection', other: '{count} selections' } },
  },
  betslipHeader: {
    title: '{experienceName} betslip',
    balance: 'Balance: {balance}',
    close: 'Close',
    accessibilityLabel: {
      close: 'Close betslip',
      closeHint: 'Takes you back to the previous screen',
      openHint: 'Your selections are listed below',
    },
    selectionsAccessibilityLabel: {
      one: '{count} selection on your betslip',
      other: '{count} selections on your betslip',
    },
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
    betslipInfoModal: {
      screenTitle: 'Sports Betting Guide',
      sgpBets: {
        header: 'Same Game Parlays',
        body: 'A Same Game Parlay combines selections from the same game into one bet. Every selection has to win for your bet to pay out.',
        primaryButtonText: 'Got it',
        secondaryButtonText: 'Betting Guide',
      },
      straightBets: {
        header: 'Straight bets',
        row1: 'A straight bet is a wager on a single selection.',
        row2: 'Each straight bet wins or loses on its own.',
        primaryButtonText: 'Got it',
        secondaryButtonText: 'Betting Guide',
      },
    },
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
  accessibility: {
    information: 'More information',
    summary: {
      leg: { label: 'Selection {positionInList} of {listLength}: {description}', delete: 'Remove {description}' },
    },
  },
  wagerAndToWin: { toWin: { label: 'To win' } },
};
