export const betReceipt = {
  done: 'Done',
  header: {
    betId: 'BET ID: {betId}',
    sameGameParlay: 'Revo Vari Zazero™',
    parlay: 'Parlay',
    sgmMultiples: 'Same Game Parlay+',
    placed: 'placed!',
    notPlaced: { one: '1 bet was not placed', other: '{quantity} bets were not placed' },
    straight: { title: 'Straight bet placed!' },
    withoutDetails: { title: 'Placed!', body: 'Go to ‘My Bets’ to see what was placed.' },
  },
  single: {
    summary: {
      wager: 'Wager',
      totalChargeIncludingFee: 'Total charge (including fee)',
      odds: 'Odds',
      toWin: 'To win',
      totalPayout: 'Total payout',
    },
  },
  multiple: {
    summary: {
      wager: 'Total wager',
      totalChargeIncludingFee: 'Total charge (including fee)',
      toWin: 'Potential winnings',
      totalPayout: 'Potential payout',
      odds: 'Total odds',
    },
    toggleSelections: {
      openSelections: 'Show selections',
      hideSelections: 'Hide selections',
      viewBets: 'View bets',
      hideBets: 'Hide bets',
    },
  },
  reuse: { one: 'Reuse selection', other: 'Reuse selections' },
  share: { buttonTitle: 'Share Bet' },
};

export const betSlipReceiptMultipleBets = {
  header: {
    straights: '{headerNumber} bets placed!',
    mixed: '{headerNumber} bets placed!',
    roundRobin: 'Round Robin placed!',
    parlay: 'Parlay placed!',
    sgmMultiples: 'Same Game Parlay+ placed!',
    SGP: 'Revo Vari Zazero™ placed!',
    singleTeaser: 'Teaser placed!',
  },
  betRows: {
    betReceiptId: 'BET ID: {betReceiptId}',
    totalChargeIncludingFee: 'TOTAL CHARGED: {totalChargeIncludingFee} (INCLUDING {fees} FEE)',
    straight: { totalWager: 'TOTAL WAGER', win: 'TO WIN', returns: 'TOTAL PAYOUT' },
    parlay: {
      title: '{numberOfLegs} leg parlay',
      subtitle: 'PARLAY',
      totalWager: 'TOTAL WAGER',
      win: 'TO WIN',
      returns: 'TOTAL PAYOUT',
    },
    SGPMulti: {
      title: 'Same Game Parlay+',
      subtitle: '{numberOfLegs} SELECTIONS',
      totalWager: 'TOTAL WAGER',
      win: 'TO WIN',
      returns: 'TOTAL PAYOUT',
    },
    roundRobin: {
      title: 'Round Robin ({betTypeAsNumber}ʼs) x{numberOfLines} wagers',
      subtitle: 'PARLAY',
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
};
