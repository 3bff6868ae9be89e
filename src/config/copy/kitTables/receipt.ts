export const betReceipt = {
  done: 'Done',
  header: {
    betId: 'BET ID: {betId}',
    date: 'PLACED: {date}',
    sameGameParlay: 'Revo Vari Zazero™',
    parlay: 'Parlay',
    sgpMultiples: 'Same Game Parlay+',
    placed: 'placed!',
    straight: { title: 'Straight bet placed!' },
    multiples: {
      straights: '{headerNumber} bets placed!',
      mixed: '{headerNumber} bets placed!',
      parlay: 'Parlay placed!',
      sgmMultiples: 'Same Game Parlay+ placed!',
      SGP: 'Revo Vari Zazero™ placed!',
    },
  },
  details: {
    sameGameParlayTitle: 'Revo Vari Zazero™',
    sgpMultiplesTitle: 'Same Game Parlay+',
    odds: 'Odds {displayPrice}',
    accessibility: {
      suspended: 'SUSPENDED',
      closed: 'CLOSED',
      selection: '{invalid} {title}, {marketName}, {playerProps}, {odds}, {eventName}, {dateTime}',
      playerProps: 'Current {playerProps}',
    },
  },
  single: {
    summary: {
      wager: 'Wager',
      totalChargeIncludingFee: 'Total charge (including fee)',
      toWin: 'Potential winnings',
      totalPayout: 'Potential payout',
      odds: 'Total odds',
    },
  },
  multiple: {
    summary: {
      wager: 'Wager',
      totalChargeIncludingFee: 'Total charge (including fee)',
      toWin: 'Potential winnings',
      totalPayout: 'Potential payout',
      odds: 'Total odds',
    },
    sameGameParlay: { details: { title: 'Revo Vari Zazero™', marketName: '{noOfLegs} SELECTIONS' } },
    sameGameParlayPlus: { title: 'Same Game Parlay+', marketName: '{noOfLegs} SELECTIONS' },
  },
  betRows: {
    betReceiptId: 'BET ID: {betReceiptId}',
    totalChargeIncludingFee: 'TOTAL CHARGED: {totalChargeIncludingFee} (INCLUDING {fees} FEE)',
    date: 'PLACED: {date}',
    straight: { totalWager: 'TOTAL WAGER', win: 'TO WIN', returns: 'TOTAL PAYOUT' },
    parlay: { totalWager: 'TOTAL WAGER', win: 'TO WIN', returns: 'TOTAL PAYOUT', title: 'Parlay' },
    roundRobin: {
      title: "Round Robin ({betTypeAsNumber}'s) x{numberOfLines} wagers",
      subtitle: 'PARLAY',
      win: '',
      totalWager: 'TOTAL WAGER',
      returns: 'POTENTIAL PAYOUT',
    },
    teaser: {
      title: '{numberOfLegs} leg {competitionName} teaser',
      titleWithoutCompetitionName: '{numberOfLegs} leg teaser',
      subtitle: 'TEASER',
      totalWager: 'TOTAL WAGER',
      win: 'TO WIN',
      returns: 'POTENTIAL PAYOUT',
    },
  },
  reuse: { one: 'Reuse this bet', other: 'Reuse these bets', quantity: '{quantity} bets' },
  toggleSelections: {
    openSelections: 'Show selections',
    hideSelections: 'Hide selections',
    viewBets: 'View bets',
    hideBets: 'Hide bets',
  },
  footer: { reuse: { one: 'Reuse selection', other: 'Reuse selections' }, done: 'Done' },
  share: { buttonTitle: 'Share Bet', headerButton: 'Share Bet icon' },
};

export const betFee = {
  infoButton: {
    accessibilityLabel: 'Fee information',
    accessibilityHint: 'Opens a modal with details about the transaction fee',
  },
  modal: { dismissButton: { accessibilityHint: 'Closes the fee information modal' } },
};
