import { useEffect } from 'react';
import { OBP_SOURCE } from '#/analytics/bets';
import { CurrencyInput } from '#/betslip/wager/CurrencyInput';
import { useAmountText } from '#/betslip/wager/useAmountText';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { TalvoraIcon } from '#/design-system/shared/icons/TalvoraIcon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { BetInputField } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { ObpBetKey } from '../model/bets/betIds';
import { obpActions } from '../model/obpSlice';
import { OBPBetPlacementStatusType } from '../model/obpState';
import {
  getIsAnySelectedChoicesSuspended,
  getIsFastBetFocused,
  getOBPBetPlacementStatus,
} from '../model/selectors/betslipSelectors';
import { getEntryValueForMainBet, getIsBonusBetAppliedToMainBet } from '../model/selectors/mainBetSelectors';
import { OBPBetNow } from '../placement/betNow/OBPBetNow';

const isDisabled = (state: RootState) =>
  getOBPBetPlacementStatus(state).type === OBPBetPlacementStatusType.PLACING_BET ||
  getIsAnySelectedChoicesSuspended(state);

/** What the customer pays for the bet of all selections. */
function WagerOfMainBet({ betKey }: { betKey: ObpBetKey }) {
  const dispatch = useStoreDispatch();
  const { debounce } = useStyleTheme().other.betslip.inputField;
  const entryValue = useStateSelector(getEntryValueForMainBet);
  const isPaidByBonusBet = useStateSelector(getIsBonusBetAppliedToMainBet);
  const write = (text: string) =>
    dispatch(
      text
        ? obpActions.changeBetFieldByUser({ betKey, inputField: BetInputField.WAGER, text })
        : obpActions.clearEntryValuesByBetKey({ betKey }),
    );
  const { text, setTyped } = useAmountText(entryValue?.WAGER.formattedValue ?? '', write, debounce);
  // A field that goes doesn't tell that it has lost the keyboard.
  useEffect(() => () => void dispatch(obpActions.setIsFastBetFocused(false)), [dispatch]);
  return (
    <CurrencyInput
      label={QVLocalisedString('obp.betInputs.wager')}
      text={text}
      onChangeText={setTyped}
      isFocused={useStateSelector(getIsFastBetFocused)}
      setIsFocused={(isFocused) => dispatch(obpActions.setIsFastBetFocused(isFocused))}
      isDisabled={useStateSelector(isDisabled)}
      errorLabel={entryValue?.WAGER.error?.error ?? entryValue?.TO_WIN.error?.error}
      icon={
        isPaidByBonusBet && text !== '' ? (
          <TalvoraIcon iconName="GenerosityBonusBet" size="lg" color="contentDefault" />
        ) : undefined
      }
      testID="wager-input-fastbet"
      accessibilityLabel="Enter wager amount"
      accessibilityHint="Enter the amount you want to bet"
    />
  );
}

/** The wager, and the button that places this bet alone. */
export const FastBetActions = ({ betKey }: { betKey: ObpBetKey }) => (
  <Row paddingX="screenEdge" paddingY="siblingSpace" gap="siblingSpace" alignChildren="center">
    <Row ratio="42%">
      <WagerOfMainBet key={JSON.stringify(betKey)} betKey={betKey} />
    </Row>
    <Box fill>
      <OBPBetNow bare source={OBP_SOURCE.FAST_BET} testID="fast-bet-obp-bet-now" />
    </Box>
  </Row>
);
