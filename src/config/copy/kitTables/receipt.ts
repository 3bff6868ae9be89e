import { betReceipt as appReceipt, betSlipReceiptMultipleBets } from '../tables/receipts';

const rows = betSlipReceiptMultipleBets.betRows;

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
    multiples: betSlipReceiptMultipleBets.header,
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
    ...rows,
    date: 'PLACED: {date}',
    parlay: { ...rows.parlay, title: 'Parlay' },
    roundRobin: {
      ...rows.roundRobin,
      title: "Round Robin ({betTypeAsNumber}'s) x{numberOfLines} wagers",
      win: '',
    },
  },
  reuse: { one: 'Reuse this bet', other: 'Reuse these bets', quantity: '{quantity} bets' },
  toggleSelections: appReceipt.multiple.toggleSelections,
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
