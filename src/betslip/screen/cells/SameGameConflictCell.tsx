import { WarningBox } from '#/design-system/shared/small/WarningBox';
import { Box } from '#/design-system/sportsbook/layout/Box';

/** Heads selections of one game that exclude each other. */
export const SameGameConflictCell = () => (
  <Box backgroundColor="warningSubtle" paddingBottom="siblingSpace">
    <WarningBox icon="warningDiamond" text={QVLocalisedString('betSlipContainer.sameGameParlay.conflict.error2')} />
  </Box>
);
