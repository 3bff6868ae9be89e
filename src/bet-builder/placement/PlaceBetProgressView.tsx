import { ProgressDialogBox } from '#/design-system/shared/progress/ProgressDialogBox';

/** The bets are on their way. */
export const PlaceBetProgressView = () => (
  <ProgressDialogBox
    headerText={QVLocalisedString('betSlipContainer.progressView.PlacingBet.multi')}
    subheaderText={QVLocalisedString('betSlipContainer.progressView.PlacingBet.subheader')}
  />
);
