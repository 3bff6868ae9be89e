import { Box, Flex } from '#/design-system/talvora';
import { CurrencyInput } from '#/betslip/wager/CurrencyInput';
import { ToWinLabel } from '#/betslip/wager/ToWinLabel';
import type { StakeRecord } from '../betslipRecords';

/** What a bet costs and what it would win; nothing for legs that are paid with another bet. */
export function StakeRow({ wagerInputProps, toWinInputProps }: StakeRecord) {
  if (!wagerInputProps || !toWinInputProps) return null;
  return (
    <Flex gap="space2">
      <Box flex={1}>
        <CurrencyInput {...wagerInputProps} />
      </Box>
      <Box flex={1}>
        <ToWinLabel {...toWinInputProps} />
      </Box>
    </Flex>
  );
}
