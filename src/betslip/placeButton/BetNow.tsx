import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { shallowEqual } from 'react-redux';
import { BetModule, EventCategories, EventLabel, EventNames } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { noteIdlePress } from '#/design-system/layers/doublePress';
import { flushPrices } from '#/markets/prices/pushedPrices';
import type { BetKey } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { BetNowSource } from '../model/betNowSource';
import { betslipActions } from '../model/betslipSlice';
import { BetslipMode } from '../model/betslipTypes';
import { getSelectedTab } from '../model/combinedRRTeaserSlice';
import { listLegs } from '../model/decisions/decisions';
import { placeBet } from '../model/placeBetMessage';
import { getBetFromBetKey } from '../model/selectors/betLookup';
import {
  getAcceptLowerOdds,
  getBetFieldNames,
  getBetslipMode,
  getPlacingBetStatus,
  getSingles,
} from '../model/selectors/betslipSelectors';
import { getRunnersFromSingles } from '../model/selectors/mainSelectors';
import { mapBetslipModeToGetValidBets } from '../model/selectors/mapBetslipModeToGetValidBets';
import { getBetDefinitionsGenerator } from '../placement/betDefinitions';
import { listRunners } from '../placement/keepSeenBets';
import { markSavedBet } from '../saving/saveOnDevice';
import { flushAmounts } from '../wager/useAmountText';
import { CheckingOddsProgressView } from './CheckingOddsProgressView';
import { listMovedLines } from './movedLines';
import { PlaceBetButtonFrame } from './PlaceBetButtonFrame';
import { PlaceBetButtonState } from './placeBetButtonState';
import { PlaceBetButtonView } from './PlaceBetButtonView';
import { useAreChangesNew, useOnShow, useReadingTime } from './useOnShow';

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
  /** What it says before odds have moved, for who accepts that always. */
  titleAtAnyOdds?: string;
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

const getMovedLines = (state: RootState) => listMovedLines(state, Object.keys(getSingles(state)));

/** Of a fast bet: the selections that it is on. */
function useLegs(betKey: BetKey | undefined) {
  return useStateSelector((state) => {
    const bet = betKey && getBetFromBetKey(betKey)(state);
    return bet && listLegs(bet).sort().join();
  });
}

/** In these a press buys what the button says that the bets win. */
const sellingStates: readonly PlaceBetButtonState[] = [
  PlaceBetButtonState.PLACE_BET,
  PlaceBetButtonState.BETS_HAVE_CHANGES_TO_ACCEPT,
];

/** The one button that places bets, or leads to what is missing for that. */
export function BetNow({ source, betKey, getButton, bare = false }: BetNowProps) {
  const { store } = useDependencies();
  const { placeBetState, title, titleAtAnyOdds, subTitle, isDisabled, showProgress } = useStateSelector(
    getButton,
    shallowEqual,
  );
  const areChangesNew = useAreChangesNew(placeBetState);
  const logBetInputFieldComplete = useLogBetInputFieldComplete();
  const linesOnShow = useOnShow(useStateSelector(getMovedLines, shallowEqual));
  const readingTime = useReadingTime();
  const legs = useLegs(betKey);
  useLogDepositButton(placeBetState, source);

  function hasUnreadLine() {
    const state = store.getState();
    const runners = getBetDefinitionsGenerator(source, betKey)(state).betDefinitions.flatMap(listRunners);
    return listMovedLines(state, runners).some((line) => !linesOnShow.includes(line));
  }
  /** Who presses on and on would else never be heard: each press would be the second one of the last. */
  const hearNextOnceRead = () => void setTimeout(noteIdlePress, readingTime);
  function press() {
    // What the fields show is what is bet, at the newest prices.
    flushAmounts();
    if (hasUnreadLine()) return hearNextOnceRead();
    // Who leaves to add funds has read what is on show. What moves from here on is asked about when the funds are there.
    if (placeBetState === PlaceBetButtonState.INSUFFICIENT_FUNDS) {
      store.dispatch(betslipActions.acceptMovements({ runners: getRunnersFromSingles(store.getState()) }));
    }
    const before = getButton(store.getState());
    flushPrices();
    const now = getButton(store.getState());
    // What the button says by now, say that odds are to be accepted, has to be read first. So has another line of its bets.
    const isRead = now.placeBetState === placeBetState || now.titleAtAnyOdds === title;
    const winsOther = sellingStates.includes(now.placeBetState) && now.subTitle !== before.subTitle;
    const isUnread = !isRead || (winsOther && !getAcceptLowerOdds(store.getState())) || hasUnreadLine();
    if (now.isDisabled || isUnread) return hearNextOnceRead();
    store.dispatch(markSavedBet());
    store.dispatch(placeBet(source, betKey));
    logBetInputFieldComplete();
    Keyboard.dismiss();
  }
  const content = showProgress ? (
    <CheckingOddsProgressView isLow={bare} />
  ) : (
    <PlaceBetButtonView
      // Another bet may come while the finger is down, say when a selection is open again: the press wasn't meant for it.
      key={legs}
      placeBetState={placeBetState}
      title={title}
      subTitle={subTitle}
      isDisabled={isDisabled}
      isUnread={areChangesNew && titleAtAnyOdds === undefined}
      bare={bare}
      testID="place-bet-button"
      onPress={press}
    />
  );
  return bare ? content : <PlaceBetButtonFrame>{content}</PlaceBetButtonFrame>;
}
