import { Box } from '#/design-system/sportsbook/layout/Box';
import { WarningBox } from '../notices/WarningBox';

/** Heads selections of one game that exclude each other. */
export const SameGameConflictCell = () => (
  <Box backgroundColor="warningSubtle" paddingBottom="siblingSpace">
    <WarningBox text={QVLocalisedString('betSlipContainer.sameGameParlay.conflict.error2')} />
  </Box>
);
