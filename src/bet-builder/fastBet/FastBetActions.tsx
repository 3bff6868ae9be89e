import { useEffect } from 'react';
import { OBP_SOURCE } from '#/analytics/bets';
import { BetNowSource } from '#/betslip/model/betNowSource';
import { BET_INPUT_HEIGHT } from '#/betslip/wager/betInputHeight';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { WagerInput } from '../betslip/amounts/WagerInput';
import type { ObpBetKey } from '../model/bets/betIds';
import { obpActions } from '../model/obpSlice';
import { OBPBetPlacementStatusType } from '../model/obpState';
import {
  getIsSelectionQuoted,
  getOBPBetPlacementStatus,
  getSelectedChoicesCount,
} from '../model/selectors/betslipSelectors';
import { getIsAnySelectionInError } from '../model/selectors/mainBetSelectors';
import { OBPBetNow } from '../placement/betNow/OBPBetNow';

/** Only the betslip shows which selections a bet goes without: here no amount is taken for such a one. */
const isDisabled = (state: RootState) =>
  getOBPBetPlacementStatus(state).type === OBPBetPlacementStatusType.PLACING_BET ||
  getIsAnySelectionInError(state) ||
  // The bet on all of them is on its way: what is typed now would be for the former one.
  (getSelectedChoicesCount(state) > 1 && !getIsSelectionQuoted(state));

function WagerOfMainBet({ betKey }: { betKey: ObpBetKey }) {
  const dispatch = useStoreDispatch();
  const setIsFocused = (isFocused: boolean) => dispatch(obpActions.setIsFastBetFocused(isFocused));
  // A field that goes doesn't tell that it has lost the keyboard.
  useEffect(() => () => void dispatch(obpActions.setIsFastBetFocused(false)), [dispatch]);
  return (
    <WagerInput
      betKey={betKey}
      source={BetNowSource.FAST_BET}
      height={BET_INPUT_HEIGHT}
      isDisabled={useStateSelector(isDisabled)}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      spokenLabel={QVLocalisedString('betNow.enterWagerToBet')}
      accessibilityHint={QVLocalisedString('betSlipContainer.fastBet.wagerHint')}
      testID="wager-input-fastbet"
    />
  );
}

/** The wager, and the button that places this bet alone. Without a bet the button leads to the log-in. */
export const FastBetActions = ({ betKey }: { betKey: ObpBetKey | undefined }) => (
  <Row paddingX="screenEdge" paddingY="siblingSpace" gap="smaller" alignChildren="center">
    {betKey && (
      <Row ratio="42%">
        <WagerOfMainBet betKey={betKey} />
      </Row>
    )}
    <Box fill>
      <OBPBetNow bare source={OBP_SOURCE.FAST_BET} testID="fast-bet-obp-bet-now" />
    </Box>
  </Row>
);
