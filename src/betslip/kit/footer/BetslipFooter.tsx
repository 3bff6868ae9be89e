/*
 * Stacks the parts of a betslip's footer and passes the props of each part straight on, without
 * state of its own. The optional parts appear only when the caller supplies them, and those of the
 * combined bet also depend on one another. The toggle for price changes closes the footer in every
 * case.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Box, Flex } from '#/design-system/talvora';
import { OddsChangeInfoBar } from '../../notices/OddsChangeInfoBar';
import { OddsChangeToggle } from '../../notices/OddsChangeToggle';
import { CurrencyInput } from '../../wager/CurrencyInput';
import { ToWinLabel } from '../../wager/ToWinLabel';
import { BetslipFooterMultiple, type BetslipFooterMultipleProps } from './BetslipFooterMultiple';

interface BetslipFooterProps {
  /** Above everything else. */
  banner?: ReactNode;
  /** While prices have moved. */
  oddsChangeInfoCopy?: string;
  /**
   * Required, since the toggle shows even without a combined bet.
   */
  oddsChangeToggleProps: ComponentProps<typeof OddsChangeToggle>;
  /**
   * Decides on the whole block of the combined bet: without it, rewards, wager fields and fee row
   * aren't drawn either, even if they are given.
   */
  betslipFooterMultipleProps?: BetslipFooterMultipleProps;
  rewards?: ReactNode;
  /** The combined bet is paid here, if it can be. */
  wagerInputProps?: ComponentProps<typeof CurrencyInput>;
  /**
   * Drawn only as a pair with wagerInputProps, each with half the width; one alone shows neither
   * field.
   */
  toWinInputProps?: ComponentProps<typeof ToWinLabel>;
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
        {wagerInputProps && toWinInputProps && (
          <Flex gap="space2">
            <Box flex={1}>
              <CurrencyInput {...wagerInputProps} />
            </Box>
            <Box flex={1}>
              <ToWinLabel {...toWinInputProps} />
            </Box>
          </Flex>
        )}
        {betFeeRow}
      </Flex>
    )}
    {oddsChangeInfoCopy ? <OddsChangeInfoBar copy={oddsChangeInfoCopy} /> : null}
    <OddsChangeToggle {...oddsChangeToggleProps} />
  </Box>
);
