import type { ReactNode } from 'react';
import { MarketLabel } from '#/content-components/marketDetails/MarketLabel';
import { Market } from '#/content-components/marketLayout/Market';
import { MarketMatchupHeader } from '#/content-components/marketLayout/MarketMatchupHeader';
import { Box } from '#/design-system/talvora';
import type { SbcLayoutData } from '#/store/content/contentRecords';
import { getMarkets } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { SBCDoublesLayout, SBCGridLayout } from '../../model/layout/layoutRecords';
import { useGetOddsButtonData } from '../../odds/useGetOddsButtonData';
import { useMarketSubscription } from '../../selections/cell/useMarketSubscription';

// Markets whose lines the service has grouped itself.

export const defaultMarketBlurbProps = { text: '', numberOfLines: 1 };

/** Two columns of buttons. */
const DOUBLES_WIDTH = 125;

const Frame = ({ children }: { children: ReactNode }) => (
  <Box
    width="100%"
    pt="space3"
    pb="space4"
    px="space4"
    bg="backgroundSurface"
    borderBottomWidth="borderWidthDefault"
    borderColor="borderDefault"
  >
    {children}
  </Box>
);

function useGroupedOdds({ transformedRunners }: SbcLayoutData, marketId: string, marketLayoutType: string) {
  // A list leaves its prices to the cells that show them, and these buttons are none.
  useMarketSubscription({ marketId });
  const marketGrid = transformedRunners.map((line) =>
    line.map(({ selectionId, label }) => ({ marketId, selectionId, label })),
  );
  return useGetOddsButtonData({ marketGrid, marketLayoutType });
}

/** A correct score: who wins by what. */
export function SBCGridMarket({ layout: { sbcLayoutData, marketId } }: { layout: SBCGridLayout }) {
  const { firstRunnerName, secondRunnerName } = sbcLayoutData.marketLabels;
  const oddsButtonGridProps = useGroupedOdds(sbcLayoutData, marketId, 'correctScore');
  return (
    <Frame>
      <Box width="100%" pb="space2">
        <MarketMatchupHeader home={{ label: firstRunnerName }} away={{ label: secondRunnerName }} />
      </Box>
      <Market
        oddsButtonGridProps={oddsButtonGridProps}
        marketDetailsProps={[]}
        marketBlurbProps={defaultMarketBlurbProps}
      />
    </Frame>
  );
}

const MONEYLINE = 'Moneyline';

/** Over and under of a game, beside the names of its players. */
export function SBCDoublesMarket({ layout: { sbcLayoutData, marketId, eventId } }: { layout: SBCDoublesLayout }) {
  const { firstRunnerName, secondRunnerName } = sbcLayoutData.marketLabels;
  const oddsButtonGridProps = useGroupedOdds(sbcLayoutData, marketId, 'externalDoubleList');
  const players = useStateSelector((state) =>
    Object.values(getMarkets(state)).find((market) => market?.marketName === MONEYLINE && market.eventId === eventId),
  )?.runners;
  const [first, second] = [players?.[0]?.runnerName ?? '', players?.[1]?.runnerName ?? ''];
  return (
    <Frame>
      <Box width={DOUBLES_WIDTH} alignSelf="flex-end" pb="space2" flexDirection="row" justifyContent="space-around">
        <MarketLabel label={firstRunnerName} textVariant="label" />
        <MarketLabel label={secondRunnerName} textVariant="label" />
      </Box>
      <Market
        oddsButtonGridProps={oddsButtonGridProps}
        marketDetailsProps={[
          { hasPossession: false, marketLabelProps: { label: `${first} v ${second}`, textVariant: 'body' } },
        ]}
        marketBlurbProps={defaultMarketBlurbProps}
      />
    </Frame>
  );
}
