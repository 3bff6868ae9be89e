import { Keyboard } from 'react-native';
import { shallowEqual } from 'react-redux';
import { getAcceptLowerOdds } from '#/betslip/model/selectors/betslipSelectors';
import { CheckingOddsProgressView } from '#/betslip/placeButton/CheckingOddsProgressView';
import { PlaceBetButtonFrame } from '#/betslip/placeButton/PlaceBetButtonFrame';
import { PlaceBetButtonView } from '#/betslip/placeButton/PlaceBetButtonView';
import { useAreChangesNew } from '#/betslip/placeButton/useOnShow';
import { flushAmounts } from '#/betslip/wager/useAmountText';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isCustomerAwaited } from '#/config/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { OBPBetPlacementStatusType } from '../../model/obpState';
import { getOBPBetPlacementStatus } from '../../model/selectors/betslipSelectors';
import { usePlaceOBPBet } from '../usePlaceOBPBet';
import { getBetNowProps } from './getBetNowProps';

interface OBPBetNowProps {
  /** The screen that the button stands on: it says which bets are meant. */
  source: string;
  /** Without frame and margins. */
  bare?: boolean;
  testID: string;
}

const isPlacing = (state: RootState) => getOBPBetPlacementStatus(state).type === OBPBetPlacementStatusType.PLACING_BET;

/** The one button that places bets of the bet builder, or leads to what is missing for that. */
export function OBPBetNow({ source, bare, testID }: OBPBetNowProps) {
  const { store } = useDependencies();
  const placeBet = usePlaceOBPBet(source);
  const { placeBetState, title, subTitle, isDisabled, hasLostReward } = useStateSelector(
    (state) => getBetNowProps(state, source),
    shallowEqual,
  );
  const areChangesNew = useAreChangesNew(placeBetState);
  const acceptsAnyOdds = useStateSelector(getAcceptLowerOdds);
  const isBusy = useStateSelector(isPlacing);
  const isAwaited = useStateSelector(isCustomerAwaited);

  function press() {
    // What the fields show is what is bet: it may take a deposit that the last drawing didn't know of.
    flushAmounts();
    const { isDisabled: isNowDisabled, insufficientFunds, missingFunds } = getBetNowProps(store.getState(), source);
    if (isNowDisabled) return;
    Keyboard.dismiss();
    placeBet(insufficientFunds, missingFunds);
  }
  const button = isAwaited ? (
    <CheckingOddsProgressView isLow={bare} />
  ) : (
    <PlaceBetButtonView
      placeBetState={placeBetState}
      title={title}
      subTitle={subTitle}
      isDisabled={isDisabled || isBusy}
      isUnread={areChangesNew && (hasLostReward || !acceptsAnyOdds)}
      bare={bare}
      testID={testID}
      onPress={press}
    />
  );
  return bare ? button : <PlaceBetButtonFrame>{button}</PlaceBetButtonFrame>;
}
