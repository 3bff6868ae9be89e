/*
 * Draws one thin bar for each column label while markets load, packed at the right end of the row.
 */
import { Flex } from '#/design-system/talvora';
import { LoadingSkeleton } from '../loading/LoadingSkeleton';
import { ODDS_BUTTON_DEFAULT_WIDTH } from '../oddsButton/oddsButtonSizes';

/**
 * Derived from the button's width so that the bars follow it: a button 60 wide gives a bar of 52.
 */
export const COLUMN_HEADER_SKELETON_WIDTH = ODDS_BUTTON_DEFAULT_WIDTH - 8;

/** The column labels of a section of markets. */
export const MarketHeaderLoadingSkeleton = ({ columnCount = 3 }: { columnCount?: number }) => (
  <Flex
    flexGrow={1}
    height={32}
    align="center"
    justify="end"
    gap="space3"
    px="space5"
    bg="backgroundSurface"
    borderBottomWidth="borderWidthDefault"
    borderColor="contentLoadingDefault"
  >
    {Array.from({ length: columnCount }, (_, column) => (
      <LoadingSkeleton key={column} width={COLUMN_HEADER_SKELETON_WIDTH} height={8} radius="borderRadiusCircle" />
    ))}
  </Flex>
);
