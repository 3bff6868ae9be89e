/*
 * Stacks a title bar, a matchup header, the market and a separator in one padded column. The first
 * two appear only when their props are given; what isn't named here goes on to Market as it is. A
 * press and its link belong to the title bar, so without marketLayoutTitleBarProps they have no
 * effect.
 */
import { Box, Flex } from '#/design-system/talvora';
import type { BoxProps } from '#/design-system/talvora/layout/Box';
import { Market, type MarketProps } from './Market';
import { MarketLayoutTitleBar, type MarketLayoutTitleBarProps } from './MarketLayoutTitleBar';
import { MarketMatchupHeader, type MarketMatchupHeaderProps } from './MarketMatchupHeader';

export interface MarketLayoutProps extends MarketProps {
  /**
   * The two omitted props are set from onCardClick and cardHref, so a caller has one place to give
   * them.
   */
  marketLayoutTitleBarProps?: Omit<MarketLayoutTitleBarProps, 'onTitleBarClick' | 'href'>;
  /** A press on the title bar. */
  onCardClick?: () => void;
  /** Where that leads, for browsers. */
  cardHref?: string;
  /**
   * The padding is fixed to none, because the section around the header already has its own.
   */
  marketMatchupHeaderProps?: Omit<MarketMatchupHeaderProps, 'headerXPadding'>;
  showHorizontalSeparator?: boolean;
  /**
   * Market first reckons with the width of a page; beside buttons of a fixed width it measures the
   * real room after layout and fits the names again.
   */
  width?: BoxProps['width'];
}

/** One market as a section of a page: the game it belongs to, who stands above which column, and its prices. */
export function MarketLayout({
  marketLayoutTitleBarProps,
  onCardClick,
  cardHref,
  marketMatchupHeaderProps,
  showHorizontalSeparator = true,
  width = '100%',
  ...market
}: MarketLayoutProps) {
  return (
    <Flex direction="column" width={width} bg="backgroundSurface" pt="space3" px="space4">
      {marketLayoutTitleBarProps && (
        <MarketLayoutTitleBar {...marketLayoutTitleBarProps} onTitleBarClick={onCardClick} href={cardHref} />
      )}
      {marketMatchupHeaderProps && (
        <Box height={16} mt="space1">
          <MarketMatchupHeader {...marketMatchupHeaderProps} headerXPadding="space0" />
        </Box>
      )}
      <Market {...market} />
      {showHorizontalSeparator && (
        <Box
          width="100%"
          mt="space3"
          borderBottomWidth="borderWidthDefault"
          borderColor="borderSubtle"
          testID="market-layout-horizontal-separator"
        />
      )}
    </Flex>
  );
}
