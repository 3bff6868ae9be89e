import { Flex } from '#/design-system/talvora';
import { ODDS_BUTTON_DEFAULT_WIDTH } from '../oddsButton/oddsButtonSizes';
import { OddsButtonLoadingSkeleton } from './OddsButtonLoadingSkeleton';

/** One row of odds buttons. */
export const OddsButtonGridLoadingSkeleton = ({ buttonCount = 1 }: { buttonCount?: number }) => (
  <Flex bg="backgroundSurface" gap="space1">
    {Array.from({ length: buttonCount }, (_, column) => (
      <OddsButtonLoadingSkeleton key={column} buttonWidth={ODDS_BUTTON_DEFAULT_WIDTH} />
    ))}
  </Flex>
);
