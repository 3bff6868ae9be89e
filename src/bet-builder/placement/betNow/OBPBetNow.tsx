import { Keyboard } from 'react-native';
import { shallowEqual } from 'react-redux';
import { CheckingOddsProgressView } from '#/betslip/placeButton/CheckingOddsProgressView';
import { PlaceBetButtonFrame } from '#/betslip/placeButton/PlaceBetButtonFrame';
import { PlaceBetButtonView } from '#/betslip/placeButton/PlaceBetButtonView';
import { useReadOffer } from '#/betslip/placeButton/useReadOffer';
import { flushAmounts } from '#/betslip/wager/useAmountText';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isCustomerKnown } from '#/config/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { OBPBetPlacementStatusType } from '../../model/obpState';
import { getOBPBetPlacementStatus, getSelectedChoicesForExperience } from '../../model/selectors/betslipSelectors';
import { usePlaceOBPBet } from '../usePlaceOBPBet';
import { getBetNowProps } from './getBetNowProps';
import { listOfferedBets } from './listOfferedBets';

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
  const getButton = (state: RootState) => getBetNowProps(state, source);
  const { placeBetState, title, subTitle, isDisabled } = useStateSelector(getButton, shallowEqual);
  const isRead = useReadOffer((state) => ({
    ...getButton(state),
    selected: getSelectedChoicesForExperience(state).join(),
    bets: listOfferedBets(state, source),
  }));
  const isBusy = useStateSelector(isPlacing);
  const isKnown = useStateSelector(isCustomerKnown);

  function press() {
    // What the fields show is what is bet.
    flushAmounts();
    if (!isRead()) return;
    const { insufficientFunds, missingFunds } = getButton(store.getState());
    Keyboard.dismiss();
    placeBet(insufficientFunds, missingFunds);
  }
  const button = isKnown ? (
    <PlaceBetButtonView
      placeBetState={placeBetState}
      title={title}
      subTitle={subTitle}
      isDisabled={isDisabled || isBusy}
      bare={bare}
      testID={testID}
      onPress={press}
    />
  ) : (
    <CheckingOddsProgressView isLow={bare} />
  );
  return bare ? button : <PlaceBetButtonFrame>{button}</PlaceBetButtonFrame>;
}
