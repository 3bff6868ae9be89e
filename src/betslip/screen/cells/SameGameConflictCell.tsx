import { WarningBox } from '#/design-system/shared/small/WarningBox';

/** Heads selections of one game that exclude each other. */
export const SameGameConflictCell = () => (
  <WarningBox icon="warningDiamond" text={QVLocalisedString('betSlipContainer.sameGameParlay.conflict.error2')} />
);
