import { betActionButton, betslipErrorText } from '../tables/betslip';
import { event } from '../tables/events';

export const betslip = {
  betslipHeader: {
    selectionsAccessibilityLabelNamedBetslip: {
      one: '{count} selection on your {betslipName} betslip',
      other: '{count} selections on your {betslipName} betslip',
    },
  },
  betActionButton,
  betSlipContainer: {
    oddsChange: { toggleLabel: 'Accept odds changes' },
    bonusFunds: { tag: 'Bonus funds' },
  },
  betslipErrorText,
  error: { viewSelections: 'View selections' },
  event: { status: event.status },
  fastbet: { expandFastBet: 'Show bet details', collapseFastBet: 'Hide bet details' },
  globalSelectionsInfo: {
    bannerText: 'Your selections from every game are here',
    modalText:
      'This betslip keeps the selections you make in every game, so you can bet on them together. It’s separate from your Sportsbook betslip.',
    dismissButtonText: 'Got it',
  },
  wagerAndToWin: { toWin: { label: 'To win' } },
};
