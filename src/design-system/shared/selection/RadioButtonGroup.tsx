/*
 * Lays out a list of radio buttons in a row or a column and passes each press straight on to the
 * caller, who answers with a new `checkedId`.
 */
import type { ReactElement } from 'react';
import { Box } from '../../sportsbook/layout/Box';
import type { Space } from '../../sportsbook/styles/styleProps';
import { RadioButton, type RadioItem } from './RadioButton';

interface RadioButtonGroupProps<Item extends RadioItem> {
  /**
   * The ids must differ: they serve as React keys, and two items with the same id would be checked
   * together.
   */
  radioButtonData: readonly Item[];
  onInteraction: (id: Item['id'], value: Item['value'] | undefined) => void;
  /** Draws an item in place of its label. */
  render?: (item: Item, index: number) => ReactElement | null;
  /**
   * Compared strictly, so the number 1 doesn't check an item whose id is the string "1". Without
   * it no item is checked.
   */
  checkedId?: Item['id'];
  horizontal?: boolean;
  paddingTop?: Space;
  bordered?: boolean;
}

/** Choices of which one can be checked. */
export const RadioButtonGroup = <Item extends RadioItem>({
  radioButtonData,
  onInteraction,
  render,
  checkedId,
  horizontal = false,
  paddingTop = 'base',
  bordered = false,
}: RadioButtonGroupProps<Item>) => (
  <Box direction={horizontal ? 'row' : 'column'} paddingTop={paddingTop} accessibilityRole="radiogroup">
    {radioButtonData.map((item, index) => (
      <RadioButton<Item['id'], Item['value']>
        key={item.id}
        {...item}
        render={render?.(item, index)}
        isChecked={item.id === checkedId}
        bordered={bordered}
        onInteraction={onInteraction}
      />
    ))}
  </Box>
);
