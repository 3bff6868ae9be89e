import { WarningBox } from '#/betslip/notices/WarningBox';

/** Above the selections of a saved bet that can't be bet on any more. */
export const UnavailableSelections = () => (
  <WarningBox
    isOldNews
    isRounded
    text={QVLocalisedString('savedBetsContainer.savedBetTab.invalidSavedBetLegsMessage')}
  />
);
