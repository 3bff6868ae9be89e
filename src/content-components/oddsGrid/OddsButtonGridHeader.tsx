/*
 * Draws a label for each column, sized by the same rule as the buttons below, so that it stands
 * centred over them. One decision, shared or fixed width, governs both the row and its cells. The
 * row's gap has to equal the grid's, or the columns drift apart.
 */
import { Box, Flex, LabelText } from '#/design-system/talvora';
import { ODDS_BUTTON_DEFAULT_WIDTH } from '../oddsButton/oddsButtonSizes';
import type { ButtonWidth } from '../oddsButton/oddsButtonSchema';
import { ODDS_BUTTON_GRID_HEADER_HEIGHT } from './gridMeasures';

interface OddsButtonGridHeaderProps {
  labels: readonly string[];
  numberOfLines?: number;
  oddsButtonWidth?: ButtonWidth;
  /** The labels share the row, as the buttons below them do. */
  fixedColumns?: boolean;
}

/** The column labels above a grid of odds buttons. */
export function OddsButtonGridHeader({
  labels,
  numberOfLines,
  oddsButtonWidth = ODDS_BUTTON_DEFAULT_WIDTH,
  fixedColumns = false,
}: OddsButtonGridHeaderProps) {
  const isShared = fixedColumns || oddsButtonWidth === 'full';
  // A minimum width of 0 lets a long label shrink, so that shared columns stay equal; fixed ones
  // must not shrink at all.
  const cell = isShared ? { flex: 1, minWidth: 0 } : { width: oddsButtonWidth, flexShrink: 0 };
  return (
    <Flex bg="backgroundSurface" gap="space1" width={isShared ? '100%' : undefined} flexShrink={isShared ? 1 : 0}>
      {labels.map((label, column) => (
        <Box key={column} minHeight={ODDS_BUTTON_GRID_HEADER_HEIGHT} justifyContent="center" {...cell}>
          <LabelText size="md" color="contentDefault" textAlign="center" numberOfLines={numberOfLines}>
            {label}
          </LabelText>
        </Box>
      ))}
    </Flex>
  );
}
