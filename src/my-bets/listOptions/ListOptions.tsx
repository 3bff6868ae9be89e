import { use } from 'react';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { useStateSelector } from '#/store/useStateSelector';
import { getMyBetsState } from '../model/myBetsSlice';
import { MyBetsTab } from '../model/myBetsVocabulary';
import { SelectedTabContext } from '../rows/myBetsContexts';
import { BetCashoutFilter } from './BetCashoutFilter';
import { Sorting } from './Sorting';
import { StateFilter } from './StateFilter';

/** Above the bets: which ones, and in which order. An empty list keeps what may lead to bets. */
export function ListOptions({ isListEmpty = false }: { isListEmpty?: boolean }) {
  const isFiltered = useStateSelector((state) => getMyBetsState(state).activeBets.filteredBetIds.length > 0);
  const isOpenTab = use(SelectedTabContext) === MyBetsTab.ACTIVE;
  return (
    <Row contentDistribution="space-between" flexWrap="wrap" paddingX="screenEdge" backgroundColor="screen">
      {isOpenTab && (isFiltered || !isListEmpty) && (
        <Row gap="base" flexWrap="wrap">
          <BetCashoutFilter />
          <Sorting />
        </Row>
      )}
      <StateFilter />
    </Row>
  );
}
