import { use } from 'react';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { MyBetsTab } from '../model/myBetsVocabulary';
import { SelectedTabContext } from '../rows/myBetsContexts';
import { BetCashoutFilter } from './BetCashoutFilter';
import { Sorting } from './Sorting';
import { StateFilter } from './StateFilter';

/** Above the bets: which ones, and in which order. */
export const ListOptions = () => (
  <Row contentDistribution="space-between" flexWrap="wrap" paddingX="screenEdge">
    {use(SelectedTabContext) === MyBetsTab.ACTIVE && (
      <Row gap="base" flexWrap="wrap">
        {/* Bets are cashed out in the app: phone browsers don't ask what they are worth. */}
        {!isMobileWeb && <BetCashoutFilter />}
        <Sorting />
      </Row>
    )}
    <StateFilter />
  </Row>
);
