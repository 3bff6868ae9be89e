/*
 * Draws one column of a matchup header, a label with an optional icon; equal flex shares and a
 * zero minimum width keep long names from widening their column.
 */
import { Box } from '#/design-system/talvora';
import { MarketLabel } from '../marketDetails/MarketLabel';

export interface MatchupSide {
  label: string;
  /** An image address. */
  icon?: string;
}

export function MarketMatchupHeaderLabel({ label, icon }: MatchupSide) {
  return (
    <Box flex={1} minWidth={0} px="space1" testID={`marketMatchupHeader-column-${label}`}>
      <MarketLabel label={label} textVariant="label" iconProps={icon ? { src: icon, srcType: 'url' } : undefined} />
    </Box>
  );
}
