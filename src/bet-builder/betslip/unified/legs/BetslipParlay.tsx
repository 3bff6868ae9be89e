/*
 * Draws the legs of one bet as a block: an optional header, the legs, then one stake row for them
 * all. Rewards and stake belong to the whole bet, so each leg loses its own before it reaches
 * BetslipLeg, and it is never shown as suspended here.
 */
import { Box } from '#/design-system/talvora';
import { measures } from '#/config/theme/tokens/measures';
import type { ParlayRecord } from '../betslipRecords';
import { LEG_CONNECTOR_WIDTH } from '#/betslip/deletion/LegConnector';
import { BetslipLeg } from './BetslipLeg';
import { BetslipParlayHeader } from './BetslipParlayHeader';
import { StakeRow } from './StakeRow';

interface BetslipParlayProps extends ParlayRecord {
  /** The legs are joined to one bet. */
  isSummarySection: boolean;
}

/** Selections that are one bet, under what they have in common. */
export function BetslipParlay({
  header,
  legs = [],
  isFirstItem = false,
  isLastItem = false,
  isSummarySection,
  rewards,
  wagerInputProps,
  toWinInputProps,
}: BetslipParlayProps) {
  if (legs.length === 0) return null;
  // Of three legs only the one at index 2 can lose its bottom line, and only if the parlay itself
  // is the last item. The stake props are tested here as well as in StakeRow, or an empty padded
  // box would remain.
  return (
    <Box>
      {header && (
        <BetslipParlayHeader
          {...header}
          isFirstItem={isFirstItem}
          isSummarySection={isSummarySection}
          rewards={rewards}
        />
      )}
      {legs.map(({ rewards: _rewards, wagerInputProps: _wager, toWinInputProps: _toWin, ...leg }, index) => (
        <BetslipLeg
          key={leg.id}
          {...leg}
          isSuspended={false}
          hideJoiningLines={!isSummarySection}
          // Under a header the line goes on up to its mark.
          isFirstItem={index === 0 && isFirstItem && !header}
          isLastItem={index === legs.length - 1 && isLastItem}
        />
      ))}
      {wagerInputProps && toWinInputProps && (
        <Box bg="backgroundSurface" py="space3" pr="space4" pl={LEG_CONNECTOR_WIDTH + measures.space.space2}>
          <StakeRow wagerInputProps={wagerInputProps} toWinInputProps={toWinInputProps} />
        </Box>
      )}
    </Box>
  );
}
