/** What automation finds the heads of bets and legs by. */
export const detailsTestIDs = {
  /** The one selection of a receipt, or a bet on several. */
  bet: {
    title: 'bet-receipt-leg-details-header-title',
    odds: 'bet-receipt-leg-details-header-odds',
    market: 'bet-receipt-leg-details-market',
    eventName: 'bet-receipt-leg-details-info-event-name',
    eventTime: 'bet-receipt-leg-details-info-event-time',
  },
  /** One of several bets, on one selection. */
  straight: {
    title: 'bet-receipt-detail-cell-content-choice-description',
    odds: 'bet-receipt-detail-cell-content-odds',
    eventName: 'bet-receipt-detail-cell-content-event-name',
    eventTime: 'bet-receipt-detail-cell-content-event-time',
  },
  leg: {
    title: 'receipt-leg-description',
    eventName: 'receipt-leg-event-name',
    eventTime: 'receipt-leg-event-time',
  },
};
