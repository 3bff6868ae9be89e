import { TabLoadingSkeleton } from '#/content-components/pills/TabLoadingSkeleton';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';

/** In the shape of a game's odds, while they load: the tabs, the markets. */
export const OddsSkeleton = () => (
  <>
    <Row height={44} backgroundColor="content" borderBottomWidth={1} borderBottomColor="internal" overflow="hidden">
      {['first', 'second', 'third', 'fourth'].map((tab) => (
        <TabLoadingSkeleton key={tab} />
      ))}
    </Row>
    <MarketListSkeleton />
  </>
);
