import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { shallowEqual } from 'react-redux';
import { BetModule, EventCategories, EventLabel, EventNames } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { flushPrices } from '#/markets/prices/pushedPrices';
import type { BetKey } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { BetNowSource } from '../model/betNowSource';
import { betslipActions } from '../model/betslipSlice';
import { BetslipMode } from '../model/betslipTypes';
import { getSelectedTab } from '../model/combinedRRTeaserSlice';
import { placeBet } from '../model/placeBetMessage';
import { getBetFieldNames, getBetslipMode, getPlacingBetStatus } from '../model/selectors/betslipSelectors';
import { getRunnersFromSingles } from '../model/selectors/mainSelectors';
import { mapBetslipModeToGetValidBets } from '../model/selectors/mapBetslipModeToGetValidBets';
import { markSavedBet } from '../saving/saveOnDevice';
import { flushAmounts } from '../wager/useAmountText';
import { CheckingOddsProgressView } from './CheckingOddsProgressView';
import { listOfferedBets, nameSelected } from './listOfferedBets';
import { PlaceBetButtonFrame } from './PlaceBetButtonFrame';
import { PlaceBetButtonState } from './placeBetButtonState';
import { PlaceBetButtonView } from './PlaceBetButtonView';
import { useReadOffer } from './useReadOffer';

function logBetInputFieldComplete(analytics: Analytics, mode: BetslipMode, fieldNames: readonly string[]) {
  const module = mode === BetslipMode.CLOSED ? BetModule.FAST_BET : BetModule.BETSLIP;
  for (const name of fieldNames) {
    const event = name === 'to_win' ? EventNames.BETSLIP_TO_WIN_COMPLETED : EventNames.BETSLIP_WAGER_COMPLETED;
    analytics.log(event, { eventCategory: EventCategories.BETSLIP, eventLabel: undefined, module });
  }
}

/** Tells which amounts the customer has written into the bets of the view that is open. */
function useLogBetInputFieldComplete() {
  const { analytics, store } = useDependencies();
  return () => {
    const state = store.getState();
    const mode = getBetslipMode(state);
    const getBets = mapBetslipModeToGetValidBets(mode, getSelectedTab(state));
    logBetInputFieldComplete(analytics, mode, getBetFieldNames(getBets)(state));
  };
}

/** What the place-bet button of one view of the betslip says and whether it can be pressed. */
export interface PlaceBetButton {
  placeBetState: PlaceBetButtonState;
  title: string;
  subTitle?: string;
  /** What a press costs in all, where the button doesn't say it. */
  charge?: string;
  isDisabled: boolean;
  /** The bets are being priced. */
  showProgress: boolean;
}

interface BetNowProps {
  source: BetNowSource;
  /** Of a fast bet: the bet that it is about. */
  betKey?: BetKey;
  getButton(state: RootState): PlaceBetButton;
  /** Without frame and margins. */
  bare?: boolean;
}

/** The views of the betslip lie over each other, and a receipt over all of them: the customer sees one button. */
function isInView(state: RootState, source: BetNowSource): boolean {
  if (getPlacingBetStatus(state).type === 'Success') return false;
  const mode = getBetslipMode(state);
  if (source === BetNowSource.FAST_BET) return mode === BetslipMode.CLOSED;
  return source !== BetNowSource.MAIN_BETSLIP || mode === BetslipMode.STRAIGHTS;
}

function useLogDepositButton(placeBetState: PlaceBetButtonState, source: BetNowSource) {
  const { analytics } = useDependencies();
  const isSeen = useStateSelector((state) => isInView(state, source));
  useEffect(() => {
    if (placeBetState !== PlaceBetButtonState.INSUFFICIENT_FUNDS || !isNative || !isSeen) return;
    analytics.log(EventNames.BETSLIP_DEPOSIT_BUTTON_VIEWED, {
      eventCategory: EventCategories.BETSLIP,
      eventLabel: undefined,
      module: source === BetNowSource.FAST_BET ? BetModule.FAST_BET : BetModule.BETSLIP,
      linkText: EventLabel.DEPOSIT_RELOAD,
    });
  }, [placeBetState, source, isSeen, analytics]);
}

/** The one button that places bets, or leads to what is missing for that. */
export function BetNow({ source, betKey, getButton, bare = false }: BetNowProps) {
  const { store } = useDependencies();
  const { placeBetState, title, subTitle, isDisabled, showProgress } = useStateSelector(getButton, shallowEqual);
  const logBetInputFieldComplete = useLogBetInputFieldComplete();
  const isRead = useReadOffer((state) => ({
    ...getButton(state),
    selected: nameSelected(state),
    bets: listOfferedBets(state, betKey),
  }));
  useLogDepositButton(placeBetState, source);

  function press() {
    // What the fields show is what is bet, at the newest prices.
    flushAmounts();
    flushPrices();
    if (!isRead()) return;
    // Who leaves to add funds has read what is on show. What moves from here on is asked about when the funds are there.
    if (placeBetState === PlaceBetButtonState.INSUFFICIENT_FUNDS) {
      store.dispatch(betslipActions.acceptMovements({ runners: getRunnersFromSingles(store.getState()) }));
    }
    store.dispatch(markSavedBet());
    store.dispatch(placeBet(source, betKey));
    logBetInputFieldComplete();
    Keyboard.dismiss();
  }
  const content = showProgress ? (
    <CheckingOddsProgressView isLow={bare} />
  ) : (
    <PlaceBetButtonView
      placeBetState={placeBetState}
      title={title}
      subTitle={subTitle}
      isDisabled={isDisabled}
      bare={bare}
      testID="place-bet-button"
      onPress={press}
    />
  );
  return bare ? content : <PlaceBetButtonFrame>{content}</PlaceBetButtonFrame>;
}
