import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BetKey } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BetNowSource } from '../model/betNowSource';
import { betslipActions } from '../model/betslipSlice';
import {
  getTakesNoAmountFromBetKey,
  getWagerErrorTextFromBetKey,
  getWagerFieldTextFromBetKey,
} from '../model/selectors/betKeySelectors';
import { getTrueDecimalOdds } from '../model/selectors/betLookup';
import { getNumberOfSelectionsInBetslip, hasUnpricedSelections } from '../model/selectors/betslipSelectors';
import { BetNow } from '../placeButton/BetNow';
import { createFastBetButton } from '../placeButton/createFastBetButton';
import { BET_INPUT_HEIGHT } from '../wager/betInputHeight';
import { WagerInputField } from '../wager/WagerInputField';

/** The bet on all selections is on its way: what is typed now would be for the former one. */
const isAwaitingBet = (state: RootState) => getNumberOfSelectionsInBetslip(state) > 1 && hasUnpricedSelections(state);

interface FastBetActionsProps {
  betKey: BetKey;
  /** Nobody can bet on it at the moment. */
  isStopped: boolean;
}

/** The wager, and the button that places this bet alone. */
export function FastBetActions({ betKey, isStopped }: FastBetActionsProps) {
  const dispatch = useStoreDispatch();
  const isAwaited = useStateSelector(isAwaitingBet);
  const takesNoAmount = useStateSelector(getTakesNoAmountFromBetKey(betKey));
  return (
    <Row height={BET_INPUT_HEIGHT} marginTop="smaller" alignChildren="center" paddingX="screenEdge">
      <Row ratio="42%">
        <WagerInputField
          // What is typed for one bet is not meant for the next that stands here.
          key={Object.values(betKey).join(' ')}
          betKey={betKey}
          decimalOdds={useStateSelector((state) => getTrueDecimalOdds(state, betKey))}
          value={useStateSelector(getWagerFieldTextFromBetKey(betKey))}
          wagerErrorText={useStateSelector(getWagerErrorTextFromBetKey(betKey))}
          disabled={isStopped || isAwaited || takesNoAmount}
          changeBetField={(payload) => dispatch(betslipActions.changeBetFieldByUser(payload))}
          focusBetField={(payload) => dispatch(betslipActions.focusInputField(payload))}
        />
      </Row>
      <Box fill>
        <BetNow bare source={BetNowSource.FAST_BET} betKey={betKey} getButton={createFastBetButton(betKey)} />
      </Box>
    </Row>
  );
}
