import type { SpaceToken } from '#/config/theme/tokens/themeTypes';
import { Flex } from '#/design-system/talvora';
import { MarketMatchupHeaderLabel, type MatchupSide } from './MarketMatchupHeaderLabel';

export interface MarketMatchupHeaderProps {
  home: MatchupSide;
  away: MatchupSide;
  /** Without it there is no column for a tie. */
  tieLabel?: string;
  headerXPadding?: SpaceToken;
}

/** Who stands above which column of odds buttons. */
export function MarketMatchupHeader({ home, away, tieLabel, headerXPadding = 'space3' }: MarketMatchupHeaderProps) {
  return (
    <Flex width="100%" bg="backgroundSurface" align="center" justify="center" px={headerXPadding}>
      <MarketMatchupHeaderLabel {...home} />
      {tieLabel && <MarketMatchupHeaderLabel label={tieLabel} />}
      <MarketMatchupHeaderLabel {...away} />
    </Flex>
  );
}
