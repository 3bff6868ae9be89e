import { BreakdownValue } from '#/betslip/betCell/BreakdownValue';
import { useBetFeesConfig } from '#/betslip/fees/useBetFeesConfig';
import type { CopyKey } from '#/config/copy/QVLocalisedString';
import { BottomShadowCell } from '#/design-system/sportsbook/cards/shadowCells';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { betWonViaEarlyWinToken } from '#/services/documents/appliedReward';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { dollarFormatter } from '#/store/maths/money';
import { BetBackTokenCell } from '../../betBack/BetBackTokenCell';
import { CashoutCell } from '../../cashOut/CashoutCell';
import { BetTracking } from '../../lockScreen/BetTracking';
import { BetGroup } from '../../model/myBetsVocabulary';
import type { BetDetailsRow } from '../../model/rows/rowTypes';
import { StatusIcon } from '../outcome/StatusIcon';
import { breakdownTextColor } from './breakdownTexts';
import { ReuseSelectionAndShareBet } from './ReuseSelectionAndShareBet';

const byResult: Readonly<Record<string, CopyKey>> = {
  [MyBetResult.WON]: 'myBets.betDetails.returns.won',
  [MyBetResult.LOST]: 'myBets.betDetails.returns.lost',
  [MyBetResult.VOID]: 'myBets.betDetails.returns.void',
  [MyBetResult.CASHED_OUT]: 'myBets.betDetails.returns.cashout',
};

/** What the amount of a bet's last line is. */
function getReturnsCopy({ isSettled, betGroup, result, appliedReward, isBonusBetReturned }: BetDetailsRow): CopyKey {
  if (!isSettled) {
    return betGroup === BetGroup.ROUND_ROBIN
      ? 'myBets.betDetails.returns.roundRobinActive'
      : 'myBets.betDetails.returns.defaultActive';
  }
  if (isBonusBetReturned) return 'myBets.betDetails.returns.voidWithToken';
  if (betWonViaEarlyWinToken(appliedReward, result)) return 'myBets.betDetails.returns.earlyWin';
  return byResult[result ?? ''] ?? 'myBets.betDetails.returns.defaultSettled';
}

/** What a bet cost, what it pays, and what can be done with it. */
export function BetDetailsCell({ row }: { row: BetDetailsRow }) {
  const { betId, placedDate, totalWager, totalPotentialReturn, isSettled, result } = row;
  const { betFee = 0 } = row;
  const { getTotalChargeWithFeeText } = useBetFeesConfig();
  const hasWon = isSettled && result === MyBetResult.WON;
  const isDecided = hasWon || (isSettled && (result === MyBetResult.LOST || result === MyBetResult.VOID));
  return (
    <>
      {row.trackableBet && <BetTracking row={row.trackableBet} />}
      <BottomShadowCell marginX="screenEdgeHalf" backgroundColor="cardHighlight" paddingY="small" gap="small">
        <Column paddingX="screenEdge" gap="small">
          <Row alignChildren="start">
            {totalWager !== undefined && (
              <BreakdownValue
                value={dollarFormatter(totalWager)}
                // Nobody knows here which part a bonus bet has paid.
                label={getTotalChargeWithFeeText(totalWager, row.bonusBetsUsed ? 0 : betFee)}
                valueFontVariation="bold"
              />
            )}
            <Row marginLeft="auto" alignChildren="center" gap="siblingSpace">
              {isDecided && <StatusIcon result={result} />}
              {totalPotentialReturn !== '' && (
                <BreakdownValue
                  value={totalPotentialReturn}
                  label={QVLocalisedString(getReturnsCopy(row))}
                  valueFontVariation="bold"
                  valueTextColor={breakdownTextColor(hasWon)}
                  floatRight
                  testID="my-bets-returns"
                />
              )}
            </Row>
          </Row>
          <Row contentDistribution="space-between" flexWrap="wrap" gap="siblingSpace">
            <Text color="subCopy" fontSize="smallcopy">
              {QVLocalisedString('myBets.betDetails.betId', { betId: row.betReceiptId ?? betId })}
            </Text>
            <Text color="subCopy" fontSize="smallcopy">
              {QVLocalisedString('myBets.betDetails.placed', { placedDate })}
            </Text>
            {betFee > 0 && (
              <Text color="subCopy" fontSize="smallcopy">
                {QVLocalisedString('myBets.betDetails.betFee', { betFee: dollarFormatter(betFee) })}
              </Text>
            )}
          </Row>
          {!isSettled && <CashoutCell key={betId} betId={betId} bonusBetsUsed={row.bonusBetsUsed} />}
        </Column>
        <BetBackTokenCell row={row} />
        <ReuseSelectionAndShareBet row={row} />
      </BottomShadowCell>
    </>
  );
}
