import { shallowEqual } from 'react-redux';
import { Select } from '#/design-system/shared/selection/Select';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getCashoutQuoteValue } from '../model/cashoutSelectors';
import { myBetsDefaultStateFilterActions } from '../model/myBetsActions';
import { getMyBetsState } from '../model/myBetsSlice';

const CASHOUT_OPTION_ALL_ID = 'all';
const CASHOUT_OPTION_ID = 'cashout';
const titleOf = (id: typeof CASHOUT_OPTION_ALL_ID | typeof CASHOUT_OPTION_ID) =>
  QVLocalisedString(`myBets.cashoutFilter.${id}`);

/** Narrows the open bets to those that can be cashed out now. */
export function BetCashoutFilter() {
  const dispatch = useStoreDispatch();
  const isFiltered = useStateSelector((state) => getMyBetsState(state).activeBets.isCashoutOnly);
  const cashoutBetIds = useStateSelector(
    (state) =>
      getMyBetsState(state)
        .activeBets.bets.map(({ betId }) => betId)
        .filter((betId) => getCashoutQuoteValue(state, betId)),
    shallowEqual,
  );
  // Bets that aren't loaded yet may be among them.
  const mayHaveSome =
    useStateSelector((state) => getMyBetsState(state).activeBets.moreAvailable) || cashoutBetIds.length > 0;
  const ids =
    isFiltered || mayHaveSome
      ? ([CASHOUT_OPTION_ALL_ID, CASHOUT_OPTION_ID] as const)
      : ([CASHOUT_OPTION_ALL_ID] as const);
  const selected = isFiltered ? CASHOUT_OPTION_ID : CASHOUT_OPTION_ALL_ID;

  function choose(id: string) {
    if (id === CASHOUT_OPTION_ALL_ID) dispatch(myBetsDefaultStateFilterActions.resetFilterToAll());
    if (id === CASHOUT_OPTION_ID && !isFiltered) {
      dispatch(myBetsDefaultStateFilterActions.filterBetsByCashout(cashoutBetIds));
    }
  }
  return (
    <Select
      icon="filter"
      toggleButtonStyleProps={{ minHeight: 44 }}
      options={ids.map((id) => ({ id, text: titleOf(id) }))}
      activeOptionId={selected}
      activeOptionTitle={titleOf(selected)}
      selectionPress={choose}
    />
  );
}
