/*
 * Shows one selection of a market with a minus and a plus button that move through the list in its
 * given order. The state holds the id of the chosen selection, and its position is looked up again
 * on each render. A step writes the neighbour's id to that state, and the name and the price
 * button follow from it.
 */
import { useState } from 'react';
import { MinusAndPlusButton } from '#/content-components/pulse/BetTailoring';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Selection } from '#/markets/selections/cell/Selection';
import type { SelectionsRow } from '../model/rowRecords';
import { ANY_BY_ANY_SELECTION_WIDTH, SELECTION_ROW_SCROLLING_MIN_HEIGHT } from '../model/rowSizes';
import { SelectionRowWrapper } from './SelectionRowWrapper';

/** One selection at a time of a market with many lines: at first the middle one. */
export function SelectionRowWithStepper({ row }: { row: SelectionsRow }) {
  const { selections, market } = row;
  // Undefined until the first step. Being an id and not a position, it still points to the same
  // line when an update adds or removes others.
  const [chosenId, setChosenId] = useState<number>();
  const chosen = selections.findIndex(({ selectionId }) => selectionId === chosenId);
  // Without a choice, or once the chosen line has left the list, the middle one is taken, and the
  // lower of two middles: five lines give 2, four give 1. An empty list gives -1, which finds no
  // selection, so nothing is drawn.
  const index = chosen >= 0 ? chosen : Math.floor((selections.length - 1) / 2);
  const selection = selections[index];
  if (!selection) return null;

  // Past either end this would store undefined and bring back the middle line. The buttons are
  // disabled at the first and last position, so a step stays within the list.
  const stepTo = (next: number) => () => setChosenId(selections[next]?.selectionId);
  const hasChoice = selections.length > 1;
  return (
    <SelectionRowWrapper label={market.marketLabel} marketLabelLogo={market.marketLabelLogo} place={row}>
      <Row alignChildren="center" gap="siblingSpace" paddingX="screenEdge">
        <Row
          fill
          alignChildren="center"
          contentPosition="center"
          gap="siblingSpace"
          accessibilityLabel={hasChoice ? undefined : QVLocalisedString('quickbets.stepper.disabled')}
        >
          <MinusAndPlusButton
            iconName="removeCircle"
            disabled={!hasChoice || index === 0}
            onInteraction={stepTo(index - 1)}
          />
          <Text shrink fontVariation="bold" textAlign="center" accessibilityLiveRegion="polite">
            {selection.shortSelectionName || selection.selectionName}
          </Text>
          <MinusAndPlusButton
            iconName="addCircle"
            disabled={!hasChoice || index === selections.length - 1}
            onInteraction={stepTo(index + 1)}
          />
        </Row>
        <Box width={ANY_BY_ANY_SELECTION_WIDTH} height={SELECTION_ROW_SCROLLING_MIN_HEIGHT}>
          <Selection
            key={selection.key}
            marketId={market.marketId}
            selectionId={selection.selectionId}
            compactDisplay
            skipVisibilityBasedFetch
          />
        </Box>
      </Row>
    </SelectionRowWrapper>
  );
}
