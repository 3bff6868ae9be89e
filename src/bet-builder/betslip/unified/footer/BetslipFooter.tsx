import type { ComponentProps, ReactNode } from 'react';
import { Box, Flex } from '#/design-system/talvora';
import { OddsChangeInfoBar } from '#/betslip/notices/OddsChangeInfoBar';
import { OddsChangeToggle } from '#/betslip/notices/OddsChangeToggle';
import type { StakeRecord } from '../betslipRecords';
import { StakeRow } from '../legs/StakeRow';
import { BetslipFooterMultiple, type BetslipFooterMultipleProps } from './BetslipFooterMultiple';

/** The combined bet is paid here, if it can be. */
interface BetslipFooterProps extends StakeRecord {
  /** Above everything else. */
  banner?: ReactNode;
  /** While prices have moved. */
  oddsChangeInfoCopy?: string;
  oddsChangeToggleProps: ComponentProps<typeof OddsChangeToggle>;
  betslipFooterMultipleProps?: BetslipFooterMultipleProps;
  rewards?: ReactNode;
  betFeeRow?: ReactNode;
}

/** Below the selections of a betslip: the bet that they make together, and what it costs. */
export const BetslipFooter = ({
  banner,
  oddsChangeInfoCopy,
  oddsChangeToggleProps,
  betslipFooterMultipleProps,
  rewards,
  wagerInputProps,
  toWinInputProps,
  betFeeRow,
}: BetslipFooterProps) => (
  <Box bg="backgroundSurface">
    {banner}
    {betslipFooterMultipleProps && (
      <Flex direction="column" gap="space2" px="space4" py="space3">
        <BetslipFooterMultiple {...betslipFooterMultipleProps} />
        {rewards}
        <StakeRow wagerInputProps={wagerInputProps} toWinInputProps={toWinInputProps} />
        {betFeeRow}
      </Flex>
    )}
    {oddsChangeInfoCopy ? <OddsChangeInfoBar copy={oddsChangeInfoCopy} /> : null}
    <OddsChangeToggle {...oddsChangeToggleProps} />
  </Box>
);
