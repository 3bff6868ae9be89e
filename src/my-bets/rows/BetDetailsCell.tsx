/*
 * Draws the lower end of a bet's card: wager and returns in one row, bet id and date of placing in
 * the next. The figures come ready in the row; only the wager is formatted here. getReturnsCopy
 * chooses the label of the returns from the state of the bet, its group, result and reward.
 */
import { BottomShadowCell } from '#/design-system/sportsbook/cards/shadowCells';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { dollarFormatter } from '#/store/maths/money';
import { getReturnsCopy } from '../model/getReturnsCopy';
import type { BetDetailsRow } from '../model/rows/rowTypes';
import { BreakdownValue } from './BreakdownValue';

/** What a bet cost, what it pays, and what can be done with it. */
export function BetDetailsCell({ row }: { row: BetDetailsRow }) {
  const { betId, placedDate, totalWager, totalPotentialReturn, isSettled, betGroup, result, appliedReward } = row;
  // Both are needed: a result alone does not colour the returns as won while the bet is unsettled.
  const hasWon = isSettled && result === 'WON';
  // The wager is tested against undefined and not for truth, so a wager of 0 still shows.
  return (
    <BottomShadowCell
      marginX="screenEdgeHalf"
      backgroundColor="cardHighlight"
      paddingX="screenEdge"
      paddingY="small"
      gap="small"
    >
      <Row>
        {totalWager !== undefined && (
          <BreakdownValue
            value={dollarFormatter(totalWager)}
            label={QVLocalisedString('myBets.betDetails.totalWager')}
            valueFontVariation="bold"
          />
        )}
        {totalPotentialReturn !== '' && (
          <BreakdownValue
            value={totalPotentialReturn}
            label={QVLocalisedString(getReturnsCopy(isSettled, betGroup, result, appliedReward))}
            valueFontVariation="bold"
            valueTextColor={hasWon ? 'success' : 'copy'}
            floatRight
          />
        )}
      </Row>
      <Row contentDistribution="space-between" flexWrap="wrap" gap="siblingSpace">
        <Text color="subCopy" fontSize="tinycopy">
          {QVLocalisedString('myBets.betDetails.betId', { betId })}
        </Text>
        <Text color="subCopy" fontSize="tinycopy">
          {QVLocalisedString('myBets.betDetails.placed', { placedDate })}
        </Text>
      </Row>
    </BottomShadowCell>
  );
}
